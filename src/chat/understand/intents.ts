import type { Language } from '@/core/constants/languages'

/** The intents that a message can have. Most of them are also types of messages. */
export const INTENT_TYPE = {
  ADD_EXPENSE: 'ADD_EXPENSE',
  ADD_INCOME: 'ADD_INCOME',
  UPDATE: 'UPDATE',
  UPDATE_INCOME: 'UPDATE_INCOME',
  UPDATE_EXPENSE: 'UPDATE_EXPENSE',
  DELETE: 'DELETE',
  LIST: 'LIST',
  LIST_EXPENSE: 'LIST_EXPENSE',
  LIST_INCOME: 'LIST_INCOME',
  REPORT_TRANSACTIONS: 'REPORT_TRANSACTIONS',
  REPORT_EXPENSE: 'REPORT_EXPENSE',
  REPORT_INCOME: 'REPORT_INCOME',
  SET_LIMIT: 'SET_LIMIT',
  REPORT_BUG: 'REPORT_BUG',
  SET_REMINDER_FREQUENCY: 'SET_REMINDER_FREQUENCY',
  HELP: 'HELP',
  MISC: 'MISC',
  SHOW_LIMIT: 'SHOW_LIMIT',
  POSTBACK_SET_LANGUAGE: 'POSTBACK_SET_LANGUAGE',
  CANCEL: 'CANCEL',
  LINK_ACCOUNT: 'LINK_ACCOUNT',
  TUTORIAL_ADD_EXPENSE: 'TUTORIAL_ADD_EXPENSE',
  TUTORIAL_ADD_INCOME: 'TUTORIAL_ADD_INCOME',
  REMOVE_LIMIT: 'REMOVE_LIMIT',
  TUTORIAL_LIMIT: 'TUTORIAL_LIMIT',
  SET_SUBSCRIPTION: 'SET_SUBSCRIPTION',
  TOGGLE_UPDATE_SUBSCRIPTION: 'TOGGLE_UPDATE_SUBSCRIPTION',
  TOGGLE_TUTORIAL_SUBSCRIPTION: 'TOGGLE_TUTORIAL_SUBSCRIPTION',
  UNSUBSCRIBE: 'UNSUBSCRIBE',
  TOGGLE_TRANSACTION_TYPE: 'TOGGLE_TRANSACTION_TYPE',
  IS_EXPENSE: 'IS_EXPENSE',
  IS_INCOME: 'IS_INCOME',
  CHANGE_CATEGORY: 'CHANGE_CATEGORY',
  ADD_TAGS: 'ADD_TAGS',
  EDIT_NOTE: 'EDIT_NOTE',
  CHANGE_JAR: 'CHANGE_JAR',
  SEND_MONEY: 'SEND_MONEY',
  LIST_SEND_MONEY: 'LIST_SEND_MONEY',
  ACCEPT: 'ACCEPT',
  DECLINE: 'DECLINE',
} as const

export type IntentType = (typeof INTENT_TYPE)[keyof typeof INTENT_TYPE]

export interface Intent {
  type: IntentType
  /** The language whose rules found the intent. */
  language: Language
}

/**
 * A part of a message, such as one of its payments, with its possible intents. Only the first intent is processed.
 */
export interface MessagePart {
  message: string
  actions: Intent[]
  /** The day if only another part of the message names it, such as "yesterday". */
  day?: string
}
