import type { Account } from '../accounts/account.ts'
import type { Extensions } from '../base/extensions.ts'
import { type Hundredths, sum, toAmount } from '../base/money.ts'
import type { Input } from '../base/schemaTypes.ts'
import { amountIn, jarsOf } from '../jars/jars.ts'
import { readableProfile } from '../profiles/access.ts'
import { personIn } from '../profiles/past.ts'
import { mainCurrency } from '../profiles/profile.ts'
import type { Filter } from '../transactions/filter.ts'
import { findTransactions } from '../transactions/find.ts'
import type { Transaction } from '../transactions/transaction.ts'
import { ofType, total } from './amounts.ts'
import { balancesIn, totalsOfBalances } from './group.ts'
import { readSums } from './keptSums.ts'
import { openBalances } from './openBalances.ts'
import { reportTransactions, sumsByCategory } from './report.ts'

type ProfileInput = Input<'AccountProfileInputForTotalAmount'>

interface HomeReportRequest {
  accountProfile: ProfileInput
  timeRange: Input<'TimeRangeInput'>
}

/**
 * Returns entries with the sums of a profile's transactions in the requested currency, for a period or for all
 * time.
 */
function readRows(caller: Account, { _id, currencyCode }: ProfileInput, period: Filter = {}) {
  const profile = readableProfile(caller, _id)
  const currency = currencyCode || mainCurrency(profile)
  const found = findTransactions(caller, profile, { from: period.from, to: period.to })
  return { found, profile, currency, rows: readSums(found, currency) }
}

/** Returns the total of all expenses or incomes, and the share of each category, the largest first. */
function reportCategories(
  caller: Account,
  { accountProfile, timeRange }: HomeReportRequest,
  type: Transaction['type'],
) {
  const { currency, rows } = readRows(caller, accountProfile, timeRange)
  const chosen = ofType(rows, type)
  const totalAmount = total(chosen)
  return {
    total: { amount: toAmount(totalAmount), currencyCode: currency },
    amountPercentsByCategory: sumsByCategory(chosen)
      .sort((one, other) => other.amount - one.amount)
      .map(({ category, amount }) => ({
        category,
        percent: Math.round((amount * 100) / totalAmount),
      })),
  }
}

/**
 * Returns the members who owe the caller (sign 1), or whom the caller owes (sign -1). The largest amount comes
 * first.
 */
function reportDebts(
  caller: Account,
  { accountProfile, timeRange }: HomeReportRequest,
  sign: 1 | -1,
) {
  const { found, profile, currency, rows } = readRows(caller, accountProfile, timeRange)
  const amounts = [...openBalances(caller, found, currency, rows)]
    .map(([memberId, balance]): [string, Hundredths] => [memberId, balance * sign])
    .filter(([, amount]) => amount > 0)
    .sort(([, one], [, other]) => other - one)
  return {
    total: toAmount(sum(amounts.map(([, amount]) => amount))),
    members: amounts.map(([memberId, amount]) => ({
      amount: toAmount(amount),
      userProfile: { _id: memberId, name: personIn(profile, memberId).name },
    })),
  }
}

export const reportOperations = {
  transactionReport: (
    { params }: { params: Input<'TransactionReportInput'> },
    caller: Account,
    { timeZone }: Extensions,
  ) => reportTransactions(caller, params, timeZone),

  totalBudgetJarAmount(
    { accountProfileInput }: { accountProfileInput: ProfileInput },
    caller: Account,
  ) {
    const profile = readableProfile(caller, accountProfileInput._id)
    const currencyCode = accountProfileInput.currencyCode || mainCurrency(profile)
    const amount = sum(jarsOf(profile).map((jar) => amountIn(currencyCode, jar.money)))
    return { amount: toAmount(amount), currencyCode }
  },

  totalExpenseIncomeAmounts({ accountProfile }: { accountProfile: ProfileInput }, caller: Account) {
    const { currency, rows } = readRows(caller, accountProfile)
    return {
      totalExpense: toAmount(total(ofType(rows, 'EXPENSE'))),
      totalIncome: toAmount(total(ofType(rows, 'INCOME'))),
      currencyCode: currency,
    }
  },

  accountProfileMemberTotalDebtReceivableAmounts(
    { accountProfile }: { accountProfile: ProfileInput },
    caller: Account,
  ) {
    const { currency, rows } = readRows(caller, accountProfile)
    const { debt, receivable } = totalsOfBalances(balancesIn(rows, caller._id))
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
    const { total: totalDebtAmount, members } = reportDebts(caller, args, -1)
    return { totalDebtAmount, amountInDebtToUsers: members }
  },

  homePageAccountProfileMemberReceivableAmountFromOthersReport(
    args: HomeReportRequest,
    caller: Account,
  ) {
    const { total: totalReceivableAmount, members } = reportDebts(caller, args, 1)
    return { totalReceivableAmount, receivableAmountFromUsers: members }
  },
}
