import type { ChatMember } from '@/core/types/chatPayloads'
import type { SplitMember } from '@/data/transaction/splitMembers'

/** The members of a card as a bill is divided between them. The server keeps shares as numbers. */
export const readMembers = (members: readonly ChatMember[]): SplitMember[] =>
  members.map((member) => ({
    ...member,
    amount: member.amount ? String(member.amount) : '',
    isSelected: Boolean(member.isSelected),
    isYou: Boolean(member.isYou),
    isEdit: false,
    isDeactivate: false,
  }))
