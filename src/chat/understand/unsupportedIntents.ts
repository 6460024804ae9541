import type { IntentType } from './intents'

/** Intents that the assistant recognizes although the app does not support them. */
export const UNSUPPORTED_INTENTS = [
  'ACCEPT',
  'CHANGE_JAR',
  'DECLINE',
  'LINK_ACCOUNT',
  'POSTBACK_SET_LANGUAGE',
  'REMOVE_LIMIT',
  'REPORT_BUG',
  'SET_LIMIT',
  'SET_REMINDER_FREQUENCY',
  'SET_SUBSCRIPTION',
  'SHOW_LIMIT',
  'TOGGLE_TRANSACTION_TYPE',
  'TOGGLE_TUTORIAL_SUBSCRIPTION',
  'TOGGLE_UPDATE_SUBSCRIPTION',
  'TUTORIAL_LIMIT',
  'UNSUBSCRIBE',
] as const satisfies readonly IntentType[]
