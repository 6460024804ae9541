import type { Account } from '../accounts/account.ts'
import { type Cents, toCents, toUnits } from '../base/money.ts'
import { refuse } from '../base/refusal.ts'
import type { Input } from '../base/schemaTypes.ts'
import { tellMembers } from '../chat/memberNotices.ts'
import { convert, readCurrency } from '../currencies/rates.ts'
import { readableProfile, writableProfile } from '../profiles/access.ts'
import type { Profile } from '../profiles/profile.ts'
import { transactions } from '../transactions/transaction.ts'
import { effectOf } from './effect.ts'
import { DEFAULT_PERCENTS, type Jar, type JarSet, jarSets, jarsOf } from './jars.ts'
import { splitIncome } from './split.ts'

const toJar = ({ _id, currency }: JarSet, jar: Jar) => ({
  _id: `${_id}-${jar.type}`,
  accountProfileId: _id,
  type: jar.type,
  amount: toUnits(jar.amount),
  incomeAutoSplitPercent: jar.percent,
  lowBudgetThreshold: { amount: toUnits(jar.threshold), isReminded: jar.isReminded },
  currency,
})

const toJars = (set: JarSet) => set.jars.map((jar) => toJar(set, jar))

/** The notice for each side of a jar that somebody can change. */
const NOTICES = [
  { payloadType: 'CHANGE_BUDGET_AMOUNT', sideOf: (jar: Jar) => jar.amount },
  { payloadType: 'CHANGE_INCOME_SPLIT', sideOf: (jar: Jar) => jar.percent },
  {
    payloadType: 'CHANGE_LOW_BUDGET',
    sideOf: (jar: Jar) => `${jar.threshold} ${jar.isReminded}`,
  },
]

function tellOfJars(profile: Profile, actor: Account, before: JarSet, after: JarSet) {
  const [previousInfo, editedInfo] = [before, after].map((set) => JSON.stringify(toJars(set)))
  for (const { payloadType, sideOf } of NOTICES) {
    const isChanged = (jar: Jar, index: number) => {
      const old = before.jars[index]
      return !old || sideOf(old) !== sideOf(jar)
    }
    if (!after.jars.some(isChanged)) continue
    tellMembers(profile, actor._id, () => ({ payload: { payloadType, previousInfo, editedInfo } }))
  }
}

interface Proposal {
  accountProfileId: string
  currency?: string | null
  transactionId?: string | null
  incomeAmount?: number | null
}

export const jarOperations = {
  budgetJarsByAcctProfile: ({ accountProfileId }: Proposal, caller: Account) =>
    toJars(jarsOf(readableProfile(caller, accountProfileId)._id)),

  /** How an income would go into the jars; one that is being edited is taken out of them first. */
  incomeJarBudgeting(args: Proposal, caller: Account) {
    const profile = readableProfile(caller, args.accountProfileId)
    const { currency, jars } = jarsOf(profile._id)
    const shown = args.currency ? readCurrency(args.currency) : currency
    const edited = transactions.get(args.transactionId)
    const effect = edited?.accountProfileId === profile._id ? effectOf(edited, currency) : new Map()
    const shares = splitIncome(jars, toCents(args.incomeAmount))
    const inShown = (amount: Cents) => toUnits(convert(amount, currency, shown) ?? 0)
    return jars.map((jar, index) => ({
      type: jar.type,
      initialAmount: inShown(jar.amount - (effect.get(jar.type) ?? 0)),
      addAmount: toUnits(shares[index]?.amount ?? 0),
    }))
  },

  updateBudgetJars(
    args: {
      accountProfileId: string
      currency: string
      budgetJars?: (Input<'BudgetJarInput'> | null)[] | null
    },
    caller: Account,
  ) {
    const profile = writableProfile(caller, args.accountProfileId)
    const before = jarsOf(profile._id)
    const given = readCurrency(args.currency)
    const read = (amount: number | null | undefined) =>
      convert(toCents(amount), given, before.currency) ?? refuse('Bad request')
    const jars = before.jars.map((jar): Jar => {
      const input = args.budgetJars?.find((entry) => entry?.type === jar.type)
      if (!input) refuse('Bad request')
      return {
        type: jar.type,
        amount: read(input.amount),
        percent: input.incomeAutoSplitPercent ?? 0,
        threshold: read(input.lowBudgetThreshold?.amount),
        isReminded: Boolean(input.lowBudgetThreshold?.isReminded),
      }
    })
    const percents = jars.map((jar) => jar.percent)
    const whole = percents.reduce((total, percent) => total + percent, 0)
    if (Math.abs(whole - 100) > 0.001 || percents.some((percent) => percent < 0)) {
      refuse('Bad request')
    }
    const after = { ...before, jars }
    jarSets.put(after)
    if (profile.profileType === 'FAMILY') tellOfJars(profile, caller, before, after)
    return { _id: profile._id, isSuccess: true }
  },

  setDefaultAutoSplitPercent({ accountProfileId }: Proposal, caller: Account) {
    writableProfile(caller, accountProfileId)
    return Object.entries(DEFAULT_PERCENTS).map(([type, percent]) => ({ type, percent }))
  },
}
