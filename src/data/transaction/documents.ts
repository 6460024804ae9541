/*
 * Declares the GraphQL operations that create, update, delete, list and load transactions. The
 * selections are built in layers: small fragments for members and basic fields go into larger ones
 * for rows and editing, and the operations spread those. A field added to a shared fragment is
 * therefore requested by every operation that spreads it, directly or through another fragment. A
 * document lists the fragments that it spreads itself in its second argument, while nested ones
 * come along with the fragment that uses them.
 */
import { graphql } from '@/core/server/graphql'

const TRANSACTION_MEMBER = graphql(`
  fragment transactionMember on TransactionMember @_unmask {
    memberId
    memberAvatar
    amount
    userProfileName
  }
`)

/** All members who paid or received money in a transaction. */
export const TRANSACTION_PARTIES = graphql(
  `
    fragment transactionParties on Transaction @_unmask {
      splitFor {
        ...transactionMember
      }
      paidBy {
        ...transactionMember
      }
      sendBy {
        ...transactionMember
      }
      recipient {
        ...transactionMember
      }
    }
  `,
  [TRANSACTION_MEMBER],
)

/**
 * Holds one member before and after an edit, for the payer, sender and recipient entries of the
 * edit history. A fragment can only be spread where its type fits, and the `splitFor` entry there
 * writes out its own `before` and `after`.
 */
const MEMBER_CHANGE = graphql(
  `
    fragment memberChange on MemberChange @_unmask {
      before {
        ...transactionMember
      }
      after {
        ...transactionMember
      }
    }
  `,
  [TRANSACTION_MEMBER],
)

/** The fields that every list, card and screen shows. */
const SHOWN_TRANSACTION = graphql(`
  fragment shownTransaction on Transaction @_unmask {
    _id
    amount
    currency
    description
    date
    type
    category
  }
`)

/** The fields that the edit form needs. */
export const EDITABLE_TRANSACTION = graphql(
  `
    fragment editableTransaction on Transaction @_unmask {
      ...shownTransaction
      createdAt
      tags
    }
  `,
  [SHOWN_TRANSACTION],
)

/** The fields of a row in a list. */
const TRANSACTION_ROW = graphql(
  `
    fragment transactionRow on Transaction @_unmask {
      ...shownTransaction
      isDeleted
      isNoLongerInvolvedUser
      ...transactionParties
      transactionEdit {
        userId
        userProfileName
        isUserDeactivated
        type
        createdAt
      }
    }
  `,
  [SHOWN_TRANSACTION, TRANSACTION_PARTIES],
)

/** The values that the edit history can show: the amount, the currency, the note and the date. */
const EDITED_VALUES = graphql(`
  fragment editedValues on EditValues @_unmask {
    amount
    currency
    description
    date
  }
`)

/**
 * The answer includes the members, `isGroup` and `isDeleted` in addition to the editable fields,
 * so a caller can use the new transaction without loading it again for these.
 */
export const CREATE_TRANSACTION = graphql(
  `
    mutation createTransaction(
      $transaction: TransactionInput!
      $isFromChat: Boolean
      $chatHistoryId: String
    ) {
      createTransaction(
        transaction: $transaction
        isFromChat: $isFromChat
        chatHistoryId: $chatHistoryId
      ) {
        ...editableTransaction
        isGroup
        isDeleted
        ...transactionParties
      }
    }
  `,
  [EDITABLE_TRANSACTION, TRANSACTION_PARTIES],
)

/**
 * The answer holds only the editable fields. After a change to `splitFor` or `recipient`, the new
 * members have to come from elsewhere, such as another load of the detail. `changeTransaction`
 * puts `isGroup` and `accountProfileId` inside `$transaction`, because the mutation has no
 * arguments for them.
 */
export const UPDATE_TRANSACTION = graphql(
  `
    mutation updateTransaction(
      $id: String
      $transaction: TransactionInput
      $isFromChat: Boolean
      $chatHistoryId: String
    ) {
      updateTransaction(
        _id: $id
        transaction: $transaction
        isFromChat: $isFromChat
        chatHistoryId: $chatHistoryId
      ) {
        ...editableTransaction
      }
    }
  `,
  [EDITABLE_TRANSACTION],
)

/**
 * Unlike the other two mutations, this one returns no amounts, dates or members, so its answer
 * cannot replace a transaction that is held elsewhere. `$id` is required here, whereas the update
 * declares it as nullable.
 */
export const DELETE_TRANSACTION = graphql(`
  mutation deleteTransaction($id: String!, $isFromChat: Boolean) {
    deleteTransaction(_id: $id, isFromChat: $isFromChat) {
      _id
      isSuccess
    }
  }
`)

/**
 * Totals come at two levels: for the whole answer and for each group of transactions. The caller
 * must pass `$pagination`, and `nextPage` in the answer says where to continue.
 * `GET_RECENT_TRANSACTIONS` uses the same operation name with a smaller selection, so the name
 * alone does not tell the two apart, for example in a log.
 */
export const GET_TRANSACTIONS = graphql(
  `
    query filterTransactions(
      $filterSortParams: TransactionFilterSortInput!
      $pagination: PaginationInput!
      $isGroup: Boolean
    ) {
      filterTransactions(
        filterSortParams: $filterSortParams
        pagination: $pagination
        isGroup: $isGroup
      ) {
        nextPage
        totalIncome
        totalExpense
        totalDebt
        totalReceivable
        totalPaidBy
        totalPaidFor
        totalSend
        totalReceived
        defaultCurrency
        transactionGroups {
          totalIncome
          totalExpense
          transactions {
            ...transactionRow
          }
          groupId {
            date
            week
            month
            year
          }
        }
      }
    }
  `,
  [TRANSACTION_ROW],
)

/** Loads the latest transactions without their totals, which the home screen does not show. */
export const GET_RECENT_TRANSACTIONS = graphql(
  `
    query filterTransactions(
      $filterSortParams: TransactionFilterSortInput!
      $pagination: PaginationInput!
      $isGroup: Boolean
    ) {
      filterTransactions(
        filterSortParams: $filterSortParams
        pagination: $pagination
        isGroup: $isGroup
      ) {
        transactionGroups {
          transactions {
            ...transactionRow
          }
        }
      }
    }
  `,
  [TRANSACTION_ROW],
)

/**
 * The answer arrives under `transactionDetail`, the name of the field, not of the operation. Most
 * history entries pair `before` with `after`, but tags come as `before`, `removed` and `added`, so
 * the resulting list has to be worked out: "food" and "trip" with "trip" removed and "work" added
 * gives "food" and "work". `transactionMember` is listed below although `transactionParties`
 * already contains it, because the `splitFor` history spreads it directly.
 */
export const GET_TRANSACTION_DETAIL = graphql(
  `
    query getTransactionDetail($id: String, $isGroup: Boolean) {
      transactionDetail(_id: $id, isGroup: $isGroup) {
        ...editableTransaction
        isDeleted
        isNoLongerInvolvedUser
        ...transactionParties
        budgets {
          type
          amount
        }
        editHistory {
          transactionId
          userId
          userProfileName
          type
          createdAt
          editDetail {
            splitFor {
              before {
                ...transactionMember
              }
              after {
                ...transactionMember
              }
            }
            paidBy {
              ...memberChange
            }
            sendBy {
              ...memberChange
            }
            recipient {
              ...memberChange
            }
            info {
              before {
                ...editedValues
              }
              after {
                ...editedValues
              }
            }
            category {
              before
              after
            }
            jarBudgeting {
              type
              before {
                amount
                currency
              }
              after {
                amount
                currency
              }
            }
            tags {
              before
              removed
              added
            }
            transactionType {
              before
              after
            }
          }
        }
      }
    }
  `,
  [EDITABLE_TRANSACTION, TRANSACTION_MEMBER, TRANSACTION_PARTIES, MEMBER_CHANGE, EDITED_VALUES],
)
