import { isOutOfProfile } from '@/core/constants/memberStates'
import { type Share, selectAll, splitRest } from '@/core/money/splitBill'
import type { SharedMember } from '@/core/types/accountProfile'
import type { TransactionMember } from '@/core/types/transaction'

/** A member of a group and what that person has to pay of a bill. */
export interface SplitMember extends SharedMember, Share {
  isYou: boolean
  /** Takes no part in the group any more, and stays in the bills of the past. */
  isDeactivate: boolean
}

/** Returns the shares of the selected members, as the server takes them. */
export const toShares = (members: readonly SplitMember[]) =>
  members
    .filter(({ isSelected }) => isSelected)
    .map(({ userId, amount, userProfileAvatar }) => ({
      memberId: userId,
      amount: Number(amount),
      memberAvatar: userProfileAvatar,
    }))

const isSame = (one: Pick<SharedMember, 'userId'>, userId?: string | null) =>
  String(one.userId) === String(userId)

export const activeMembers = (members: readonly SharedMember[]) =>
  members.filter(({ state }) => !isOutOfProfile(state))

/** Leaves out whom the group's list knows to be out of the group. */
export const withoutFormer = <Member extends SharedMember>(
  entries: readonly Member[],
  group: readonly SharedMember[],
) =>
  entries.filter(
    (entry) => !isOutOfProfile(group.find((member) => isSame(member, entry.userId))?.state),
  )

const toSplitMember = (member: SharedMember, userId: string, share?: TransactionMember) => ({
  ...member,
  isYou: isSame(member, userId),
  isDeactivate: Boolean(member.state) && member.state !== 'Accepted',
  isSelected: share !== undefined,
  isEdit: false,
  amount: String(share?.amount ?? 0),
})

const youFirst = (members: readonly SplitMember[]) => [
  ...members.filter(({ isYou }) => isYou),
  ...members.filter(({ isYou }) => !isYou),
]

/** A new bill: everybody who takes part in the group pays the same. */
export function splitAnew(
  members: readonly SharedMember[],
  userId: string,
  amount: number,
): SplitMember[] {
  const entries = activeMembers(members).map((member) => toSplitMember(member, userId))
  return youFirst(selectAll(entries, amount))
}

/** The split of a recorded bill, with whoever could be added to it. */
export function readSplit(
  members: readonly SharedMember[],
  userId: string,
  splitFor: readonly TransactionMember[],
): SplitMember[] {
  const active = activeMembers(members)
  const former = splitFor
    .filter(({ memberId }) => !active.some((member) => isSame(member, memberId)))
    .map(
      ({ memberId, userProfileName, memberAvatar }): SharedMember =>
        // The bill itself names its members as long as the group's list is not there.
        members.find((member) => isSame(member, memberId)) ?? {
          userId: memberId,
          userProfileName,
          userProfileAvatar: memberAvatar,
        },
    )
  return youFirst(
    [...active, ...former].map((member) => {
      const share = splitFor.find(({ memberId }) => isSame(member, memberId))
      return toSplitMember(member, userId, share)
    }),
  )
}

/**
 * What somebody has made of a split, over the group as it is now. Who joined in the meantime takes no
 * part in the bill yet; what somebody who left had to pay falls to those whose shares nobody typed.
 */
export function keepShares(
  present: readonly SplitMember[],
  edited: readonly SplitMember[],
  amount: number,
): SplitMember[] {
  const members = present.map((member) => {
    const { isSelected, isEdit, isError, amount } = edited.find(({ userId }) =>
      isSame(member, userId),
    ) ?? { isSelected: false, isEdit: false, amount: '0' }
    return { ...member, isSelected, isEdit, isError, amount }
  })
  const hasLostShare = edited.some(
    ({ isSelected, userId }) => isSelected && !present.some((member) => isSame(member, userId)),
  )
  return hasLostShare ? splitRest(members, amount) : members
}
