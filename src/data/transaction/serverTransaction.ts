import type { ResultOf, VariablesOf } from '@/core/server/graphql'
import type { Transaction, TransactionSection } from '@/core/types/transaction'
import type { CREATE_TRANSACTION, GET_TRANSACTIONS } from './documents'

/** What the server is told about a transaction; a change names only the fields that it changes. */
export type TransactionInput = VariablesOf<typeof CREATE_TRANSACTION>['transaction']

export type TransactionFilterSortInput = VariablesOf<typeof GET_TRANSACTIONS>['filterSortParams']

type ServerPage = NonNullable<ResultOf<typeof GET_TRANSACTIONS>['filterTransactions']>

/** A page of the list. The totals, the same on each page, are those of all that was found. */
export type TransactionPage = Omit<ServerPage, 'transactionGroups'> & {
  transactionGroups: TransactionSection[]
}

/** A transaction as the server answers it; it leaves none of the fields open that its schema could. */
export const toTransaction = (answer: { _id: string | null } | null) => answer as Transaction | null

export const toPage = (answer: ServerPage | null) =>
  ({ ...answer, transactionGroups: answer?.transactionGroups ?? [] }) as object as TransactionPage
