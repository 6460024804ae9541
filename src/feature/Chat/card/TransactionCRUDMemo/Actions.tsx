/*
 * Offers the changes that `useTransactionCRUD` allows for a transaction, and runs the change with
 * which the thread was opened, if there is one. Chips and typed words end in the same `onPress`,
 * so a change runs the same way however it is asked for. A locked transaction offers neither.
 */
import { useEffect, useEffectEvent } from 'react'
import type { Transaction } from '@/core/types/transaction'
import { afterInteractions } from '@/core/utils/afterInteractions'
import { AnswerByWords } from '@/feature/Chat/card/AnswerByWords'
import { CardChip } from '@/feature/Chat/card/CardChip'
import type { CardThread } from '@/feature/Chat/card/CardProps'
import { QUICK_ACTIONS } from './actionButtons'
import { Chips } from './Chips'
import { useTransactionCRUD } from './useTransactionCRUD'

interface ActionsProps {
  transaction: Transaction
  thread: CardThread
}

/** What can be changed in the latest payment: by chips, and by words alone once something else was said. */
export function Actions({ transaction, thread }: ActionsProps) {
  const { actionButtons, wordsOnlyButtons, onPress } = useTransactionCRUD(transaction, thread)
  const { quickActionType, isOldMessage } = thread
  // It has changed since, or is gone.
  const isLocked = transaction.isDeleted || transaction.isDisabled || transaction.disableAction

  const begin = useEffectEvent(() => {
    // A locked transaction skips the change, but the opening action is still ended.
    if (quickActionType && !isLocked) onPress(QUICK_ACTIONS[quickActionType])
    thread.endOpeningAction()
  })
  // The thread was opened for a change.
  useEffect(() => {
    // What is returned here becomes the effect's cleanup, which React runs when `quickActionType`
    // changes or the card unmounts.
    if (quickActionType) return afterInteractions(() => begin())
  }, [quickActionType])

  // Must stay below the hooks, because React needs the same hooks in each render.
  if (isLocked) return null
  // An old message shows no chips, so their labels join the words.
  const words = isOldMessage ? [...actionButtons, ...wordsOnlyButtons] : wordsOnlyButtons
  return (
    <>
      {!isOldMessage && (
        <Chips>
          {actionButtons.map((button) => (
            <CardChip
              key={button.label}
              label={button.label}
              textType="caption"
              onPress={() => onPress(button)}
            />
          ))}
        </Chips>
      )}
      {words.map((button) => (
        <AnswerByWords key={button.label} label={button.label} onPress={() => onPress(button)} />
      ))}
    </>
  )
}
