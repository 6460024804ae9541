/*
 * Holds the GraphQL operations for budget jars, typed through `graphql` so that callers derive
 * their variables and results from them.
 */
import { graphql } from '@/core/server/graphql'

/**
 * Only the profile is required, so a caller may leave out the currency and the transaction.
 */
export const JAR_BUDGETING = graphql(`
  query incomeJarBudgeting(
    $accountProfileId: String!
    $currency: String
    $transactionId: String
    $incomeAmount: Float
  ) {
    incomeJarBudgeting(
      accountProfileId: $accountProfileId
      currency: $currency
      transactionId: $transactionId
      incomeAmount: $incomeAmount
    ) {
      type
      initialAmount
      addAmount
    }
  }
`)

/**
 * Saving sends `_id`, `type`, the percentage and the threshold back, so keep them selected here.
 */
export const BUDGET_JARS_BY_ACCOUNT_PROFILE_ID = graphql(`
  query Query($accountProfileId: String!) {
    budgetJarsByAcctProfile(accountProfileId: $accountProfileId) {
      _id
      accountProfileId
      type
      incomeAutoSplitPercent
      amount
      lowBudgetThreshold {
        amount
        isReminded
      }
      currency
    }
  }
`)

/**
 * The server can answer without an error and still save nothing, so `isSuccess` must stay selected
 * for the caller to check.
 */
export const UPDATE_BUDGET_JARS = graphql(`
  mutation UpdateBudgetJars(
    $accountProfileId: String!
    $currency: String!
    $budgetJars: [BudgetJarInput]
  ) {
    updateBudgetJars(
      accountProfileId: $accountProfileId
      currency: $currency
      budgetJars: $budgetJars
    ) {
      isSuccess
      _id
      message
    }
  }
`)

export const SET_DEFAULT_AUTO_SPLIT_PERCENT = graphql(`
  mutation setDefaultAutoSplitPercent($accountProfileId: String!) {
    setDefaultAutoSplitPercent(accountProfileId: $accountProfileId) {
      type
      percent
    }
  }
`)
