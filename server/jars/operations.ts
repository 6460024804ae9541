import { isDeepStrictEqual } from 'node:util'
import type { Account } from '../accounts/account.ts'
import type { Extensions } from '../base/extensions.ts'
import { acceptGroups } from '../base/fieldTimes.ts'
import { readMoney, toAmount } from '../base/money.ts'
import { refuse } from '../base/refusal.ts'
import type { Input } from '../base/schemaTypes.ts'
import { tellMembers } from '../chat/memberNotices.ts'
import { readCurrency } from '../currencies/rates.ts'
import { readableProfile, writableProfile } from '../profiles/access.ts'
import { mainCurrency, type Profile } from '../profiles/profile.ts'
import { transactionIn } from '../transactions/editHistory.ts'
import { transactions } from '../transactions/transaction.ts'
import { without } from './effect.ts'
import type { Jar } from './jar.ts'
import { amountIn, DEFAULT_PERCENTS, jarSets, jarsOf } from './jars.ts'
import { splitIncome } from './split.ts'

const shownIn = (currency: string, { money, threshold }: Jar) => ({
  amount: toAmount(amountIn(currency, money)),
  threshold: toAmount(amountIn(currency, { [threshold.currency]: threshold.amount })),
})

/** A jar as the app shows it, in the profile's main currency. */
const toJar = (profile: Profile) => (jar: Jar) => {
  const currency = mainCurrency(profile)
  const { amount, threshold } = shownIn(currency, jar)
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

/** The notice for each side of a jar that somebody can change. */
const NOTICES = [
  { payloadType: 'CHANGE_BUDGET_AMOUNT', side: 'amount' },
  { payloadType: 'CHANGE_INCOME_SPLIT', side: 'incomeAutoSplitPercent' },
  { payloadType: 'CHANGE_LOW_BUDGET', side: 'lowBudgetThreshold' },
] as const

function tellOfJars(
  profile: Profile,
  actor: Account,
  old: readonly Jar[],
  changed: readonly Jar[],
) {
  const [before, after] = [old.map(toJar(profile)), changed.map(toJar(profile))]
  const [previousInfo, editedInfo] = [JSON.stringify(before), JSON.stringify(after)]
  for (const { payloadType, side } of NOTICES) {
    if (after.every((jar, index) => isDeepStrictEqual(jar[side], before[index]?.[side]))) continue
    tellMembers(profile, actor._id, () => ({ payload: { payloadType, previousInfo, editedInfo } }))
  }
}

/** The fields that a save may edit, by the names in `editTimes`. */
const fieldNames = (jars: readonly Jar[]) => [
  'percent',
  ...jars.flatMap(({ type }) => [`${type} amount`, `${type} threshold`, `${type} isReminded`]),
]

/**
 * Applies a save to a jar. The app sends all six jars, but sets only the `accepted` fields. The other values are as the app
 * has read them, and a transaction or another member may have changed them since.
 */
function changeJar(
  jar: Jar,
  input: Input<'BudgetJarInput'>,
  currency: string,
  accepted: ReadonlySet<string>,
  { replaces }: Extensions,
): Jar {
  const present = shownIn(currency, jar)
  const pick = <Value>(field: string, value: Value | null | undefined, presentValue: Value) =>
    accepted.has(field) ? (value ?? presentValue) : presentValue
  // The user has chosen an amount for a jar that was shown with another one. A transaction may have changed it since.
  const isAsShown = !replaces || replaces[`${jar.type} amount`]?.includes(present.amount)
  const amount = isAsShown
    ? pick(`${jar.type} amount`, input.amount, present.amount)
    : present.amount
  const { amount: newThreshold, isReminded } = input.lowBudgetThreshold ?? {}
  const threshold = pick(`${jar.type} threshold`, newThreshold, present.threshold)
  return {
    ...jar,
    ...(amount !== present.amount && { money: { [currency]: readMoney(amount) } }),
    ...(threshold !== present.threshold && {
      threshold: { amount: readMoney(threshold), currency },
    }),
    percent: pick('percent', input.incomeAutoSplitPercent, jar.percent),
    isReminded: pick(`${jar.type} isReminded`, isReminded, jar.isReminded),
  }
}

interface Proposal {
  accountProfileId: string
  currency?: string | null
  transactionId?: string | null
  incomeAmount?: number | null
}

export const jarOperations = {
  budgetJarsByAcctProfile({ accountProfileId }: Proposal, caller: Account) {
    const profile = readableProfile(caller, accountProfileId)
    return jarsOf(profile).map(toJar(profile))
  },

  /**
   * How an income would go into the jars. One that is being edited is taken out of them first, and keeps
   * its split as long as its amount stays.
   */
  incomeJarBudgeting(args: Proposal, caller: Account) {
    const profile = readableProfile(caller, args.accountProfileId)
    const currency = args.currency ? readCurrency(args.currency) : mainCurrency(profile)
    const stored = transactions.get(args.transactionId)
    const isHere = stored?.accountProfileId === profile._id
    const edited = isHere ? transactionIn(profile, stored) : undefined
    const jars = jarsOf(profile)
    const income = readMoney(args.incomeAmount)
    const isSplit = edited?.type === 'INCOME' && edited.amount === income
    const shares = isSplit ? edited.budgets : splitIncome(jars, income)
    return jars.map((jar) => ({
      type: jar.type,
      initialAmount: shownIn(currency, edited ? without(edited, jar) : jar).amount,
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
    const profile = writableProfile(caller, args.accountProfileId)
    const currency = readCurrency(args.currency)
    const before = jarsOf(profile)
    const accepted = acceptGroups(profile._id, fieldNames(before), extensions)
    const jars = before.map((jar) => {
      const input = args.budgetJars?.find((one) => one?.type === jar.type) ?? refuse('Bad request')
      return changeJar(jar, input, currency, accepted, extensions)
    })
    const percents = jars.map((jar) => jar.percent)
    const whole = percents.reduce((total, percent) => total + percent, 0)
    if (Math.abs(whole - 100) > 0.001 || percents.some((percent) => percent < 0)) {
      refuse('Bad request')
    }
    jarSets.put({ _id: profile._id, jars })
    if (profile.profileType === 'FAMILY') tellOfJars(profile, caller, before, jars)
    return { _id: profile._id, isSuccess: true }
  },

  setDefaultAutoSplitPercent({ accountProfileId }: Proposal, caller: Account) {
    writableProfile(caller, accountProfileId)
    return Object.entries(DEFAULT_PERCENTS).map(([type, percent]) => ({ type, percent }))
  },
}
