import { castToRecord } from '@/core/server/castToRecord'
import type { ResultOf, VariablesOf } from '@/core/server/graphql'
import type { Transaction, TransactionSection } from '@/core/types/transaction'
import type { CREATE_TRANSACTION, GET_TRANSACTIONS } from './documents'

/** The fields of a new transaction, or the edited fields of an existing one. */
export type TransactionInput = VariablesOf<typeof CREATE_TRANSACTION>['transaction']

export type TransactionFilterSortInput = VariablesOf<typeof GET_TRANSACTIONS>['filterSortParams']

// Answers about a single transaction contain all fields except the ones listed here.

/** Fields that only lists and chat cards request, or that the device sets on a card. */
type NotInDetail =
  | 'accountProfileId'
  | 'userId'
  | 'isGroup'
  | 'transactionEdit'
  | 'disableAction'
  | 'isDisabled'
  | 'isChangedType'

export type TransactionDetail = Omit<Transaction, NotInDetail>

/** Fields that are not requested after a transaction was written. */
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

/** A newly recorded transaction. If an earlier attempt recorded it, it may have been edited or deleted since. */
export type CreatedTransaction = WrittenTransaction &
  Pick<TransactionDetail, 'isDeleted' | 'splitFor' | 'recipient'>

type ServerPage = NonNullable<ResultOf<typeof GET_TRANSACTIONS>['filterTransactions']>

/** A page of the list. Every page has the same totals, which include the whole list. */
export type TransactionPage = ReturnType<typeof toTransactionPage>

export const toTransactionPage = (answer: ServerPage | null) => ({
  ...answer,
  transactionGroups: castToRecord<TransactionSection[]>(answer?.transactionGroups ?? []),
})
