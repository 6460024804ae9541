import { isDeepStrictEqual } from 'node:util'
import type { Account } from '../accounts/account.ts'
import type { Extensions } from '../base/extensions.ts'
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

/**
 * What somebody has changed in a jar. A save sends all six jars; what is not named as changed comes back as it was
 * shown, and what a record or another member has made of it in the meantime stays. Other apps name nothing, and mean
 * all that they send.
 */
function readWish(
  jar: Jar,
  present: ReturnType<typeof shownIn>,
  input: Input<'BudgetJarInput'>,
  replaces: Extensions['replaces'],
) {
  const knownAs = (field: string) => replaces?.[`${jar.type} ${field}`]
  const wish = <Value>(field: string, value: Value) =>
    !replaces || knownAs(field) ? value : undefined
  /** A value as it was read only takes back what the same person has tried since. */
  const wishOrUndo = <Value>(field: string, value: Value, now: unknown) => {
    const known = knownAs(field)
    const isOthers = known && known[0] === value && !known.includes(now)
    return isOthers ? undefined : wish(field, value)
  }
  // Whoever sets what is in a jar has reckoned with what was shown.
  const hasKnownAmount = knownAs('amount')?.includes(present.amount) ?? true
  const { amount, isReminded } = input.lowBudgetThreshold ?? {}
  return {
    amount: hasKnownAmount ? wish('amount', input.amount) : undefined,
    threshold: wishOrUndo('threshold', amount, present.threshold),
    isReminded: wishOrUndo('isReminded', isReminded, jar.isReminded),
    percent: wish('percent', input.incomeAutoSplitPercent),
  }
}

function changeJar(
  jar: Jar,
  input: Input<'BudgetJarInput'>,
  currency: string,
  replaces: Extensions['replaces'],
): Jar {
  const present = shownIn(currency, jar)
  const wish = readWish(jar, present, input, replaces)
  const amount = wish.amount ?? present.amount
  const threshold = wish.threshold ?? present.threshold
  return {
    ...jar,
    ...(amount !== present.amount && { money: { [currency]: readMoney(amount) } }),
    ...(threshold !== present.threshold && {
      threshold: { amount: readMoney(threshold), currency },
    }),
    percent: wish.percent ?? jar.percent,
    isReminded: wish.isReminded ?? jar.isReminded,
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
    { replaces }: Extensions = {},
  ) {
    const profile = writableProfile(caller, args.accountProfileId)
    const currency = readCurrency(args.currency)
    const before = jarsOf(profile)
    const jars = before.map((jar) => {
      const input = args.budgetJars?.find((one) => one?.type === jar.type) ?? refuse('Bad request')
      return changeJar(jar, input, currency, replaces)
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
