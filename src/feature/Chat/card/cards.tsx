import type { ComponentType } from 'react'
import { CARD_KINDS, type CardKind } from '@/core/constants/cardKinds'
import type { CardMessage, ChatMessage } from '@/core/types/chat'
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

const cards: { [Kind in CardKind]: CardLook<CardMessage<Kind>> } = {
  text,
  formerMember: text,
  multipleTransactions: text,
  editSummary: text,

  transaction: payment,
  moneySent: payment,

  help: { Card: HelpMemo, say: null, ...narrow },
  tutorial: { Card: TutorialAddMemo, say: notices.sayTutorial, ...narrow },
  splitBill: { Card: SplitBillMemo, say: payments.sayBill, ...narrow },
  selectRecipient: { Card: SelectRecipientMemo, say: payments.sayTransfer, ...narrow },
  selectPeriod: { Card: PeriodMemo, say: null, ...narrow },

  transactionList: { Card: TransactionHistoryMemo, say: payments.sayList, ...wide },
  report: { Card: ReportMemo, say: sayReport, ...wide },
  selectGroupReport: { Card: GroupReportTypeMemo, say: null, ...narrow },
  groupReport: { Card: GroupReportMemo, say: sayGroupReport, ...wide },

  lowBudgetWarning: { Card: LowBudgetWarningMemo, say: notices.sayWarning, ...wide },
  jarAmounts: { Card: ChangeJBMFamilyProfileMemo, say: notices.sayJarsChange, ...wide },
  jarIncomeSplit: { Card: ChangeIASFamilyProfileMemo, say: notices.sayJarsChange, ...wide },
  jarWarnings: { Card: ChangeLBWFamilyProfileMemo, say: notices.sayJarsChange, ...wide },

  inviteMember: { Card: InviteMemberMemo, say: notices.sayInviteMember, ...narrow },
  invitation: { Card: AddAccountProfilePartnerMemo, say: notices.sayInvitation, ...narrow },
  profileNotice: { Card: NotificationsMemo, say: notices.sayNotice, ...narrow },
  newAppVersion: { Card: NewAppVersionMemo, say: notices.sayNewVersion, ...narrow },
  newTutorial: { Card: NewFeatureMemo, say: notices.sayNewFeature, ...narrow },
}

/** Returns how a message is rendered. Undefined for users' messages, and for stored types that this version lacks. */
export const lookOf = ({ type }: ChatMessage) =>
  type && (cards[CARD_KINDS[type]] as CardLook<ChatMessage> | undefined)
