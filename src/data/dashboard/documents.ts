/*
 * GraphQL queries for the figures on the home screen: totals of a profile, and reports limited to
 * a time range. `graphql` infers the types of variables and answers from the query text, so
 * changing a selection also changes the types its callers see. Callers pass the profile's id and
 * main currency as the profile variable, and read the answer under the name of the root field.
 */
import { graphql } from '@/core/server/graphql'

/**
 * The variable here is `accountProfileInput`, while the other queries call it `accountProfile`.
 */
export const TOTAL_BUDGET_JAR_AMOUNT = graphql(`
  query TotalBudgetJarAmount($accountProfileInput: AccountProfileInputForTotalAmount!) {
    totalBudgetJarAmount(accountProfileInput: $accountProfileInput) {
      amount
      currencyCode
    }
  }
`)

export const TOTAL_EXPENSE_INCOME_AMOUNTS = graphql(`
  query TotalExpenseIncomeAmounts($accountProfile: AccountProfileInputForTotalAmount!) {
    totalExpenseIncomeAmounts(accountProfile: $accountProfile) {
      totalExpense
      totalIncome
      currencyCode
    }
  }
`)

/**
 * Takes no time range, unlike the reports on debts and receivables below.
 */
export const TOTAL_DEBT_RECEIVABLE_AMOUNTS = graphql(`
  query AccountProfileMemberTotalDebtReceivableAmounts(
    $accountProfile: AccountProfileInputForTotalAmount!
  ) {
    accountProfileMemberTotalDebtReceivableAmounts(accountProfile: $accountProfile) {
      totalDebt
      totalReceivable
      currencyCode
    }
  }
`)

/**
 * `calculateCategoryShares` returns the same structure for local transactions, but without
 * `currencyCode`.
 */
export const DASHBOARD_EXPENSE_REPORT = graphql(`
  query HomePageAccountProfileExpenseTransactionAmountByCategoryReport(
    $accountProfile: AccountProfileInputForTotalAmount!
    $timeRange: TimeRangeInput!
  ) {
    homePageAccountProfileExpenseTransactionAmountByCategoryReport(
      accountProfile: $accountProfile
      timeRange: $timeRange
    ) {
      total {
        amount
        currencyCode
      }
      amountPercentsByCategory {
        category
        percent
      }
    }
  }
`)

/**
 * Selects the same fields as the expense report. Their different order does not affect how callers
 * read them.
 */
export const DASHBOARD_INCOME_REPORT = graphql(`
  query HomePageAccountProfileIncomeTransactionAmountByCategoryReport(
    $accountProfile: AccountProfileInputForTotalAmount!
    $timeRange: TimeRangeInput!
  ) {
    homePageAccountProfileIncomeTransactionAmountByCategoryReport(
      accountProfile: $accountProfile
      timeRange: $timeRange
    ) {
      amountPercentsByCategory {
        category
        percent
      }
      total {
        amount
        currencyCode
      }
    }
  }
`)

/**
 * No currency is selected, so the amounts must be read in the currency sent with the profile.
 * `useGetDashboardDebtReport` unwraps the root field by name.
 */
export const DASHBOARD_DEBT_REPORT = graphql(`
  query HomePageAccountProfileMemberDebtAmountToOthersReport(
    $accountProfile: AccountProfileInputForTotalAmount!
    $timeRange: TimeRangeInput!
  ) {
    homePageAccountProfileMemberDebtAmountToOthersReport(
      accountProfile: $accountProfile
      timeRange: $timeRange
    ) {
      amountInDebtToUsers {
        amount
        userProfile {
          _id
          name
        }
      }
      totalDebtAmount
    }
  }
`)

/**
 * The counterpart of the debt report, but the total and the list have other names, so code that
 * reads one answer cannot read the other unchanged.
 */
export const DASHBOARD_RECEIVABLE_REPORT = graphql(`
  query HomePageAccountProfileMemberReceivableAmountFromOthersReport(
    $accountProfile: AccountProfileInputForTotalAmount!
    $timeRange: TimeRangeInput!
  ) {
    homePageAccountProfileMemberReceivableAmountFromOthersReport(
      accountProfile: $accountProfile
      timeRange: $timeRange
    ) {
      totalReceivableAmount
      receivableAmountFromUsers {
        amount
        userProfile {
          _id
          name
        }
      }
    }
  }
`)
