import type { MessageType } from '@/core/constants/messageTypes'
import type { LabelKey } from '@/core/translation/keys'
import type { ProfileType } from '@/core/types/accountProfile'
import type { Transaction, TransactionMember } from '@/core/types/transaction'
import { deepEqual } from '@/core/utils/deepEqual'

/** A transaction before and after a change; a new one has no past. */
export interface Change {
  before?: Transaction
  after: Transaction
}

export interface ChangedTag {
  name: string
  state: 'unChanged' | 'added' | 'removed'
}

/** The tags that are left, brought and taken; none when all are as they were. */
export function changedTags({ before, after }: Change): ChangedTag[] {
  const [old, present] = [before?.tags ?? [], after.tags]
  const added = present.filter((name) => !old.includes(name))
  const removed = old.filter((name) => !present.includes(name))
  if (!before || (!added.length && !removed.length)) return []
  const kept = present.filter((name) => old.includes(name))
  return [
    ...kept.map((name) => ({ name, state: 'unChanged' as const })),
    ...added.map((name) => ({ name, state: 'added' as const })),
    ...removed.map((name) => ({ name, state: 'removed' as const })),
  ]
}

export const isAmountChanged = ({ before, after }: Required<Change>) =>
  before.amount !== after.amount || before.currency !== after.currency

/** Whether an income went into other jars than before; another amount moves all of them by itself. */
export const isJarSplitChanged = ({ before, after }: Change) =>
  before?.amount === after.amount &&
  after.type !== 'EXPENSE' &&
  Boolean(before.budgets?.length) &&
  !deepEqual(before.budgets, after.budgets)

export interface ChangedShare {
  member: TransactionMember
  state: ChangedTag['state']
  oldAmount?: number | null
}

/** What each member has to pay of a bill, and had to pay before. */
export function changedShares({ before, after }: Change): ChangedShare[] {
  const [old, present] = [before?.splitFor, after.splitFor]
  if (!old || !present) return []
  const findIn = (shares: readonly TransactionMember[], { memberId }: TransactionMember) =>
    shares.find((share) => share.memberId === memberId)
  const isKept = (member: TransactionMember) => findIn(old, member) !== undefined
  return [
    ...present.filter(isKept).map((member) => ({
      member,
      state: 'unChanged' as const,
      oldAmount: findIn(old, member)?.amount,
    })),
    ...present
      .filter((member) => !isKept(member))
      .map((member) => ({ member, state: 'added' as const })),
    ...old
      .filter((member) => !findIn(present, member))
      .map((member) => ({ member, state: 'removed' as const })),
  ]
}

interface Telling {
  messageType?: MessageType
  profileType?: ProfileType
  chatLabel?: LabelKey
  /** Another member has made the change. */
  isOther: boolean
}

/** What the card says of a change, and which parts of it are shown below. */
export function tellOf(
  { before, after }: Partial<Change>,
  { messageType, profileType, chatLabel = '', isOther }: Telling,
) {
  const isEdit = messageType === 'EDIT_TRANSACTION' && before !== undefined && after !== undefined
  const isGroupEdit = isEdit && profileType === 'GROUP'
  const hasNewAmount =
    isGroupEdit && after.category === 'group-expense' && after.amount !== before.amount
  const hasNewRecipient =
    isGroupEdit &&
    after.category === 'send-money' &&
    after.recipient?.memberId !== before.recipient?.memberId

  const own = hasNewAmount || hasNewRecipient ? 'messagesReply.changeInfoSuccess' : chatLabel
  const isToldOfOther = hasNewAmount || hasNewRecipient || (isEdit && profileType === 'FAMILY')
  return {
    headline: isOther && isToldOfOther ? 'messagesReply.hasEditedTransaction' : own,
    hasNewShares: hasNewAmount || messageType === 'EDIT_TRANSACTION_SPLITBILL',
    hasNewRecipient: hasNewRecipient || messageType === 'EDIT_TRANSACTION_RECIPIENT',
    hasNewJars: profileType !== 'GROUP',
  } as const
}
