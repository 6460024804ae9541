import { isDeepStrictEqual } from 'node:util'
import type { Jar } from '../jars/jar.ts'
import { scaleIncomeSplit, splitIncome } from '../jars/splitIncome.ts'
import { CATEGORIES } from './categories.ts'
import type { EditableInfo, EditDetail } from './editHistory.ts'
import type { MemberShare, Transaction } from './transaction.ts'

/** The fields that no edit sets directly. */
type FixedField =
  | '_id'
  | 'accountProfileId'
  | 'userId'
  | 'createdAt'
  | 'searchText'
  | 'isDeleted'
  | 'everInvolved'
  | 'lastEdit'

export type ChangeableField = Exclude<keyof Transaction, FixedField>

/** The name of each editable field in message types such as `EDIT_TRANSACTION_AMOUNT`. */
const MESSAGE_FIELD_NAMES = {
  type: 'TYPE',
  amount: 'AMOUNT',
  currency: 'CURRENCY',
  description: 'DESCRIPTION',
  date: 'DATE',
  category: 'CATEGORY',
  tags: 'TAGS',
  budgets: 'JARS_BUDGET',
  recipientId: 'RECIPIENT',
  splitFor: 'SPLITBILL',
} as const satisfies Record<ChangeableField, string>

export type EditedField = (typeof MESSAGE_FIELD_NAMES)[ChangeableField]

const isSameSet = (one: readonly string[], other: readonly string[]) =>
  isDeepStrictEqual(new Set(one), new Set(other))

const memberIds = (shares: readonly MemberShare[]) => shares.map((share) => share.memberId)

/** Converts tags to a set and shares to a map, so that their order does not matter. */
const toComparable = (transaction: Transaction) => ({
  ...transaction,
  tags: new Set(transaction.tags),
  splitFor: new Map(transaction.splitFor.map((share) => [share.memberId, share.amount])),
})

/** Returns the fields whose values differ between two versions of a transaction. */
export function findChangedFields(before: Transaction, after: Transaction): Set<EditedField> {
  const one = toComparable(before)
  const other = toComparable(after)
  const fields = Object.keys(MESSAGE_FIELD_NAMES) as ChangeableField[]
  return new Set(
    fields
      .filter((field) => !isDeepStrictEqual(one[field], other[field]))
      .map((field) => MESSAGE_FIELD_NAMES[field]),
  )
}

/** Whether all members pay the same, except for differences from rounding. */
const isSplitEvenly = ({ splitFor }: Transaction) => {
  const amounts = splitFor.map(({ amount }) => amount)
  return Math.max(...amounts) - Math.min(...amounts) < amounts.length
}

const isStillSplitEvenly = (before: Transaction, after: Transaction) =>
  isSameSet(memberIds(before.splitFor), memberIds(after.splitFor)) &&
  isSplitEvenly(before) &&
  isSplitEvenly(after)

/**
 * Whether an edit keeps the split of an income between the jars, either by percentages or in the same proportions.
 */
function hasSameJarSplit(before: Transaction, after: Transaction, jars: readonly Jar[]) {
  const isByPercents = ({ budgets, amount }: Transaction) =>
    budgets.length === 0 || isDeepStrictEqual(budgets, splitIncome(jars, amount))
  return (
    after.budgets.length === 0 ||
    (isByPercents(before) && isByPercents(after)) ||
    isDeepStrictEqual(after.budgets, scaleIncomeSplit(before.budgets, after.amount))
  )
}

/**
 * Returns the fields that the user has changed. Leaves out fields that changed automatically, such as the
 * shares of a bill after the user edited its amount.
 */
export function findFieldsChangedByUser(
  before: Transaction,
  after: Transaction,
  jars: readonly Jar[],
): Set<EditedField> {
  const changedFields = findChangedFields(before, after)
  const hasNewType = changedFields.has('TYPE')
  const hasNewAmount = changedFields.has('AMOUNT')
  if (hasNewType && after.category === CATEGORIES[after.type][0]) changedFields.delete('CATEGORY')
  if ((hasNewType || hasNewAmount) && hasSameJarSplit(before, after, jars)) {
    changedFields.delete('JARS_BUDGET')
  }
  if (hasNewAmount && isStillSplitEvenly(before, after)) changedFields.delete('SPLITBILL')
  return changedFields
}

const toInfo = ({ amount, currency, description, date }: Transaction): EditableInfo => ({
  amount,
  currency,
  description,
  date,
})

const toRecipientShare = ({ recipientId, amount }: Transaction): MemberShare => ({
  memberId: recipientId ?? '',
  amount,
})

type Describe = (before: Transaction, after: Transaction) => EditDetail

const describeInfo: Describe = (before, after) => ({
  info: { before: toInfo(before), after: toInfo(after) },
})

const DESCRIBE: Record<EditedField, Describe> = {
  TYPE: (before, after) => ({ transactionType: { before: before.type, after: after.type } }),
  AMOUNT: describeInfo,
  CURRENCY: describeInfo,
  DESCRIPTION: describeInfo,
  DATE: describeInfo,
  CATEGORY: (before, after) => ({ category: { before: before.category, after: after.category } }),
  TAGS: (before, after) => ({
    tags: {
      before: before.tags,
      added: after.tags.filter((tag) => !before.tags.includes(tag)),
      removed: before.tags.filter((tag) => !after.tags.includes(tag)),
    },
  }),
  JARS_BUDGET: (before, after) => ({
    jarBudgeting: after.budgets.map(({ type, amount }) => ({
      type,
      before: {
        amount: before.budgets.find((share) => share.type === type)?.amount ?? 0,
        currency: before.currency,
      },
      after: { amount, currency: after.currency },
    })),
  }),
  RECIPIENT: (before, after) => ({
    recipient: { before: toRecipientShare(before), after: toRecipientShare(after) },
  }),
  SPLITBILL: (before, after) => ({
    splitFor: { before: before.splitFor, after: after.splitFor },
  }),
}

/** Describes an edit for the transaction's history, with the old and new values of the changed fields. */
export const createEditDetail = (
  before: Transaction,
  after: Transaction,
  changedFields: ReadonlySet<EditedField>,
): EditDetail =>
  Object.assign({}, ...[...changedFields].map((field) => DESCRIBE[field](before, after)))
