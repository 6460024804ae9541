import type { Share } from '@/core/money/splitBill'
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

type Shares = Record<string, Share>

/** What the device keeps of a divided bill. */
export const sharesOf = (members: readonly SplitMember[]): Shares =>
  Object.fromEntries(
    members.map(({ userId, isSelected, isEdit, isError, amount }) => [
      String(userId),
      { isSelected, isEdit, isError, amount },
    ]),
  )

/** The members with their kept shares. Who had left the group by then takes no part in the bill. */
export const withShares = (members: readonly SplitMember[], shares?: Shares): SplitMember[] =>
  shares
    ? members.flatMap((member) => {
        const share = shares[String(member.userId)]
        return share ? { ...member, ...share } : []
      })
    : [...members]
