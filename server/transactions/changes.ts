import { isDeepStrictEqual } from 'node:util'
import type { EditDetail } from './editHistory.ts'
import type { MemberShare, Transaction } from './transaction.ts'

/** The single values that a write can change, as the chat names them. */
export type Part =
  | 'TYPE'
  | 'AMOUNT'
  | 'CURRENCY'
  | 'DESCRIPTION'
  | 'DATE'
  | 'CATEGORY'
  | 'TAGS'
  | 'JARS_BUDGET'
  | 'RECIPIENT'
  | 'SPLITBILL'

const sameSet = (one: readonly string[], other: readonly string[]) =>
  isDeepStrictEqual(new Set(one), new Set(other))

const sharesByMember = (shares: readonly MemberShare[]) =>
  new Map(shares.map((share) => [share.memberId, share.amount]))

const memberIds = (shares: readonly MemberShare[]) => shares.map((share) => share.memberId)

/** Everything that differs, found by the values: a form sends back what it did not change. */
export function changedParts(before: Transaction, after: Transaction): Set<Part> {
  const differs: Record<Part, boolean> = {
    TYPE: before.type !== after.type,
    AMOUNT: before.amount !== after.amount,
    CURRENCY: before.currency !== after.currency,
    DESCRIPTION: before.description !== after.description,
    DATE: before.date !== after.date,
    CATEGORY: before.category !== after.category,
    TAGS: !sameSet(before.tags, after.tags),
    JARS_BUDGET: !isDeepStrictEqual(before.budgets, after.budgets),
    RECIPIENT: before.recipientId !== after.recipientId,
    SPLITBILL: !isDeepStrictEqual(sharesByMember(before.splitFor), sharesByMember(after.splitFor)),
  }
  return new Set((Object.keys(differs) as Part[]).filter((part) => differs[part]))
}

/** The changes that somebody made, without those that only follow from them. */
export function ownChanges(before: Transaction, after: Transaction): Set<Part> {
  const parts = changedParts(before, after)
  if (parts.has('TYPE')) parts.delete('CATEGORY')
  if (parts.has('TYPE') || parts.has('AMOUNT')) parts.delete('JARS_BUDGET')
  if (parts.has('AMOUNT') && sameSet(memberIds(before.splitFor), memberIds(after.splitFor))) {
    parts.delete('SPLITBILL')
  }
  return parts
}

const infoOf = ({ amount, currency, description, date }: Transaction) => ({
  amount,
  currency,
  description,
  date,
})

const recipientOf = ({ recipientId, amount }: Transaction): MemberShare => ({
  memberId: recipientId ?? '',
  amount,
})

/** The entry for the edit history: the values before and after, in the groups that it shows. */
export function describeChanges(
  before: Transaction,
  after: Transaction,
  parts: ReadonlySet<Part>,
): EditDetail {
  const detail: EditDetail = {}
  if (parts.has('TYPE')) detail.transactionType = { before: before.type, after: after.type }
  if ((['AMOUNT', 'CURRENCY', 'DESCRIPTION', 'DATE'] as const).some((part) => parts.has(part))) {
    detail.info = { before: infoOf(before), after: infoOf(after) }
  }
  if (parts.has('CATEGORY')) detail.category = { before: before.category, after: after.category }
  if (parts.has('TAGS')) {
    detail.tags = {
      before: before.tags,
      added: after.tags.filter((tag) => !before.tags.includes(tag)),
      removed: before.tags.filter((tag) => !after.tags.includes(tag)),
    }
  }
  if (parts.has('JARS_BUDGET')) {
    detail.jarBudgeting = after.budgets.map(({ type, amount }) => ({
      type,
      before: {
        amount: before.budgets.find((share) => share.type === type)?.amount ?? 0,
        currency: before.currency,
      },
      after: { amount, currency: after.currency },
    }))
  }
  if (parts.has('RECIPIENT')) {
    detail.recipient = { before: recipientOf(before), after: recipientOf(after) }
  }
  if (parts.has('SPLITBILL')) detail.splitFor = { before: before.splitFor, after: after.splitFor }
  return detail
}
