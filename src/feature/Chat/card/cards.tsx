import type { ComponentType } from 'react'
import type { ChatMessage, MessageOf } from '@/core/types/chat'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import type { CardThread } from './CardProps'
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
import type { Listener, Said } from './say/Say'
import * as notices from './say/sayNotices'
import * as payments from './say/sayPayments'
import { sayGroupReport, sayReport } from './say/sayReports'
import { TransactionCRUDMemo } from './TransactionCRUDMemo/TransactionCRUDMemo'
import { TutorialAddMemo } from './TutorialAddMemo/TutorialAddMemo'

/** How a kind of message is drawn. */
interface CardLook<Message extends ChatMessage> {
  /** Below the text of the assistant's message; nothing where that says all. */
  Card: ComponentType<{ message: Message; thread: CardThread }> | null
  /** What is heard of the card by somebody who does not see it. */
  say: ((message: Message, listener: Listener) => Said) | null
  /** Takes the whole width of the chat, whatever it says. */
  isWide: boolean
  /** Shows what has become of a payment, and can change it. */
  tellsOfPayment: boolean
}

const narrow = { isWide: false, tellsOfPayment: false }
const wide = { isWide: true, tellsOfPayment: false }

const text = { Card: null, say: null, ...narrow }
const payment = {
  Card: TransactionCRUDMemo,
  say: payments.sayChange,
  isWide: false,
  tellsOfPayment: true,
}
const tutorial = { Card: TutorialAddMemo, say: notices.sayTutorial, ...narrow }
const period = { Card: PeriodMemo, say: null, ...narrow }
const list = { Card: TransactionHistoryMemo, say: payments.sayList, ...wide }
const groupReport = { Card: GroupReportMemo, say: sayGroupReport, ...wide }

/** A new kind of message says here how it is drawn. */
const cards: { [Type in keyof ChatPayloads]: CardLook<MessageOf<Type>> } = {
  MISC: text,
  TEXT: text,
  USER_PROFILE_DEACTIVATED: text,

  ADD_EXPENSE: payment,
  ADD_INCOME: payment,
  ADD_MULTIPLE_TRANSACTION: text,
  SEND_MONEY_SUCCESS: payment,
  EDIT_TRANSACTION: payment,
  EDIT_TRANSACTION_CATEGORY: text,
  EDIT_TRANSACTION_TAGS: text,
  CHANGE_CATEGORY: payment,
  ADD_TAGS: payment,
  DELETE_TRANSACTION: payment,

  TUTORIAL_ADD_INCOME: tutorial,
  TUTORIAL_ADD_EXPENSE: tutorial,
  TUTORIAL_SEND_MONEY: tutorial,

  SELECT_RECIPIENT_SEND_MONEY: {
    Card: SelectRecipientMemo,
    say: payments.sayTransfer,
    ...narrow,
  },
  SELECT_MEMBERS_SPLIT_BILL: { Card: SplitBillMemo, say: payments.sayBill, ...narrow },

  REPORT_DEBT: groupReport,
  REPORT_RECEIVABLE: groupReport,
  REPORT_EXPENSE: groupReport,
  REPORT_PAID_BY_YOU: groupReport,
  REPORT_OTHER_PAID_FOR_YOU: groupReport,
  REPORT_SEND_MONEY: groupReport,
  REPORT_MONEY_RECEIVED: groupReport,

  HELP: { Card: HelpMemo, say: null, ...narrow },
  REPORT_TRANSACTION_SELECT_TYPE: { Card: GroupReportTypeMemo, say: null, ...narrow },
  PERIOD: period,
  LIST_TRANSACTION_SELECT_PERIOD: period,
  LIST_EXPENSE_SELECT_PERIOD: period,
  LIST_INCOME_SELECT_PERIOD: period,
  LIST_SEND_MONEY_SELECT_PERIOD: period,
  REPORT_TRANSACTION_SELECT_PERIOD: period,
  REPORT_EXPENSE_SELECT_PERIOD: period,
  REPORT_INCOME_SELECT_PERIOD: period,
  REPORT_PAID_BY_YOU_SELECT_PERIOD: period,
  REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD: period,
  REPORT_SEND_MONEY_SELECT_PERIOD: period,
  REPORT_MONEY_RECEIVED_SELECT_PERIOD: period,

  REPORT_TRANSACTIONS: { Card: ReportMemo, say: sayReport, ...wide },
  LIST_TRANSACTION: list,
  LIST_EXPENSE: list,
  LIST_INCOME: list,
  LIST_SEND_MONEY: list,

  ADD_ACCOUNT_PROFILE_PARTNER: {
    Card: AddAccountProfilePartnerMemo,
    say: notices.sayInvitation,
    ...narrow,
  },
  TEXT_MESSAGE: { Card: NotificationsMemo, say: notices.sayNotice, ...narrow },
  LOW_BUDGET_WARNING: { Card: LowBudgetWarningMemo, say: notices.sayWarning, ...wide },
  CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE: {
    Card: ChangeJBMFamilyProfileMemo,
    say: notices.sayJarsChange,
    ...wide,
  },
  CHANGE_INCOME_AUTO_SPLIT_FAMILY_PROFILE: {
    Card: ChangeIASFamilyProfileMemo,
    say: notices.sayJarsChange,
    ...wide,
  },
  CHANGE_LOW_BUDGET_WARNING_FAMILY_PROFILE: {
    Card: ChangeLBWFamilyProfileMemo,
    say: notices.sayJarsChange,
    ...wide,
  },

  INVITE_MEMBER: { Card: InviteMemberMemo, say: notices.sayInviteMember, ...narrow },
  APP_VERSION_UPGRADE_NOTIFICATION: {
    Card: NewAppVersionMemo,
    say: notices.sayNewVersion,
    ...narrow,
  },
  NEW_FEATURE_TUTORIAL_NOTIFICATION: {
    Card: NewFeatureMemo,
    say: notices.sayNewFeature,
    ...narrow,
  },
}

/** Each kind gets the messages of its own. What another version has kept may be of none. */
export const lookOf = ({ type }: ChatMessage) =>
  type && (cards[type] as CardLook<ChatMessage> | undefined)
