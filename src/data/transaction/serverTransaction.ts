import { castToRecord } from '@/core/server/castToRecord'
import type { ResultOf, VariablesOf } from '@/core/server/graphql'
import type { Transaction, TransactionSection } from '@/core/types/transaction'
import type { CREATE_TRANSACTION, GET_TRANSACTIONS } from './documents'

/** The fields of a new transaction, or the edited fields of an existing one. */
export type TransactionInput = VariablesOf<typeof CREATE_TRANSACTION>['transaction']

export type TransactionFilterSortInput = VariablesOf<typeof GET_TRANSACTIONS>['filterSortParams']

/** Fields that the app does not request when it loads a single transaction. */
type NotInDetail =
  | 'accountProfileId'
  | 'userId'
  | 'isGroup'
  | 'transactionEdit'
  | 'disableAction'
  | 'isDisabled'
  | 'isChangedType'

export type TransactionDetail = Omit<Transaction, NotInDetail>

/** Fields that the app does not request when it creates or updates a transaction. */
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

/**
 * The server's answer to a new transaction. If an earlier attempt has already created it, it may have been edited or
 * deleted since.
 */
export type CreatedTransaction = WrittenTransaction &
  Pick<TransactionDetail, 'isDeleted' | 'splitFor' | 'recipient'>

type ServerPage = NonNullable<ResultOf<typeof GET_TRANSACTIONS>['filterTransactions']>

/** A page of a transaction list. The totals on each page cover the whole list. */
export type TransactionPage = ReturnType<typeof toTransactionPage>

export const toTransactionPage = (answer: ServerPage | null) => ({
  ...answer,
  transactionGroups: castToRecord<TransactionSection[]>(answer?.transactionGroups ?? []),
})
