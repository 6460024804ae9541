/*
 * Maps each kind of card to the component that draws it, the function that words it for screen
 * readers and two flags about layout and content. `lookOf` is the way in: it takes a message's
 * type, finds the kind in `CARD_KINDS` and returns the definition stored for that kind. The table
 * is built once when the module loads and holds no state, so a caller gets the same object for
 * each message of a kind.
 */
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

/** How a kind of card is rendered. */
interface CardDefinition<Message extends ChatMessage> {
  /** The component below the message's text. Null if there is only a text. */
  Card: ComponentType<{ message: Message; thread: CardThread }> | null
  /** Returns what screen readers announce for the card, after the message's text. */
  say: ((message: Message, listener: Listener) => Said) | null
  /** Whether the card always fills the width of the chat. */
  isWide: boolean
  /** Whether the card shows a transaction that the user can edit there. */
  tellsOfPayment: boolean
}

/**
 * The two presets differ only in width. They are spread last in the entries below, so a flag
 * written before the spread in the same entry would be overwritten.
 */
const narrowCard = { isWide: false, tellsOfPayment: false }
const wideCard = { isWide: true, tellsOfPayment: false }

/**
 * With both `Card` and `say` null, nothing is drawn below the message's text and nothing is
 * announced after it.
 */
const textOnly = { Card: null, say: null, ...narrowCard }
/**
 * The only definition with `tellsOfPayment` set, which is why it spells out its flags instead of
 * spreading a preset. Two kinds share this object, so a change here affects both "transaction" and
 * "moneySent".
 */
const transactionCard = {
  Card: TransactionCRUDMemo,
  say: payments.sayChange,
  isWide: false,
  tellsOfPayment: true,
}

/**
 * The mapped type demands an entry for every `CardKind` and checks that its component and `say`
 * accept messages of exactly that kind. A kind added to the union therefore fails to compile until
 * it is listed here. `lookOf` has to cast the result, because a type known only at run time loses
 * this link between kind and message. As an example, a type that `CARD_KINDS` maps to "report"
 * yields `ReportMemo`, `sayReport` and a wide card, while one mapped to "help" yields a narrow
 * card with no announcement of its own.
 */
const cardDefinitions: { [Kind in CardKind]: CardDefinition<CardMessage<Kind>> } = {
  text: textOnly,
  formerMember: textOnly,
  multipleTransactions: textOnly,
  editSummary: textOnly,

  transaction: transactionCard,
  moneySent: transactionCard,

  help: { Card: HelpMemo, say: null, ...narrowCard },
  tutorial: { Card: TutorialAddMemo, say: notices.sayTutorial, ...narrowCard },
  splitBill: { Card: SplitBillMemo, say: payments.sayBill, ...narrowCard },
  selectRecipient: { Card: SelectRecipientMemo, say: payments.sayTransfer, ...narrowCard },
  selectPeriod: { Card: PeriodMemo, say: null, ...narrowCard },

  transactionList: { Card: TransactionHistoryMemo, say: payments.sayList, ...wideCard },
  report: { Card: ReportMemo, say: sayReport, ...wideCard },
  selectGroupReport: { Card: GroupReportTypeMemo, say: null, ...narrowCard },
  groupReport: { Card: GroupReportMemo, say: sayGroupReport, ...wideCard },

  lowBudgetWarning: { Card: LowBudgetWarningMemo, say: notices.sayWarning, ...wideCard },
  jarAmounts: { Card: ChangeJBMFamilyProfileMemo, say: notices.sayJarsChange, ...wideCard },
  jarIncomeSplit: { Card: ChangeIASFamilyProfileMemo, say: notices.sayJarsChange, ...wideCard },
  jarWarnings: { Card: ChangeLBWFamilyProfileMemo, say: notices.sayJarsChange, ...wideCard },

  inviteMember: { Card: InviteMemberMemo, say: notices.sayInviteMember, ...narrowCard },
  invitation: { Card: AddAccountProfilePartnerMemo, say: notices.sayInvitation, ...narrowCard },
  profileNotice: { Card: NotificationsMemo, say: notices.sayNotice, ...narrowCard },
  newAppVersion: { Card: NewAppVersionMemo, say: notices.sayNewVersion, ...narrowCard },
  newTutorial: { Card: NewFeatureMemo, say: notices.sayNewFeature, ...narrowCard },
}

/** Returns how a message is rendered. Undefined for users' messages, and for stored types that this version lacks. */
export const lookOf = ({ type }: ChatMessage) =>
  type && (cardDefinitions[CARD_KINDS[type]] as CardDefinition<ChatMessage> | undefined)
