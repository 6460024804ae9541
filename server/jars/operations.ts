/*
 * Lets members read the budget jars of a profile, edit them and get a proposal for splitting an
 * income. Jars are stored with money in several currencies but shown in one, so an edit is
 * compared with the converted amounts, and stored money is only replaced where the user really
 * changed it. Saving first determines which fields are accepted, merges them into the stored jars,
 * checks the percentages of the result, and then stores it and notifies the members of a family
 * profile.
 */
import { isDeepStrictEqual } from 'node:util'
import type { Account } from '../accounts/account.ts'
import type { Extensions } from '../base/extensions.ts'
import { acceptLatestEdits } from '../base/fieldTimes.ts'
import { parseMoney, toAmount } from '../base/money.ts'
import { refuse } from '../base/refusal.ts'
import type { Input } from '../base/schemaTypes.ts'
import { notifyMembers } from '../chat/memberNotices.ts'
import { parseCurrencyCode } from '../currencies/exchangeRates.ts'
import { requireReadableProfile, requireWritableProfile } from '../profiles/access.ts'
import { getMainCurrency, type Profile } from '../profiles/profile.ts'
import { getVisibleTransaction } from '../transactions/editHistory.ts'
import { transactions } from '../transactions/transaction.ts'
import type { Jar } from './jar.ts'
import { convertAndSumAmounts, DEFAULT_PERCENTS, getJars, jarSets } from './jars.ts'
import { splitIncome } from './splitIncome.ts'
import { removeTransactionFromJar } from './updateJars.ts'

/**
 * The threshold is passed as a record with one currency to reuse the conversion of the money.
 * Amounts in a currency without an exchange rate count as 0.
 */
const getShownAmounts = (currency: string, { money, threshold }: Jar) => ({
  amount: toAmount(convertAndSumAmounts(currency, money)),
  threshold: toAmount(convertAndSumAmounts(currency, { [threshold.currency]: threshold.amount })),
})

/** Converts a jar for the app, with all amounts in the main currency of the profile. */
const createJarConverter = (profile: Profile) => (jar: Jar) => {
  const currency = getMainCurrency(profile)
  const { amount, threshold } = getShownAmounts(currency, jar)
  // Stored jars have no id of their own, so it is composed of the profile's id and the type, such
  // as `p1-play`.
  return {
    _id: `${profile._id}-${jar.type}`,
    accountProfileId: profile._id,
    type: jar.type,
    amount,
    incomeAutoSplitPercent: jar.percent,
    lowBudgetThreshold: { amount: threshold, isReminded: jar.isReminded },
    currency,
  }
}

/** The type of the chat message that reports a change of each field. */
const NOTICES = [
  { payloadType: 'CHANGE_BUDGET_AMOUNT', field: 'amount' },
  { payloadType: 'CHANGE_INCOME_SPLIT', field: 'incomeAutoSplitPercent' },
  { payloadType: 'CHANGE_LOW_BUDGET', field: 'lowBudgetThreshold' },
] as const

/**
 * Sends at most one message for each kind of change, however many jars it affects. Both lists must
 * have the same order, because jars are compared by index.
 */
function notifyOfJarChanges(
  profile: Profile,
  actor: Account,
  old: readonly Jar[],
  changed: readonly Jar[],
) {
  const [before, after] = [
    old.map(createJarConverter(profile)),
    changed.map(createJarConverter(profile)),
  ]
  // Each message contains all jars before and after the edit, not only the changed ones.
  const [previousInfo, editedInfo] = [JSON.stringify(before), JSON.stringify(after)]
  for (const { payloadType, field } of NOTICES) {
    if (after.every((jar, index) => isDeepStrictEqual(jar[field], before[index]?.[field]))) continue
    notifyMembers(profile, actor._id, () => ({
      payload: { payloadType, previousInfo, editedInfo },
    }))
  }
}

/** Returns the names of all editable fields, as the app sends them in `editTimes`. */
const getEditableFields = (jars: readonly Jar[]) => [
  'percent',
  ...jars.flatMap(({ type }) => [`${type} amount`, `${type} threshold`, `${type} isReminded`]),
]

/**
 * Applies an edit to a jar. The app always sends all fields, but only the `accepted` ones are changed. The
 * others may be outdated, because another member or a transaction has changed them.
 */
function changeJar(
  jar: Jar,
  input: Input<'BudgetJarInput'>,
  currency: string,
  accepted: ReadonlySet<string>,
  { replaces }: Extensions,
): Jar {
  // These are the amounts before the edit in the currency of the request. They decide below
  // whether the user changed anything.
  const shown = getShownAmounts(currency, jar)
  // A missing or null value keeps the current one, while 0 and false are real values and are
  // applied.
  const pick = <Value>(field: string, value: Value | null | undefined, currentValue: Value) =>
    accepted.has(field) ? (value ?? currentValue) : currentValue
  // `replaces` contains the amounts that the user saw while editing. If a transaction has changed the jar
  // since then, ignore the new amount.
  const hasExpectedAmount = !replaces || replaces[`${jar.type} amount`]?.includes(shown.amount)
  // A request without `replaces` skips the comparison, but if `replaces` lacks this jar's amount,
  // the amount stays. If the user saw 100 and the jar now shows 70, it stays at 70.
  const amount = hasExpectedAmount
    ? pick(`${jar.type} amount`, input.amount, shown.amount)
    : shown.amount
  const { amount: newThreshold, isReminded } = input.lowBudgetThreshold ?? {}
  const threshold = pick(`${jar.type} threshold`, newThreshold, shown.threshold)
  // An unchanged amount keeps its money in all currencies. Writing it back would lose money that
  // is shown as 0 after rounding. A changed amount replaces all currencies with a single entry.
  return {
    ...jar,
    ...(amount !== shown.amount && { money: { [currency]: parseMoney(amount) } }),
    ...(threshold !== shown.threshold && {
      threshold: { amount: parseMoney(threshold), currency },
    }),
    percent: pick('percent', input.incomeAutoSplitPercent, jar.percent),
    isReminded: pick(`${jar.type} isReminded`, isReminded, jar.isReminded),
  }
}

/**
 * The arguments of the proposal. The operations that only need `accountProfileId` use this type,
 * too.
 */
interface Proposal {
  accountProfileId: string
  currency?: string | null
  transactionId?: string | null
  incomeAmount?: number | null
}

export const jarOperations = {
  budgetJarsByAcctProfile({ accountProfileId }: Proposal, caller: Account) {
    const profile = requireReadableProfile(caller, accountProfileId)
    return getJars(profile).map(createJarConverter(profile))
  },

  /**
   * Proposes how to split an income between the jars. When the user edits an income, the jars are shown
   * without it. Its current split is proposed unless the amount has changed.
   */
  incomeJarBudgeting(args: Proposal, caller: Account) {
    const profile = requireReadableProfile(caller, args.accountProfileId)
    const currency = args.currency ? parseCurrencyCode(args.currency) : getMainCurrency(profile)
    const stored = transactions.get(args.transactionId)
    // A transaction of another profile is ignored, as if no id had been sent.
    const isHere = stored?.accountProfileId === profile._id
    const edited = isHere ? getVisibleTransaction(profile, stored) : undefined
    const jars = getJars(profile)
    const income = parseMoney(args.incomeAmount)
    // For a recorded income of 1000, asking for 1000 returns its own split, while asking for 2000
    // splits the new amount by the percentages of the jars.
    const isSplit = edited?.type === 'INCOME' && edited.amount === income
    const shares = isSplit ? edited.budgets : splitIncome(jars, income)
    return jars.map((jar) => ({
      type: jar.type,
      initialAmount: getShownAmounts(currency, edited ? removeTransactionFromJar(edited, jar) : jar)
        .amount,
      addAmount: toAmount(shares.find(({ type }) => type === jar.type)?.amount ?? 0),
    }))
  },

  updateBudgetJars(
    args: {
      accountProfileId: string
      currency: string
      budgetJars?: (Input<'BudgetJarInput'> | null)[] | null
    },
    caller: Account,
    extensions: Extensions = {},
  ) {
    const profile = requireWritableProfile(caller, args.accountProfileId)
    const currency = parseCurrencyCode(args.currency)
    const before = getJars(profile)
    // If the request is refused further down, the surrounding transaction also undoes what this
    // call has stored.
    const accepted = acceptLatestEdits(profile._id, getEditableFields(before), extensions)
    const jars = before.map((jar) => {
      // Every stored jar must be in the request, even if it is unchanged. If a type occurs twice,
      // the first one counts.
      const input = args.budgetJars?.find((one) => one?.type === jar.type) ?? refuse('Bad request')
      return changeJar(jar, input, currency, accepted, extensions)
    })
    const percents = jars.map((jar) => jar.percent)
    const totalPercent = percents.reduce((total, percent) => total + percent, 0)
    // Checks the merged jars, not the request, whose percentages may be outdated. The tolerance
    // allows for rounding errors of fractions. The second condition refuses splits such as 110 and
    // -10, which also add up to 100.
    if (Math.abs(totalPercent - 100) > 0.001 || percents.some((percent) => percent < 0)) {
      refuse('Bad request')
    }
    jarSets.put({ _id: profile._id, jars })
    if (profile.profileType === 'FAMILY') notifyOfJarChanges(profile, caller, before, jars)
    return { _id: profile._id, isSuccess: true }
  },

  // Returns the default percentages without storing them, so the jars keep their present split.
  setDefaultAutoSplitPercent({ accountProfileId }: Proposal, caller: Account) {
    requireWritableProfile(caller, accountProfileId)
    return Object.entries(DEFAULT_PERCENTS).map(([type, percent]) => ({ type, percent }))
  },
}
