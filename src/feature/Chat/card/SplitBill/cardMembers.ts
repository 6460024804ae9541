import type { Share } from '@/core/money/splitBill'
import type { ChatMember } from '@/core/types/chatPayloads'
import type { SplitMember } from '@/data/transaction/splitMembers'

/**
 * Converts the members in a message to members of a bill. Converts their shares from numbers to
 * text, and marks the user with `isYou`.
 */
export const toSplitMembers = (members: readonly ChatMember[], userId?: string): SplitMember[] =>
  members.map((member) => ({
    ...member,
    amount: member.amount ? String(member.amount) : '',
    isSelected: Boolean(member.isSelected),
    isYou: member.userId === userId,
    isEdit: false,
    isDeactivate: false,
  }))

type Shares = Record<string, Share>

/**
 * Returns the shares in the format in which the device stores them, with the members' ids as keys.
 */
export const getSharesByMemberId = (members: readonly SplitMember[]): Shares =>
  Object.fromEntries(
    members.map(({ userId, isSelected, isEdit, isError, amount }) => [
      String(userId),
      { isSelected, isEdit, isError, amount },
    ]),
  )

/**
 * Returns the members with their stored shares. Omits members without a stored share, because they
 * had already left the group.
 */
export const applyStoredShares = (
  members: readonly SplitMember[],
  shares?: Shares,
): SplitMember[] =>
  shares
    ? members.flatMap((member) => {
        const share = shares[String(member.userId)]
        return share ? { ...member, ...share } : []
      })
    : [...members]
