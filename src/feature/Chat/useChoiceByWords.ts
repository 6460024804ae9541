import { asksForOne } from '@/chat/reply/systemReply'
import { findNamedTransaction } from '@/chat/understand/findNamedTransaction'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import type { ChatMessage } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { tellsOfPayment } from './list/messageRules'

const changedBy = ({ payload }: ChatMessage) =>
  (payload as { newValue?: Transaction[] } | undefined)?.newValue ?? []

/** What may be named as the thread asks which transaction is to be changed or deleted. */
function findChoices(thread: readonly ChatMessage[]): Transaction[] {
  const [latest] = thread
  if (latest?.type === 'LIST_TRANSACTION' && latest.action) {
    return latest.payload?.transactionGroups?.transactions ?? []
  }
  return asksForOne(latest) ? thread.filter(tellsOfPayment).flatMap(changedBy) : []
}

/**
 * Whoever names a transaction that can be chosen in the thread has pressed it, and has not paid once more.
 * Answers whether there is one.
 */
export function useChoiceByWords(thread: readonly ChatMessage[]) {
  const { closeChatScreen } = useCommonFunction()

  return (said: string): boolean => {
    const choices = findChoices(thread).filter(({ isDeleted }) => !isDeleted)
    const id = findNamedTransaction(said, choices)?._id
    if (!id) return false
    closeChatScreen(() => navigate(MAIN_BOTTOM_TAB_ROUTE.TRANSACTION_DETAIL, { id, isChat: true }))
    return true
  }
}
