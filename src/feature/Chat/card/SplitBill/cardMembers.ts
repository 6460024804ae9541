import type { Share } from '@/core/money/splitBill'
import type { ChatMember } from '@/core/types/chatPayloads'
import type { SplitMember } from '@/data/transaction/splitMembers'

/**
 * Converts the members in a message to members of a bill. The server stores shares as numbers, and
 * does not store which member is the user.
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

/** Returns the share of each member by id, as it is stored on the device. */
export const getSharesByMemberId = (members: readonly SplitMember[]): Shares =>
  Object.fromEntries(
    members.map(({ userId, isSelected, isEdit, isError, amount }) => [
      String(userId),
      { isSelected, isEdit, isError, amount },
    ]),
  )

/**
 * Returns the members with their stored shares. Members without a stored share had left the group,
 * so they are omitted.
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
