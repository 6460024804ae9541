import type { ResultOf, VariablesOf } from '@/core/server/graphql'
import { toRecord } from '@/core/server/toRecord'
import type { Transaction, TransactionSection } from '@/core/types/transaction'
import type { CREATE_TRANSACTION, GET_TRANSACTIONS } from './documents'

/** What the server is told about a transaction; a change names only the fields that it changes. */
export type TransactionInput = VariablesOf<typeof CREATE_TRANSACTION>['transaction']

export type TransactionFilterSortInput = VariablesOf<typeof GET_TRANSACTIONS>['filterSortParams']

// Every answer about a single transaction has all of its fields but those that are named here.

/** What only lists and the cards of the chat ask for, and what the device itself notes on a card. */
type NotInDetail =
  | 'accountProfileId'
  | 'userId'
  | 'isGroup'
  | 'transactionEdit'
  | 'disableAction'
  | 'isDisabled'
  | 'isChangedType'

export type TransactionDetail = Omit<Transaction, NotInDetail>

/** What whoever has just written a transaction does not ask for. */
type NotInWritten =
  | 'isDeleted'
  | 'isNoLongerInvolvedUser'
  | 'budgets'
  | 'splitFor'
  | 'paidBy'
  | 'sendBy'
  | 'recipient'
  | 'editHistory'

export type WrittenTransaction = Omit<TransactionDetail, NotInWritten>

/** What is asked to be recorded may have been, and corrected or deleted since. */
export type CreatedTransaction = WrittenTransaction &
  Pick<TransactionDetail, 'isDeleted' | 'splitFor' | 'recipient'>

type ServerPage = NonNullable<ResultOf<typeof GET_TRANSACTIONS>['filterTransactions']>

/** A page of the list. The totals, the same on each page, are those of all that was found. */
export type TransactionPage = ReturnType<typeof toPage>

export const toPage = (answer: ServerPage | null) => ({
  ...answer,
  transactionGroups: toRecord<TransactionSection[]>(answer?.transactionGroups ?? []),
})
