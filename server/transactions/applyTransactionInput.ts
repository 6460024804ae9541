import type { TransactionType } from '../../src/core/types/transaction.ts'
import { type Hundredths, parseMoney, sumHundredths } from '../base/money.ts'
import { refuse } from '../base/refusal.ts'
import type { Input } from '../base/schemaTypes.ts'
import { toSearchText } from '../base/text.ts'
import { isSupportedTime } from '../base/time.ts'
import { parseCurrencyCode } from '../currencies/exchangeRates.ts'
import { getJars } from '../jars/jars.ts'
import { type JarShare, scaleIncomeSplit, splitIncome } from '../jars/splitIncome.ts'
import {
  findMember,
  getActiveMemberIds,
  isGroupProfile,
  type Profile,
} from '../profiles/profile.ts'
import { CATEGORIES } from './categories.ts'
import type { ChangeableField } from './changes.ts'
import { getInvolvedMemberIds, type MemberShare, type Transaction } from './transaction.ts'

type TransactionInput = Input<'TransactionInput'>

function parseType(profile: Profile, value: string | null | undefined): TransactionType {
  const types: TransactionType[] = isGroupProfile(profile)
    ? ['GROUP_EXPENSE', 'SEND_MONEY']
    : ['EXPENSE', 'INCOME']
  return types.find((type) => type === value) ?? refuse('Bad request')
}

function parseMember(profile: Profile, value: string | null | undefined): string {
  return findMember(profile, value ?? '')?.userId ?? refuse('Bad request')
}

function parseAmount(value: number): Hundredths {
  const amount = parseMoney(value)
  return amount < 0 ? refuse('Bad request') : amount
}

const parseDate = (value: number) =>
  isSupportedTime(value) ? Math.trunc(value) : refuse('Bad request')

/**
 * Validates the shares of a bill. Former members are only allowed if they already have a share in this bill.
 */
function parseShares(
  profile: Profile,
  value: NonNullable<TransactionInput['splitFor']>,
  stored: readonly MemberShare[],
) {
  const shares = value.map(
    (share): MemberShare => ({
      memberId: parseMember(profile, share?.memberId),
      amount: parseAmount(share?.amount ?? 0),
    }),
  )
  const ids = new Set(shares.map((share) => share.memberId))
  const allowed = new Set([
    ...getActiveMemberIds(profile),
    ...stored.map((share) => share.memberId),
  ])
  return ids.size === shares.length && ids.isSubsetOf(allowed) ? shares : refuse('Bad request')
}

export const parseTags = (tags: (string | null)[]) => [
  ...new Set(tags.flatMap((tag) => tag?.trim() || [])),
]

/**
 * Splits an income between the jars. Uses the requested split, or the proportions of the stored split, or the
 * percentages of the jars, in this order.
 */
function parseBudgets(
  profile: Profile,
  amount: Hundredths,
  value: TransactionInput['budgets'],
  stored: readonly JarShare[],
): JarShare[] {
  const jars = getJars(profile)
  const requested = jars.map(({ type }) => ({
    type,
    amount: parseAmount(value?.find((share) => share?.type === type)?.amount ?? 0),
  }))
  const split = [requested, stored].find(
    (shares) => sumHundredths(shares.map((share) => share.amount)) > 0,
  )
  return split ? scaleIncomeSplit(split, amount) : splitIncome(jars, amount)
}

/** Input fields that are not stored under the same name. */
type SeparateField = 'accountProfileId' | 'isGroup' | 'recipient'

/**
 * All editable fields. If you add a field to the record or the input,
 * `applyTransactionInput` does not compile until it sets the field.
 */
type EditedFields = Pick<Transaction, ChangeableField> &
  Record<Exclude<keyof TransactionInput, SeparateField>, unknown>

/**
 * Returns the transaction with the values from the input. Fields that are missing or null keep their values.
 * Fields that do not apply to the transaction type, such as the recipient of an expense, are cleared.
 */
export function applyTransactionInput(
  profile: Profile,
  base: Transaction,
  input: TransactionInput,
): Transaction {
  const type = parseType(profile, input.type ?? base.type)
  const amount = input.amount == null ? base.amount : parseAmount(input.amount)
  const category = input.category ?? base.category
  const categories = CATEGORIES[type]
  const next: EditedFields = {
    type,
    amount,
    category: categories.includes(category) ? category : categories[0],
    currency: input.currency ? parseCurrencyCode(input.currency) : base.currency,
    description: input.description ?? base.description,
    date: input.date == null ? base.date : parseDate(input.date),
    tags: input.tags ? parseTags(input.tags) : base.tags,
    budgets: type === 'INCOME' ? parseBudgets(profile, amount, input.budgets, base.budgets) : [],
    splitFor: [],
    recipientId: null,
  }
  // An edit can change the shares without the amount. The shares must still add up to the stored amount, which
  // another user may have changed.
  const isShared = (shares: readonly { amount: Hundredths }[]) =>
    sumHundredths(shares.map((share) => share.amount)) === amount
  if (type === 'INCOME' && input.amount == null && input.budgets?.length) {
    const newShares = input.budgets.map((share) => ({ amount: parseAmount(share?.amount ?? 0) }))
    if (!isShared(newShares)) refuse('This bill has changed')
  }
  if (type === 'GROUP_EXPENSE') {
    next.splitFor = input.splitFor?.length
      ? parseShares(profile, input.splitFor, base.splitFor)
      : base.splitFor
    if (!isShared(next.splitFor)) {
      refuse(input.amount == null ? 'This bill has changed' : 'Bad request')
    }
  }
  if (type === 'SEND_MONEY') {
    next.recipientId = parseMember(profile, input.recipient?.memberId || base.recipientId)
    if (next.recipientId === base.userId) refuse('Bad request')
  }
  const after = { ...base, ...next }
  return {
    ...after,
    searchText: toSearchText([after.description, ...after.tags].join('\n')),
    everInvolved: [...new Set([...base.everInvolved, ...getInvolvedMemberIds(after)])],
  }
}
