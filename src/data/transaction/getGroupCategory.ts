import type { Transaction, TransactionMember } from '@/core/types/transaction'

/** Whether the member has the given user id. Ids are compared as strings. */
export const isMemberWithId = (member: TransactionMember | null | undefined, userId: string) =>
  member != null && String(member.memberId) === userId

/**
 * Returns the category under which a user sees a group's transaction. It depends on the user's role in the
 * transaction.
 */
export function getGroupCategory(
  { category, recipient, paidBy }: Pick<Transaction, 'category' | 'recipient' | 'paidBy'>,
  userId: string,
) {
  if (category === 'send-money') {
    return isMemberWithId(recipient, userId) ? 'received-money' : 'send-money'
  }
  return isMemberWithId(paidBy, userId) ? 'self-paid' : 'other-paid'
}
