import { useEffect, useEffectEvent } from 'react'
import type { Transaction } from '@/core/types/transaction'
import { runAfterInteractions } from '@/core/utils/runAfterInteractions'
import { CardChip } from '@/feature/Chat/card/CardChip'
import type { CardThread } from '@/feature/Chat/card/CardProps'
import { TextAction } from '@/feature/Chat/card/TextAction'
import { QUICK_ACTIONS } from './actionButtons'
import { ChipRow } from './ChipRow'
import { useTransactionCRUD } from './useTransactionCRUD'

interface TransactionActionsProps {
  transaction: Transaction
  thread: CardThread
}

/**
 * Shows a chip for each change that the user can make to the latest payment. After a newer message,
 * the chips are hidden, but the user can still type their labels.
 */
export function TransactionActions({ transaction, thread }: TransactionActionsProps) {
  const { actionButtons, textOnlyActions, onPress } = useTransactionCRUD(transaction, thread)
  const { quickActionType, isOldMessage } = thread
  // Whether the transaction was deleted or has a newer card.
  const isLocked = transaction.isDeleted || transaction.isDisabled || transaction.disableAction

  const runQuickAction = useEffectEvent(() => {
    if (quickActionType && !isLocked) onPress(QUICK_ACTIONS[quickActionType])
    thread.clearOpeningAction()
  })
  // Run the action if the user opened the thread with a quick reply, such as "Add tags".
  useEffect(() => {
    if (quickActionType) return runAfterInteractions(() => runQuickAction())
  }, [quickActionType])

  if (isLocked) return null
  const typedActions = isOldMessage ? [...actionButtons, ...textOnlyActions] : textOnlyActions
  return (
    <>
      {!isOldMessage && (
        <ChipRow>
          {actionButtons.map((button) => (
            <CardChip
              key={button.label}
              label={button.label}
              textType="caption"
              onPress={() => onPress(button)}
            />
          ))}
        </ChipRow>
      )}
      {typedActions.map((button) => (
        <TextAction key={button.label} label={button.label} onPress={() => onPress(button)} />
      ))}
    </>
  )
}
