import { isDeepStrictEqual } from 'node:util'
import type { Jar } from '../jars/jar.ts'
import { fitSplit, splitIncome } from '../jars/split.ts'
import { CATEGORIES } from './categories.ts'
import type { EditDetail, Info } from './editHistory.ts'
import type { MemberShare, Transaction } from './transaction.ts'

/** What no write changes by itself. */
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

/** What a write can change, as the chat names it: a new field of a transaction stands here or is fixed. */
const PARTS = {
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

export type Part = (typeof PARTS)[ChangeableField]

const sameSet = (one: readonly string[], other: readonly string[]) =>
  isDeepStrictEqual(new Set(one), new Set(other))

const memberIds = (shares: readonly MemberShare[]) => shares.map((share) => share.memberId)

/** The order of tags and of shares means nothing. */
const comparable = (transaction: Transaction) => ({
  ...transaction,
  tags: new Set(transaction.tags),
  splitFor: new Map(transaction.splitFor.map((share) => [share.memberId, share.amount])),
})

/** Everything that differs, found by the values: what comes in may be as it was. */
export function changedParts(before: Transaction, after: Transaction): Set<Part> {
  const one = comparable(before)
  const other = comparable(after)
  const fields = Object.keys(PARTS) as ChangeableField[]
  return new Set(
    fields
      .filter((field) => !isDeepStrictEqual(one[field], other[field]))
      .map((field) => PARTS[field]),
  )
}

/** What rounding leaves apart, everybody has to pay the same. */
const isEven = ({ splitFor }: Transaction) => {
  const amounts = splitFor.map(({ amount }) => amount)
  return Math.max(...amounts) - Math.min(...amounts) < amounts.length
}

const isSharedAsBefore = (before: Transaction, after: Transaction) =>
  sameSet(memberIds(before.splitFor), memberIds(after.splitFor)) && isEven(before) && isEven(after)

/** An income goes into the jars by their percentages, or in the proportions that somebody gave it. */
function isInJarsAsBefore(before: Transaction, after: Transaction, jars: readonly Jar[]) {
  const isByPercents = ({ budgets, amount }: Transaction) =>
    budgets.length === 0 || isDeepStrictEqual(budgets, splitIncome(jars, amount))
  return (
    after.budgets.length === 0 ||
    (isByPercents(before) && isByPercents(after)) ||
    isDeepStrictEqual(after.budgets, fitSplit(before.budgets, after.amount))
  )
}

/** The changes that somebody made, without what only followed from another type or amount. */
export function ownChanges(
  before: Transaction,
  after: Transaction,
  jars: readonly Jar[],
): Set<Part> {
  const parts = changedParts(before, after)
  const isOtherType = parts.has('TYPE')
  const isOtherAmount = parts.has('AMOUNT')
  if (isOtherType && after.category === CATEGORIES[after.type][0]) parts.delete('CATEGORY')
  if ((isOtherType || isOtherAmount) && isInJarsAsBefore(before, after, jars)) {
    parts.delete('JARS_BUDGET')
  }
  if (isOtherAmount && isSharedAsBefore(before, after)) parts.delete('SPLITBILL')
  return parts
}

const infoOf = ({ amount, currency, description, date }: Transaction): Info => ({
  amount,
  currency,
  description,
  date,
})

const recipientOf = ({ recipientId, amount }: Transaction): MemberShare => ({
  memberId: recipientId ?? '',
  amount,
})

type Describe = (before: Transaction, after: Transaction) => EditDetail

const describeInfo: Describe = (before, after) => ({
  info: { before: infoOf(before), after: infoOf(after) },
})

const DESCRIBE: Record<Part, Describe> = {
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
    recipient: { before: recipientOf(before), after: recipientOf(after) },
  }),
  SPLITBILL: (before, after) => ({
    splitFor: { before: before.splitFor, after: after.splitFor },
  }),
}

/** The entry for the edit history: the values before and after, in the groups that it shows. */
export const describeChanges = (
  before: Transaction,
  after: Transaction,
  parts: ReadonlySet<Part>,
): EditDetail => Object.assign({}, ...[...parts].map((part) => DESCRIBE[part](before, after)))
