/*
 * Defines two GraphQL queries that read the same transactionReport field with the same input type.
 * The first selects the whole report: amounts by time and category for the charts, and the
 * members' amounts for group totals. The second selects only what each member owes or is owed.
 */
import { graphql } from '@/core/server/graphql'

/**
 * In amountsByTime, the date, week and month fields tell which time span an amount covers.
 */
export const GET_TRANSACTIONS_REPORT = graphql(`
  query transactionReport($params: TransactionReportInput!) {
    transactionReport(params: $params) {
      from
      to
      currency
      amountsByType {
        type
        totalAmount
        amountsByTime {
          date
          week
          month
          year
          amount
        }
      }
      amountsByCategory {
        amount
        type
        category
      }
      expense {
        totalAmount
      }
      sendBy {
        amount
        _id
        userProfileName
        userProfileAvatar
      }
      received {
        amount
        _id
        userProfileName
        userProfileAvatar
      }
      paidBy {
        amount
        _id
        userProfileName
        userProfileAvatar
      }
      paidFor {
        amount
        _id
        userProfileName
        userProfileAvatar
      }
      reportFilter {
        _id
        receivable
        debt
        userProfileName
        userProfileAvatar
      }
    }
  }
`)

/**
 * Leaves out names and avatars, so a caller has to match members by _id.
 */
export const GET_OPEN_BALANCES = graphql(`
  query openBalances($params: TransactionReportInput!) {
    transactionReport(params: $params) {
      reportFilter {
        _id
        receivable
        debt
      }
    }
  }
`)
