import type { IntentType } from './intents'

/** What the chat handles a recognised intent as; a part of a message without one stays without. */
export function overrideMessageType(intent: IntentType | '' = '', isGroup = false) {
  switch (intent) {
    case 'REPORT_EXPENSE':
    case 'REPORT_INCOME':
      return 'REPORT_TRANSACTIONS'
    case 'UPDATE_EXPENSE':
    case 'UPDATE_INCOME':
    // What a card offers is said where there is none.
    case 'IS_EXPENSE':
    case 'IS_INCOME':
    case 'CHANGE_CATEGORY':
    case 'ADD_TAGS':
    case 'EDIT_NOTE':
      return 'UPDATE'
    case 'ADD_EXPENSE':
    case 'ADD_INCOME':
      return isGroup ? 'SELECT_MEMBERS_SPLIT_BILL' : intent
    case 'REPORT_TRANSACTIONS':
      return isGroup ? 'REPORT_TRANSACTION_SELECT_TYPE' : intent
    default:
      return intent
  }
}
