import { toAmount } from '../base/money.ts'
import type { Output } from '../base/schemaTypes.ts'
import { findMember, isActiveMember, type Profile } from '../profiles/profile.ts'
import { getVisibleNameAndPicture } from '../profiles/snapshots.ts'
import { type Edit, type EditDetail, edits } from './editHistory.ts'
import {
  getMemberShare,
  isGroupTransaction,
  isNoLongerInvolved,
  type MemberShare,
  type Transaction,
} from './transaction.ts'

const createMemberConverter =
  (profile: Profile | undefined) =>
  ({ memberId, amount }: MemberShare) => {
    const { name, picture } = getVisibleNameAndPicture(profile, memberId)
    return {
      memberId,
      memberAvatar: picture,
      amount: toAmount(amount),
      userProfileName: name,
    } satisfies Output<'TransactionMember'>
  }

const toJarShares = (shares: Transaction['budgets']) =>
  shares.map(({ type, amount }) => ({ type, amount: toAmount(amount) }))

/** Whether a user is no longer an active member of the profile. */
function isDeactivated(profile: Profile | undefined, userId: string): boolean {
  const member = profile && findMember(profile, userId)
  return !member || !isActiveMember(member)
}

/**
 * The fields that every view of a transaction has. Only details contain
 * `editHistory`, and only chat messages `disableAction`.
 */
type TransactionView = Omit<Output<'Transaction'>, 'editHistory' | 'disableAction'>

/**
 * Converts a transaction to the format that the app receives. `profile` must be the version that the reader
 * may see, or undefined if the profile was deleted.
 */
export function toTransactionView(
  transaction: Transaction,
  readerId: string,
  profile: Profile | undefined,
) {
  const { _id, userId, type, amount, recipientId, lastEdit } = transaction
  const toMember = createMemberConverter(profile)
  return {
    _id,
    userId,
    accountProfileId: transaction.accountProfileId,
    type,
    category: transaction.category,
    amount: toAmount(amount),
    currency: transaction.currency,
    description: transaction.description,
    date: new Date(transaction.date),
    createdAt: new Date(transaction.createdAt),
    tags: transaction.tags,
    budgets: toJarShares(transaction.budgets),
    isGroup: isGroupTransaction(transaction),
    isDeleted: transaction.isDeleted,
    isNoLongerInvolvedUser: isNoLongerInvolved(transaction, readerId),
    splitFor: transaction.splitFor.map(toMember),
    paidBy:
      type === 'GROUP_EXPENSE'
        ? toMember({ memberId: userId, amount: getMemberShare(transaction, userId) })
        : null,
    sendBy: type === 'SEND_MONEY' ? toMember({ memberId: userId, amount }) : null,
    recipient: recipientId ? toMember({ memberId: recipientId, amount }) : null,
    transactionEdit: {
      type: lastEdit.type as string,
      userId: lastEdit.userId,
      userProfileName: getVisibleNameAndPicture(profile, lastEdit.userId).name,
      isUserDeactivated: isDeactivated(profile, lastEdit.userId),
      createdAt: new Date(lastEdit.createdAt),
    } satisfies Output<'TransactionEdit'>,
  } satisfies TransactionView
}

const withDecimalAmount = <Values extends { amount: number }>(values: Values) => ({
  ...values,
  amount: toAmount(values.amount),
})

function toEditDetail(
  { transactionType, info, category, tags, jarBudgeting, recipient, splitFor }: EditDetail,
  profile: Profile,
) {
  const toMember = createMemberConverter(profile)
  return {
    transactionType,
    category,
    tags,
    info: info && { before: withDecimalAmount(info.before), after: withDecimalAmount(info.after) },
    jarBudgeting: jarBudgeting?.map(({ type, before, after }) => ({
      type,
      before: withDecimalAmount(before),
      after: withDecimalAmount(after),
    })),
    recipient: recipient && {
      before: toMember(recipient.before),
      after: toMember(recipient.after),
    },
    splitFor: splitFor && {
      before: splitFor.before.map(toMember),
      after: splitFor.after.map(toMember),
    },
    // The user who recorded the transaction always paid or sent the money. This cannot be edited.
    paidBy: null,
    sendBy: null,
  } satisfies Output<'EditDetail'>
}

const createEditConverter =
  (profile: Profile) =>
  ({ transactionId, userId, type, createdAt, detail }: Edit) =>
    ({
      transactionId,
      userId,
      userProfileName: getVisibleNameAndPicture(profile, userId).name,
      type,
      createdAt,
      editDetail: detail && toEditDetail(detail, profile),
    }) satisfies Output<'EditHistory'>

/**
 * Converts a transaction with its edit history, newest first. For an
 * older version of a transaction, leaves out later edits.
 */
export const toDetailedTransactionView = (
  transaction: Transaction,
  readerId: string,
  profile: Profile,
) => ({
  ...toTransactionView(transaction, readerId, profile),
  editHistory: edits
    .find({ transactionId: transaction._id })
    .filter((edit) => edit.createdAt <= transaction.lastEdit.createdAt)
    .reverse()
    .map(createEditConverter(profile)),
})
