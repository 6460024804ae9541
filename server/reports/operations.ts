/*
 * Answers the report queries of the API. Most of them go through `readProfileEntries`, which
 * checks access, picks the currency and reads the entries, and then hand these to a helper that
 * adds them up by category or by member. Debts of a period come from `calculateOpenBalances`,
 * whereas the totals of all time are added up directly from the entries. Amounts stay in
 * hundredths while they are summed and pass through `toAmount` only for the answer.
 */
import type { Account } from '../accounts/account.ts'
import type { Extensions } from '../base/extensions.ts'
import { type Hundredths, sumHundredths, toAmount } from '../base/money.ts'
import type { Input } from '../base/schemaTypes.ts'
import { convertAndSumAmounts, getJars } from '../jars/jars.ts'
import { requireReadableProfile } from '../profiles/access.ts'
import { getMainCurrency } from '../profiles/profile.ts'
import { getVisibleNameAndPicture } from '../profiles/snapshots.ts'
import type { Filter } from '../transactions/filterConditions.ts'
import { selectTransactions } from '../transactions/selectTransactions.ts'
import type { Transaction } from '../transactions/transaction.ts'
import { calculateOpenBalances } from './calculateOpenBalances.ts'
import { filterByType, sumEntries } from './convertEntriesToCurrency.ts'
import { createTransactionReport, sumEntriesByCategory } from './createTransactionReport.ts'
import { calculateMemberBalances, sumBalances } from './groupBalances.ts'
import { readCombinedEntries } from './storedSums.ts'

type ProfileInput = Input<'AccountProfileInputForTotalAmount'>

/**
 * The arguments that the four home page reports have in common.
 */
interface HomeReportRequest {
  accountProfile: ProfileInput
  timeRange: Input<'TimeRangeInput'>
}

/**
 * Reads the amounts for a report on a profile, in the requested currency. Without `period`, reads those of all time.
 */
function readProfileEntries(
  caller: Account,
  { _id, currencyCode }: ProfileInput,
  period: Filter = {},
) {
  const profile = requireReadableProfile(caller, _id)
  const currency = currencyCode || getMainCurrency(profile)
  // Passes on only the two dates, so no other condition in `period` can narrow the selection.
  const selection = selectTransactions(caller, profile, { from: period.from, to: period.to })
  // The selection is returned too, because `calculateOpenBalances` needs it besides the entries.
  return { selection, profile, currency, entries: readCombinedEntries(selection, currency) }
}

/** Returns the total of all expenses or incomes, and the percentage of each category, the largest first. */
function reportCategories(
  caller: Account,
  { accountProfile, timeRange }: HomeReportRequest,
  type: Transaction['type'],
) {
  const { currency, entries } = readProfileEntries(caller, accountProfile, timeRange)
  const chosen = filterByType(entries, type)
  const totalAmount = sumEntries(chosen)
  // Each percentage is rounded by itself, so they need not add up to 100: three categories of 10
  // out of 30 give 33 each.
  return {
    total: { amount: toAmount(totalAmount), currencyCode: currency },
    amountPercentsByCategory: sumEntriesByCategory(chosen)
      .sort((one, other) => other.amount - one.amount)
      .map(({ category, amount }) => ({
        category,
        percent: Math.round((amount * 100) / totalAmount),
      })),
  }
}

/**
 * Returns the members who owe the user money (`sign` 1), or to whom the user owes money (`sign` -1). The
 * largest amount comes first.
 */
function reportDebts(
  caller: Account,
  { accountProfile, timeRange }: HomeReportRequest,
  sign: 1 | -1,
) {
  const { selection, profile, currency, entries } = readProfileEntries(
    caller,
    accountProfile,
    timeRange,
  )
  // Multiplying by `sign` turns the wanted side positive, so one filter serves both reports. With
  // `sign` -1 a balance of -15 becomes 15 and stays, while one of 20 becomes -20 and drops out.
  // Settled members, with a balance of 0, drop out either way.
  const amounts = [...calculateOpenBalances(caller, selection, currency, entries)]
    .map(([memberId, balance]): [string, Hundredths] => [memberId, balance * sign])
    .filter(([, amount]) => amount > 0)
    .sort(([, one], [, other]) => other - one)
  // Covers just the members listed below it, and is not reduced by what is owed in the other
  // direction.
  return {
    total: toAmount(sumHundredths(amounts.map(([, amount]) => amount))),
    members: amounts.map(([memberId, amount]) => ({
      amount: toAmount(amount),
      userProfile: { _id: memberId, name: getVisibleNameAndPicture(profile, memberId).name },
    })),
  }
}

/**
 * The keys are the names that clients use in their queries, so renaming one breaks those queries.
 */
export const reportOperations = {
  transactionReport: (
    { params }: { params: Input<'TransactionReportInput'> },
    caller: Account,
    { timeZone }: Extensions,
  ) => createTransactionReport(caller, params, timeZone),

  totalBudgetJarAmount(
    { accountProfileInput }: { accountProfileInput: ProfileInput },
    caller: Account,
  ) {
    const profile = requireReadableProfile(caller, accountProfileInput._id)
    const currencyCode = accountProfileInput.currencyCode || getMainCurrency(profile)
    // Each jar is first brought into the one currency, since its money may be in several.
    const amount = sumHundredths(
      getJars(profile).map((jar) => convertAndSumAmounts(currencyCode, jar.money)),
    )
    return { amount: toAmount(amount), currencyCode }
  },

  totalExpenseIncomeAmounts({ accountProfile }: { accountProfile: ProfileInput }, caller: Account) {
    // Without a period, this covers all time. Types are matched exactly, so entries of type
    // `GROUP_EXPENSE` are not part of `totalExpense`.
    const { currency, entries } = readProfileEntries(caller, accountProfile)
    return {
      totalExpense: toAmount(sumEntries(filterByType(entries, 'EXPENSE'))),
      totalIncome: toAmount(sumEntries(filterByType(entries, 'INCOME'))),
      currencyCode: currency,
    }
  },

  accountProfileMemberTotalDebtReceivableAmounts(
    { accountProfile }: { accountProfile: ProfileInput },
    caller: Account,
  ) {
    const { currency, entries } = readProfileEntries(caller, accountProfile)
    // Amounts are set off within each member but not between members. If one member owes the
    // caller 20 and the caller owes another 30, the result is receivable 20 and debt 30, not a
    // single debt of 10.
    const { debt, receivable } = sumBalances(calculateMemberBalances(entries, caller._id))
    return {
      totalDebt: toAmount(debt),
      totalReceivable: toAmount(receivable),
      currencyCode: currency,
    }
  },

  homePageAccountProfileExpenseTransactionAmountByCategoryReport: (
    args: HomeReportRequest,
    caller: Account,
  ) => reportCategories(caller, args, 'EXPENSE'),

  homePageAccountProfileIncomeTransactionAmountByCategoryReport: (
    args: HomeReportRequest,
    caller: Account,
  ) => reportCategories(caller, args, 'INCOME'),

  homePageAccountProfileMemberDebtAmountToOthersReport(args: HomeReportRequest, caller: Account) {
    // With -1, the members are those to whom the caller owes money.
    const { total: totalDebtAmount, members } = reportDebts(caller, args, -1)
    return { totalDebtAmount, amountInDebtToUsers: members }
  },

  homePageAccountProfileMemberReceivableAmountFromOthersReport(
    args: HomeReportRequest,
    caller: Account,
  ) {
    // With 1, the members are those who owe the caller.
    const { total: totalReceivableAmount, members } = reportDebts(caller, args, 1)
    return { totalReceivableAmount, receivableAmountFromUsers: members }
  },
}
