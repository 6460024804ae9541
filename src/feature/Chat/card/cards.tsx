import type { ComponentType } from 'react'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import type { CardProps } from './CardProps'
import { GroupReportTypeMemo } from './Choice/GroupReportTypeMemo'
import { HelpMemo } from './Choice/HelpMemo'
import { PeriodMemo } from './Choice/PeriodMemo'
import { GroupReportMemo } from './GroupReport/GroupReportMemo'
import { AddAccountProfilePartnerMemo } from './Invitation/AddAccountProfilePartnerMemo'
import { ChangeIASFamilyProfileMemo } from './Jar/ChangeIASFamilyProfileMemo'
import { ChangeJBMFamilyProfileMemo } from './Jar/ChangeJBMFamilyProfileMemo'
import { ChangeLBWFamilyProfileMemo } from './Jar/ChangeLBWFamilyProfileMemo'
import { LowBudgetWarningMemo } from './Jar/LowBudgetWarningMemo'
import { TransactionHistoryMemo } from './List/TransactionHistoryMemo'
import { InviteMemberMemo } from './Notice/InviteMemberMemo'
import { NewAppVersionMemo } from './Notice/NewAppVersionMemo'
import { NewFeatureMemo } from './Notice/NewFeatureMemo'
import { NotificationsMemo } from './Notice/NotificationsMemo'
import { ReportMemo } from './Report/ReportMemo'
import { SelectRecipientMemo } from './SendMoney/SelectRecipientMemo'
import { SplitBillMemo } from './SplitBill/SplitBillMemo'
import { TransactionCRUDMemo } from './TransactionCRUDMemo/TransactionCRUDMemo'
import { TutorialAddMemo } from './TutorialAddMemo/TutorialAddMemo'

type Cards = { [Type in keyof ChatPayloads]: ComponentType<CardProps<Type>> | null }

/** The card that the chat draws below the text of an assistant's message, by the kind of message. */
export const cards: Cards = {
  MISC: null,
  TEXT: null,
  USER_PROFILE_DEACTIVATED: null,

  ADD_EXPENSE: TransactionCRUDMemo,
  ADD_INCOME: TransactionCRUDMemo,
  ADD_MULTIPLE_TRANSACTION: null,
  SEND_MONEY_SUCCESS: TransactionCRUDMemo,
  EDIT_TRANSACTION: TransactionCRUDMemo,
  EDIT_TRANSACTION_CATEGORY: null,
  EDIT_TRANSACTION_TAGS: null,
  CHANGE_CATEGORY: TransactionCRUDMemo,
  ADD_TAGS: TransactionCRUDMemo,
  DELETE_TRANSACTION: TransactionCRUDMemo,

  TUTORIAL_ADD_INCOME: TutorialAddMemo,
  TUTORIAL_ADD_EXPENSE: TutorialAddMemo,
  TUTORIAL_SEND_MONEY: TutorialAddMemo,

  SELECT_RECIPIENT_SEND_MONEY: SelectRecipientMemo,
  SELECT_MEMBERS_SPLIT_BILL: SplitBillMemo,

  REPORT_DEBT: GroupReportMemo,
  REPORT_RECEIVABLE: GroupReportMemo,
  REPORT_EXPENSE: GroupReportMemo,
  REPORT_PAID_BY_YOU: GroupReportMemo,
  REPORT_OTHER_PAID_FOR_YOU: GroupReportMemo,
  REPORT_SEND_MONEY: GroupReportMemo,
  REPORT_MONEY_RECEIVED: GroupReportMemo,

  HELP: HelpMemo,
  REPORT_TRANSACTION_SELECT_TYPE: GroupReportTypeMemo,
  PERIOD: PeriodMemo,
  LIST_TRANSACTION_SELECT_PERIOD: PeriodMemo,
  LIST_EXPENSE_SELECT_PERIOD: PeriodMemo,
  LIST_INCOME_SELECT_PERIOD: PeriodMemo,
  LIST_SEND_MONEY_SELECT_PERIOD: PeriodMemo,
  REPORT_TRANSACTION_SELECT_PERIOD: PeriodMemo,
  REPORT_EXPENSE_SELECT_PERIOD: PeriodMemo,
  REPORT_INCOME_SELECT_PERIOD: PeriodMemo,
  REPORT_PAID_BY_YOU_SELECT_PERIOD: PeriodMemo,
  REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD: PeriodMemo,
  REPORT_SEND_MONEY_SELECT_PERIOD: PeriodMemo,
  REPORT_MONEY_RECEIVED_SELECT_PERIOD: PeriodMemo,

  REPORT_TRANSACTIONS: ReportMemo,
  LIST_TRANSACTION: TransactionHistoryMemo,
  LIST_EXPENSE: TransactionHistoryMemo,
  LIST_INCOME: TransactionHistoryMemo,
  LIST_SEND_MONEY: TransactionHistoryMemo,

  ADD_ACCOUNT_PROFILE_PARTNER: AddAccountProfilePartnerMemo,
  TEXT_MESSAGE: NotificationsMemo,
  LOW_BUDGET_WARNING: LowBudgetWarningMemo,
  CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE: ChangeJBMFamilyProfileMemo,
  CHANGE_INCOME_AUTO_SPLIT_FAMILY_PROFILE: ChangeIASFamilyProfileMemo,
  CHANGE_LOW_BUDGET_WARNING_FAMILY_PROFILE: ChangeLBWFamilyProfileMemo,

  INVITE_MEMBER: InviteMemberMemo,
  APP_VERSION_UPGRADE_NOTIFICATION: NewAppVersionMemo,
  NEW_FEATURE_TUTORIAL_NOTIFICATION: NewFeatureMemo,
}
