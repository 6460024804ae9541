import type { ChatPayloads } from '@/core/types/chatPayloads'
import type { Say } from './say/Say'
import * as notices from './say/sayNotices'
import * as payments from './say/sayPayments'
import { sayGroupReport, sayReport } from './say/sayReports'

/** What is heard of each kind of card; nothing where the text above it says all. */
export const spokenCards: { [Type in keyof ChatPayloads]: Say<Type> | null } = {
  MISC: null,
  TEXT: null,
  USER_PROFILE_DEACTIVATED: null,

  ADD_EXPENSE: payments.sayChange,
  ADD_INCOME: payments.sayChange,
  ADD_MULTIPLE_TRANSACTION: null,
  SEND_MONEY_SUCCESS: payments.sayChange,
  EDIT_TRANSACTION: payments.sayChange,
  EDIT_TRANSACTION_CATEGORY: null,
  EDIT_TRANSACTION_TAGS: null,
  CHANGE_CATEGORY: payments.sayChange,
  ADD_TAGS: payments.sayChange,
  DELETE_TRANSACTION: payments.sayChange,

  TUTORIAL_ADD_INCOME: notices.sayTutorial,
  TUTORIAL_ADD_EXPENSE: notices.sayTutorial,
  TUTORIAL_SEND_MONEY: notices.sayTutorial,

  SELECT_RECIPIENT_SEND_MONEY: payments.sayTransfer,
  SELECT_MEMBERS_SPLIT_BILL: payments.sayBill,

  REPORT_DEBT: sayGroupReport,
  REPORT_RECEIVABLE: sayGroupReport,
  REPORT_EXPENSE: sayGroupReport,
  REPORT_PAID_BY_YOU: sayGroupReport,
  REPORT_OTHER_PAID_FOR_YOU: sayGroupReport,
  REPORT_SEND_MONEY: sayGroupReport,
  REPORT_MONEY_RECEIVED: sayGroupReport,

  HELP: null,
  REPORT_TRANSACTION_SELECT_TYPE: null,
  PERIOD: null,
  LIST_TRANSACTION_SELECT_PERIOD: null,
  LIST_EXPENSE_SELECT_PERIOD: null,
  LIST_INCOME_SELECT_PERIOD: null,
  LIST_SEND_MONEY_SELECT_PERIOD: null,
  REPORT_TRANSACTION_SELECT_PERIOD: null,
  REPORT_EXPENSE_SELECT_PERIOD: null,
  REPORT_INCOME_SELECT_PERIOD: null,
  REPORT_PAID_BY_YOU_SELECT_PERIOD: null,
  REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD: null,
  REPORT_SEND_MONEY_SELECT_PERIOD: null,
  REPORT_MONEY_RECEIVED_SELECT_PERIOD: null,

  REPORT_TRANSACTIONS: sayReport,
  LIST_TRANSACTION: payments.sayList,
  LIST_EXPENSE: payments.sayList,
  LIST_INCOME: payments.sayList,
  LIST_SEND_MONEY: payments.sayList,

  ADD_ACCOUNT_PROFILE_PARTNER: notices.sayInvitation,
  TEXT_MESSAGE: notices.sayNotice,
  LOW_BUDGET_WARNING: notices.sayWarning,
  CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE: notices.sayJarsChange,
  CHANGE_INCOME_AUTO_SPLIT_FAMILY_PROFILE: notices.sayJarsChange,
  CHANGE_LOW_BUDGET_WARNING_FAMILY_PROFILE: notices.sayJarsChange,

  INVITE_MEMBER: notices.sayInviteMember,
  APP_VERSION_UPGRADE_NOTIFICATION: notices.sayNewVersion,
  NEW_FEATURE_TUTORIAL_NOTIFICATION: notices.sayNewFeature,
}
