import type { ChatMember } from '@/core/types/chatPayloads'
import type { SplitMember } from '@/data/transaction/splitMembers'

/**
 * The members of a card as a bill is divided between them. The server keeps shares as numbers, and not who
 * of them the user is.
 */
export const readMembers = (members: readonly ChatMember[], userId?: string): SplitMember[] =>
  members.map((member) => ({
    ...member,
    amount: member.amount ? String(member.amount) : '',
    isSelected: Boolean(member.isSelected),
    isYou: member.userId === userId,
    isEdit: false,
    isDeactivate: false,
  }))
