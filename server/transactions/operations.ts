/*
 * Connects the API operations for transactions with the functions that do the work. An operation
 * receives its arguments and the caller's account, and some also use the extensions of the
 * request. Operations that read check access here or in the function they call, while those that
 * write leave the checks to saveTransaction.ts. Stored transactions are turned into views for the
 * caller before they are returned.
 */
import { toSupportedLanguage } from '../../src/core/constants/languages.ts'
import type { Account } from '../accounts/account.ts'
import type { Extensions } from '../base/extensions.ts'
import { isRepeatedDeletion } from '../base/fieldTimes.ts'
import { readPage } from '../base/paging.ts'
import { refuse } from '../base/refusal.ts'
import type { Input } from '../base/schemaTypes.ts'
import { requireReadableProfile } from '../profiles/access.ts'
import { findProfileSeenBy } from '../profiles/snapshots.ts'
import { getVisibleTransaction } from './editHistory.ts'
import { listTransactions } from './listTransactions.ts'
import { createTransaction, deleteTransaction, updateTransaction } from './saveTransaction.ts'
import { selectTransactions } from './selectTransactions.ts'
import { listTagsByUse, suggestTags } from './tags.ts'
import { toDetailedTransactionView, toTransactionView } from './toTransactionView.ts'
import { type Transaction, transactions } from './transaction.ts'

/**
 * Looks up the profile after the write, because creating and updating return only the transaction,
 * while a view also depends on who reads it.
 */
const toTransactionFor = (transaction: Transaction, caller: Account) =>
  toTransactionView(
    transaction,
    caller._id,
    findProfileSeenBy(caller._id, transaction.accountProfileId),
  )

/**
 * Shared by creating and updating; creating ignores the _id. A missing transaction is treated as
 * an input without fields.
 */
interface WriteRequest {
  _id?: string | null
  transaction?: Input<'TransactionInput'> | null
  chatHistoryId?: string | null
}

export const transactionOperations = {
  filterTransactions: (
    args: {
      filterSortParams: Input<'TransactionFilterSortInput'>
      pagination: Input<'PaginationInput'>
    },
    caller: Account,
    { timeZone }: Extensions,
  ) => listTransactions(caller, args.filterSortParams, args.pagination, timeZone),

  transactionDetail({ _id }: { _id?: string | null }, caller: Account) {
    const transaction = transactions.get(_id) ?? refuse('Not found')
    const profile = requireReadableProfile(caller, transaction.accountProfileId)
    // A former member sees the profile as it was until past.until. A transaction created after
    // that moment is shown only if everInvolved contains the reader, so that a later repayment
    // stays visible to the person who made it.
    const isLater = profile.past && transaction.createdAt > profile.past.until
    if (isLater && !transaction.everInvolved.includes(caller._id)) refuse('Not allowed')
    return toDetailedTransactionView(
      getVisibleTransaction(profile, transaction),
      caller._id,
      profile,
    )
  },

  suggestTags(
    args: {
      userId?: string | null
      language?: string | null
      transactionType?: string | null
      searchText?: string | null
      limit?: number | null
    },
    caller: Account,
  ) {
    // The userId has to be the caller's own. A request without one is refused too.
    if (args.userId !== caller._id) refuse('Not allowed')
    const names = suggestTags(caller, {
      language: toSupportedLanguage(args.language),
      isIncome: args.transactionType === 'INCOME',
      searchText: args.searchText ?? '',
    })
    // The limit cuts off the end, so the order of the suggestions decides which remain: with 8
    // names and a limit of 5, the first 5 are returned. A limit of 0 gives an empty list, and only
    // a missing one gives all names.
    return names.slice(0, args.limit ?? names.length).map((name) => ({ name }))
  },

  getFilterTransactionTags(
    args: { accountProfileId: string; pagination: Input<'PaginationInput'> },
    caller: Account,
  ) {
    const profile = requireReadableProfile(caller, args.accountProfileId)
    // The empty filter makes this a list of the tags in the whole selection for this profile,
    // whatever filter the user has set in the list.
    const tags = listTagsByUse(selectTransactions(caller, profile, {}))
    const { items, nextPage } = readPage(args.pagination, ({ skip, limit }) =>
      tags.slice(skip, skip + limit),
    )
    return { tags: items, nextPage }
  },

  // A repeated request with the same paymentId gets the transaction that the first one created.
  createTransaction: (
    { transaction, chatHistoryId }: WriteRequest,
    caller: Account,
    { paymentId }: Extensions,
  ) =>
    toTransactionFor(
      createTransaction(caller, transaction ?? {}, chatHistoryId, paymentId),
      caller,
    ),

  // The extensions are passed on whole, because their editTimes decide which fields of a late
  // request are still accepted.
  updateTransaction: (
    { _id, transaction, chatHistoryId }: WriteRequest,
    caller: Account,
    extensions: Extensions,
  ) =>
    toTransactionFor(
      updateTransaction(caller, _id, transaction ?? {}, chatHistoryId, extensions),
      caller,
    ),

  deleteTransaction({ _id }: { _id: string }, caller: Account, extensions: Extensions) {
    // Has to be read before the call, since the transaction is deleted afterwards in either case.
    const wasDeleted = transactions.get(_id)?.isDeleted
    deleteTransaction(caller, _id, extensions)
    // The deletion succeeds if this request made it or if it repeats the press that did. Another
    // press on a transaction that is already deleted returns false. An unknown _id does not get
    // this far, as deleteTransaction refuses it.
    return { _id, isSuccess: !wasDeleted || isRepeatedDeletion(_id, extensions) }
  },
}
