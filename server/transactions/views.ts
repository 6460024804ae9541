/*
 * Turns stored transactions and their edits into the shapes that the API gives out. Names and
 * pictures are looked up in the given profile when the view is built, and amounts pass through
 * toAmount on the way. toTransaction builds the fields for one reader, and toTransactionDetail
 * spreads that result and adds the history. An edit made after the transaction's own lastEdit is
 * left out, so an earlier copy shows only what led to it: with edits at 100, 200 and 300 and a
 * lastEdit at 200, the reader gets 200, then 100.
 */
import { toAmount } from '../base/money.ts'
import type { Output } from '../base/schemaTypes.ts'
import { personIn } from '../profiles/past.ts'
import { isActive, memberOf, type Profile } from '../profiles/profile.ts'
import { type Edit, type EditDetail, edits } from './editHistory.ts'
import {
  isGroupType,
  isNoLongerInvolved,
  type MemberShare,
  shareOf,
  type Transaction,
} from './transaction.ts'

/**
 * Takes the profile first and the share second, so one call binds the profile and the result can
 * go straight into map.
 */
const toMemberIn =
  (profile: Profile | undefined) =>
  ({ memberId, amount }: MemberShare) => {
    const { name, picture } = personIn(profile, memberId)
    return {
      memberId,
      memberAvatar: picture,
      amount: toAmount(amount),
      userProfileName: name,
    } satisfies Output<'TransactionMember'>
  }

const toJarShares = (shares: Transaction['budgets']) =>
  shares.map(({ type, amount }) => ({ type, amount: toAmount(amount) }))

/** Whether somebody who changed the transaction takes no part in its profile any more. */
function isDeactivated(profile: Profile | undefined, userId: string): boolean {
  // Without a profile, or when memberOf finds nobody, the user counts as deactivated, just like an
  // inactive member.
  const member = profile && memberOf(profile, userId)
  return !member || !isActive(member)
}

/** Only the detail has the history, and only copies in the chat are disabled. */
type TransactionView = Omit<Output<'Transaction'>, 'editHistory' | 'disableAction'>

/** A transaction as one reader sees it, who sees its profile like this; a deleted one is none. */
export function toTransaction(
  transaction: Transaction,
  readerId: string,
  profile: Profile | undefined,
) {
  const { _id, userId, type, amount, recipientId, lastEdit } = transaction
  const toMember = toMemberIn(profile)
  // The type decides who paid: a GROUP_EXPENSE fills paidBy with the share of the user who
  // recorded it, SEND_MONEY fills sendBy with the whole amount, and for other types both are null.
  // The recipient depends on recipientId alone.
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
    isGroup: isGroupType(transaction),
    isDeleted: transaction.isDeleted,
    isNoLongerInvolvedUser: isNoLongerInvolved(transaction, readerId),
    splitFor: transaction.splitFor.map(toMember),
    paidBy:
      type === 'GROUP_EXPENSE'
        ? toMember({ memberId: userId, amount: shareOf(transaction, userId) })
        : null,
    sendBy: type === 'SEND_MONEY' ? toMember({ memberId: userId, amount }) : null,
    recipient: recipientId ? toMember({ memberId: recipientId, amount }) : null,
    transactionEdit: {
      type: lastEdit.type as string,
      userId: lastEdit.userId,
      userProfileName: personIn(profile, lastEdit.userId).name,
      isUserDeactivated: isDeactivated(profile, lastEdit.userId),
      createdAt: new Date(lastEdit.createdAt),
    } satisfies Output<'TransactionEdit'>,
  } satisfies TransactionView
}

/**
 * Gives a copy with the amount converted and the other fields as they were; the stored history
 * entry isn't changed.
 */
const inUnits = <Values extends { amount: number }>(values: Values) => ({
  ...values,
  amount: toAmount(values.amount),
})

function toDetail(
  { transactionType, info, category, tags, jarBudgeting, recipient, splitFor }: EditDetail,
  profile: Profile,
) {
  const toMember = toMemberIn(profile)
  // Parts missing from the detail stay missing: `&&` and `?.` pass the absent value on instead of
  // failing on its before and after.
  return {
    transactionType,
    category,
    tags,
    info: info && { before: inUnits(info.before), after: inUnits(info.after) },
    jarBudgeting: jarBudgeting?.map(({ type, before, after }) => ({
      type,
      before: inUnits(before),
      after: inUnits(after),
    })),
    recipient: recipient && {
      before: toMember(recipient.before),
      after: toMember(recipient.after),
    },
    splitFor: splitFor && {
      before: splitFor.before.map(toMember),
      after: splitFor.after.map(toMember),
    },
    // Always who recorded the transaction.
    paidBy: null,
    sendBy: null,
  } satisfies Output<'EditDetail'>
}

/**
 * Creations and deletions are stored with a null detail, which comes out as a null editDetail.
 */
const toEditIn =
  (profile: Profile) =>
  ({ transactionId, userId, type, createdAt, detail }: Edit) =>
    ({
      transactionId,
      userId,
      userProfileName: personIn(profile, userId).name,
      type,
      createdAt,
      editDetail: detail && toDetail(detail, profile),
    }) satisfies Output<'EditHistory'>

/** The transaction with everything that was done to it until then, newest first. */
export const toTransactionDetail = (
  transaction: Transaction,
  readerId: string,
  profile: Profile,
) => ({
  ...toTransaction(transaction, readerId, profile),
  editHistory: edits
    .find({ transactionId: transaction._id })
    .filter((edit) => edit.createdAt <= transaction.lastEdit.createdAt)
    .reverse()
    .map(toEditIn(profile)),
})
