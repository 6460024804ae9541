import type { IntentType } from './intents'

/** Returns the type of the reply to an intent, or an empty string if there is no intent. */
export function overrideMessageType(intent: IntentType | '' = '', isGroup = false) {
  switch (intent) {
    case 'REPORT_EXPENSE':
    case 'REPORT_INCOME':
      return 'REPORT_TRANSACTIONS'
    case 'UPDATE_EXPENSE':
    case 'UPDATE_INCOME':
    // On a card, the user can make these changes directly. In a message, the user first has to select the
    // transaction.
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
