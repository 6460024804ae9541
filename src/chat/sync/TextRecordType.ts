import type { IntentType } from '@/chat/understand/intents'
import type { CardMessageType } from '@/core/constants/cardKinds'

/** Types of messages that only the app creates. The server uses other types for the same events. */
type AppOnlyType =
  | 'ADD_EXPENSE'
  | 'ADD_INCOME'
  | 'ADD_MULTIPLE_TRANSACTION'
  | 'ADD_TAGS'
  | 'CHANGE_CATEGORY'
  | 'CHANGE_INCOME_AUTO_SPLIT_FAMILY_PROFILE'
  | 'CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE'
  | 'CHANGE_LOW_BUDGET_WARNING_FAMILY_PROFILE'
  | 'DELETE_TRANSACTION'
  | 'SEND_MONEY_SUCCESS'
  | 'TEXT_MESSAGE'

/** Types that the server may send although this version of the app does not use them. */
type UnusedType =
  | 'ACCEPT_INVITATION_TO_GROUP_PROFILE'
  | 'ADD_DESCRIPTION'
  | 'ADD_EXPENSE_GROUP'
  | 'CHANGE_BUDGET'
  | 'CHANGE_INCOME'
  | 'CHANGE_PROFILE_AVATAR'
  | 'CHANGE_PROFILE_CURRENCY'
  | 'CHANGE_PROFILE_NAME'
  | 'CHATBOT_ACTION'
  | 'DO_BUDGETING'
  | 'EMOJI'
  | 'FAMILY_PROFILE_TEXT_MESSAGE'
  | 'GROUP_EXPENSE'
  | 'GROUP_REPORT_PERIOD'
  | 'GROUP_REPORT_TRANSACTIONS'
  | 'GROUP_REPORT_TYPE'
  | 'GROUP_SPLIT_BILL'
  | 'GROUP_TRANSACTIONS'
  | 'INPUT_MONEY'
  | 'REPORT_INCOME_SELECT_PERIOD'
  | 'SELECT_RECIPIENT'
  | 'SHOW_LIST_SEND_MONEY'
  | 'SPLIT_BILL'
  | 'TRANSACTION_FAMILY_PROFILE'
  | 'TUTORIAL_JAR_BUDGETING'

/** The types of server records that have no card. The chat shows only their text. */
export type TextRecordType =
  | 'USER_PROFILE_DEACTIVATED'
  | AppOnlyType
  | UnusedType
  /** All intents, except those whose name is also the type of a card. */
  | Exclude<IntentType, CardMessageType>
