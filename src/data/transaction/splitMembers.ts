import { isInactiveMember } from '@/core/constants/memberStates'
import { type Share, selectAll, splitRemainder } from '@/core/money/splitBill'
import type { SharedMember } from '@/core/types/accountProfile'
import type { TransactionMember } from '@/core/types/transaction'

/** A group member with their share of a bill. */
export interface SplitMember extends SharedMember, Share {
  isYou: boolean
  /** Whether the member has left the group. Earlier bills still contain former members. */
  isDeactivate: boolean
}

/** Returns the shares of the selected members in the format that the server expects. */
export const getSelectedShares = (members: readonly SplitMember[]) =>
  members
    .filter(({ isSelected }) => isSelected)
    .map(({ userId, amount, userProfileAvatar }) => ({
      memberId: userId,
      amount: Number(amount),
      memberAvatar: userProfileAvatar,
    }))

const isSameMember = (one: Pick<SharedMember, 'userId'>, userId?: string | null) =>
  String(one.userId) === String(userId)

export const filterActiveMembers = (members: readonly SharedMember[]) =>
  members.filter(({ state }) => !isInactiveMember(state))

/** Removes entries of members who have left the group. */
export const removeFormerMembers = <Member extends SharedMember>(
  entries: readonly Member[],
  groupMembers: readonly SharedMember[],
) =>
  entries.filter(
    (entry) =>
      !isInactiveMember(groupMembers.find((member) => isSameMember(member, entry.userId))?.state),
  )

const toSplitMember = (member: SharedMember, userId: string, share?: TransactionMember) => ({
  ...member,
  isYou: isSameMember(member, userId),
  isDeactivate: Boolean(member.state) && member.state !== 'Accepted',
  isSelected: share !== undefined,
  isEdit: false,
  amount: String(share?.amount ?? 0),
})

const putUserFirst = (members: readonly SplitMember[]) => [
  ...members.filter(({ isYou }) => isYou),
  ...members.filter(({ isYou }) => !isYou),
]

/** Converts former members to recipients of a transfer. Unlike active members, they cannot be part of new bills. */
export const toTransferRecipients = (formerMembers: readonly SharedMember[]): SplitMember[] =>
  formerMembers.map((member) => toSplitMember(member, ''))

/** Splits a new bill evenly between all active members. */
export function createEvenSplit(
  members: readonly SharedMember[],
  userId: string,
  billAmount: number,
): SplitMember[] {
  const entries = filterActiveMembers(members).map((member) => toSplitMember(member, userId))
  return putUserFirst(selectAll(entries, billAmount))
}

/** Returns the members of a recorded bill with their shares, and the active members who have no share in it. */
export function getRecordedSplit(
  members: readonly SharedMember[],
  userId: string,
  recordedShares: readonly TransactionMember[],
): SplitMember[] {
  const active = filterActiveMembers(members)
  const former = recordedShares
    .filter(({ memberId }) => !active.some((member) => isSameMember(member, memberId)))
    .map(
      ({ memberId, userProfileName, memberAvatar }): SharedMember =>
        // Until the group's members are loaded, use the name and the picture from the bill.
        members.find((member) => isSameMember(member, memberId)) ?? {
          userId: memberId,
          userProfileName,
          userProfileAvatar: memberAvatar,
        },
    )
  return putUserFirst(
    [...active, ...former].map((member) => {
      const share = recordedShares.find(({ memberId }) => isSameMember(member, memberId))
      return toSplitMember(member, userId, share)
    }),
  )
}

/**
 * Applies edited shares to the current members of the group. New members are not selected. If a member has left, the
 * others share that amount, except for members whose share the user has typed.
 */
export function applyEditedShares(
  currentMembers: readonly SplitMember[],
  editedMembers: readonly SplitMember[],
  amount: number,
): SplitMember[] {
  const members = currentMembers.map((member) => {
    const { isSelected, isEdit, isError, amount } = editedMembers.find(({ userId }) =>
      isSameMember(member, userId),
    ) ?? { isSelected: false, isEdit: false, amount: '0' }
    return { ...member, isSelected, isEdit, isError, amount }
  })
  const hasLostShare = editedMembers.some(
    ({ isSelected, userId }) =>
      isSelected && !currentMembers.some((member) => isSameMember(member, userId)),
  )
  return hasLostShare ? splitRemainder(members, amount) : members
}
