import type { ChatPayloads } from '@/core/types/chatPayloads'
import type { MessageType } from './messageTypes'

export type CardKind = keyof ChatPayloads

/**
 * Maps each message type to the card that renders it. Chats store only the type, so messages from older
 * versions of the app appear on the current cards. Types without a card never appear in a chat.
 */
export const CARD_KINDS = {
  MISC: 'text',
  TEXT: 'text',
  USER_PROFILE_DEACTIVATED: 'formerMember',
  ADD_MULTIPLE_TRANSACTION: 'multipleTransactions',
  EDIT_TRANSACTION_CATEGORY: 'editSummary',
  EDIT_TRANSACTION_TAGS: 'editSummary',

  // Despite its name, ADD_INCOME is also the type of deletions and most edits that the server reports.
  ADD_INCOME: 'transaction',
  ADD_EXPENSE: 'transaction',
  EDIT_TRANSACTION: 'transaction',
  DELETE_TRANSACTION: 'transaction',
  ADD_TAGS: 'transaction',
  CHANGE_CATEGORY: 'transaction',
  SEND_MONEY_SUCCESS: 'moneySent',

  HELP: 'help',
  TUTORIAL_ADD_INCOME: 'tutorial',
  TUTORIAL_ADD_EXPENSE: 'tutorial',
  TUTORIAL_SEND_MONEY: 'tutorial',
  SELECT_MEMBERS_SPLIT_BILL: 'splitBill',
  SELECT_RECIPIENT_SEND_MONEY: 'selectRecipient',

  PERIOD: 'selectPeriod',
  LIST_TRANSACTION_SELECT_PERIOD: 'selectPeriod',
  LIST_EXPENSE_SELECT_PERIOD: 'selectPeriod',
  LIST_INCOME_SELECT_PERIOD: 'selectPeriod',
  LIST_SEND_MONEY_SELECT_PERIOD: 'selectPeriod',
  REPORT_TRANSACTION_SELECT_PERIOD: 'selectPeriod',
  REPORT_EXPENSE_SELECT_PERIOD: 'selectPeriod',
  REPORT_INCOME_SELECT_PERIOD: 'selectPeriod',
  REPORT_PAID_BY_YOU_SELECT_PERIOD: 'selectPeriod',
  REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD: 'selectPeriod',
  REPORT_SEND_MONEY_SELECT_PERIOD: 'selectPeriod',
  REPORT_MONEY_RECEIVED_SELECT_PERIOD: 'selectPeriod',

  LIST_TRANSACTION: 'transactionList',
  LIST_EXPENSE: 'transactionList',
  LIST_INCOME: 'transactionList',
  LIST_SEND_MONEY: 'transactionList',

  REPORT_TRANSACTIONS: 'report',
  REPORT_TRANSACTION_SELECT_TYPE: 'selectGroupReport',
  REPORT_DEBT: 'groupReport',
  REPORT_RECEIVABLE: 'groupReport',
  REPORT_EXPENSE: 'groupReport',
  REPORT_PAID_BY_YOU: 'groupReport',
  REPORT_OTHER_PAID_FOR_YOU: 'groupReport',
  REPORT_SEND_MONEY: 'groupReport',
  REPORT_MONEY_RECEIVED: 'groupReport',

  LOW_BUDGET_WARNING: 'lowBudgetWarning',
  CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE: 'jarAmounts',
  CHANGE_INCOME_AUTO_SPLIT_FAMILY_PROFILE: 'jarIncomeSplit',
  CHANGE_LOW_BUDGET_WARNING_FAMILY_PROFILE: 'jarWarnings',

  INVITE_MEMBER: 'inviteMember',
  ADD_ACCOUNT_PROFILE_PARTNER: 'invitation',
  TEXT_MESSAGE: 'profileNotice',
  APP_VERSION_UPGRADE_NOTIFICATION: 'newAppVersion',
  NEW_FEATURE_TUTORIAL_NOTIFICATION: 'newTutorial',
} as const satisfies Partial<Record<MessageType, CardKind>>

/** The message types that can appear in a chat. */
export type CardMessageType = keyof typeof CARD_KINDS
