import type { Transaction, TransactionMember } from '@/core/types/transaction'

export const isMemberWithId = (
  transactionMember: TransactionMember | null | undefined,
  userId: string,
) => transactionMember != null && String(transactionMember.memberId) === userId

/**
 * Returns the category that a group's transaction has for the given user. For example, a transfer is "send-money" for
 * the sender, and "received-money" for the recipient.
 */
export function getCategoryForUser(
  { category, recipient, paidBy }: Pick<Transaction, 'category' | 'recipient' | 'paidBy'>,
  userId: string,
) {
  if (category === 'send-money') {
    return isMemberWithId(recipient, userId) ? 'received-money' : 'send-money'
  }
  return isMemberWithId(paidBy, userId) ? 'self-paid' : 'other-paid'
}
