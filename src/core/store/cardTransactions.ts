import type { ChatMessage } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'

/** The transactions that the card of an added, edited or deleted one shows. */
export function cardTransactions({ payload }: ChatMessage): Transaction[] {
  return Array.isArray(payload?.newValue) ? payload.newValue : []
}
