import { useEffect, useEffectEvent } from 'react'
import { Chip } from '@/components/Chip/Chip'
import { useTranslate } from '@/core/translation/useTranslate'
import type { Transaction } from '@/core/types/transaction'
import { afterInteractions } from '@/core/utils/afterInteractions'
import type { CardThread } from '@/feature/Chat/card/CardProps'
import { QUICK_ACTIONS } from './actionButtons'
import { Chips } from './Chips'
import { useTransactionCRUD } from './useTransactionCRUD'

interface ActionsProps {
  transaction: Transaction
  thread: CardThread
}

/** What can be changed in the transaction of the newest card. */
export function Actions({ transaction, thread }: ActionsProps) {
  const { t } = useTranslate()
  const { actionButtons, onPress } = useTransactionCRUD(transaction, thread)
  const { quickActionType } = thread
  // It has changed since, or is gone.
  const isLocked = transaction.isDeleted || transaction.isDisabled || transaction.disableAction

  const begin = useEffectEvent(() => {
    if (quickActionType && !isLocked) onPress(QUICK_ACTIONS[quickActionType])
    thread.endOpeningAction()
  })
  // The thread was opened for a change.
  useEffect(() => {
    if (quickActionType) return afterInteractions(() => begin())
  }, [quickActionType])

  if (isLocked) return null
  return (
    <Chips>
      {actionButtons.map((button) => (
        <Chip
          key={button.label}
          label={t(button.label)}
          textType="caption"
          onPress={() => onPress(button)}
        />
      ))}
    </Chips>
  )
}
