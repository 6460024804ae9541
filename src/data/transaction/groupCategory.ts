import type { Transaction, TransactionMember } from '@/core/types/transaction'

/** Ids are compared as text. */
export const isMember = (member: TransactionMember | null | undefined, userId: string) =>
  member != null && String(member.memberId) === userId

/** Under which category a group's transaction is shown to somebody: it depends on that person's part in it. */
export function groupCategory(
  { category, recipient, paidBy }: Pick<Transaction, 'category' | 'recipient' | 'paidBy'>,
  userId: string,
) {
  if (category === 'send-money') {
    return isMember(recipient, userId) ? 'received-money' : 'send-money'
  }
  return isMember(paidBy, userId) ? 'self-paid' : 'other-paid'
}
