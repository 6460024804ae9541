/*
 * Maps a chat message to the component that draws its card, the function that words it for screen
 * readers, and two layout flags. The lookup takes two steps: CARD_KINDS turns the message type
 * into a kind, and the table below turns that kind into a definition. Message types with the same
 * kind therefore share one definition. The table is built once when the module loads, so repeated
 * lookups for a kind return the same object and component. The lookup can come back undefined, and
 * callers have to handle that before they read a flag.
 */
import type { ComponentType } from 'react'
import { CARD_KINDS, type CardKind } from '@/core/constants/cardKinds'
import type { CardMessage, ChatMessage } from '@/core/types/chat'
import * as notices from '@/feature/Chat/card/spokenTexts/describeNotices'
import * as payments from '@/feature/Chat/card/spokenTexts/describePayments'
import {
  describeGroupReport,
  describeReport,
} from '@/feature/Chat/card/spokenTexts/describeReports'
import type { SpokenTextContext, SpokenTexts } from '@/feature/Chat/card/spokenTexts/SpokenTexts'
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
import { TransactionCRUDMemo } from './TransactionCRUDMemo/TransactionCRUDMemo'
import { TutorialAddMemo } from './TutorialAddMemo/TutorialAddMemo'

/** How a kind of card is rendered. */
interface CardDefinition<Message extends ChatMessage> {
  /**
   * The component that renders the card below the message's text. Null if the message has only
   * text.
   */
  Card: ComponentType<{ message: Message; thread: CardThread }> | null
  /** Returns what screen readers announce for the card, after the message's text. */
  getSpokenTexts: ((message: Message, context: SpokenTextContext) => SpokenTexts) | null
  /** Whether the card always fills the width of the chat. */
  isWide: boolean
  /** Whether the card shows a transaction that the user can edit there. */
  isPaymentCard: boolean
}

/**
 * Flags for cards that neither fill the chat's width nor hold an editable transaction. The presets
 * are spread last into the entries below, so a flag written before the spread in the same entry
 * would be overwritten.
 */
const narrowCard = { isWide: false, isPaymentCard: false }
/**
 * Used for the transaction list, both reports, the low budget warning and the three jar cards.
 */
const wideCard = { isWide: true, isPaymentCard: false }

/**
 * For messages that consist of their text alone: there is no component to render and nothing to
 * announce after the text. Four kinds refer to this one object, so changing it changes them
 * together.
 */
const textOnly = { Card: null, getSpokenTexts: null, ...narrowCard }
/**
 * Shared by new or changed transactions and by sent money, which one component and one describing
 * function handle. The flags are written out because both presets set isPaymentCard to false, and
 * this is the one definition that sets it to true.
 */
const transactionCard = {
  Card: TransactionCRUDMemo,
  getSpokenTexts: payments.describeTransactionChange,
  isWide: false,
  isPaymentCard: true,
}

/**
 * The mapped type requires an entry for every CardKind, so a kind that is added without a
 * definition fails type checking. It also ties each entry to the messages of its own kind, so that
 * a component made for another payload is rejected here. The lookup below loses that link, because
 * the compiler cannot match a message to its entry, and so it needs a cast. Where getSpokenTexts
 * is null beside a real component, as for help and the two choice cards, only the message's text
 * is announced.
 */
const cardDefinitions: { [Kind in CardKind]: CardDefinition<CardMessage<Kind>> } = {
  text: textOnly,
  formerMember: textOnly,
  multipleTransactions: textOnly,
  editSummary: textOnly,

  transaction: transactionCard,
  moneySent: transactionCard,

  help: { Card: HelpMemo, getSpokenTexts: null, ...narrowCard },
  tutorial: { Card: TutorialAddMemo, getSpokenTexts: notices.describeTutorial, ...narrowCard },
  splitBill: { Card: SplitBillMemo, getSpokenTexts: payments.describePaymentAmount, ...narrowCard },
  selectRecipient: {
    Card: SelectRecipientMemo,
    getSpokenTexts: payments.describeSelectRecipient,
    ...narrowCard,
  },
  selectPeriod: { Card: PeriodMemo, getSpokenTexts: null, ...narrowCard },

  transactionList: {
    Card: TransactionHistoryMemo,
    getSpokenTexts: payments.describeTransactionList,
    ...wideCard,
  },
  report: { Card: ReportMemo, getSpokenTexts: describeReport, ...wideCard },
  selectGroupReport: { Card: GroupReportTypeMemo, getSpokenTexts: null, ...narrowCard },
  groupReport: { Card: GroupReportMemo, getSpokenTexts: describeGroupReport, ...wideCard },

  lowBudgetWarning: {
    Card: LowBudgetWarningMemo,
    getSpokenTexts: notices.describeLowBudgetWarning,
    ...wideCard,
  },
  jarAmounts: {
    Card: ChangeJBMFamilyProfileMemo,
    getSpokenTexts: notices.describeJarSettingChange,
    ...wideCard,
  },
  jarIncomeSplit: {
    Card: ChangeIASFamilyProfileMemo,
    getSpokenTexts: notices.describeJarSettingChange,
    ...wideCard,
  },
  jarWarnings: {
    Card: ChangeLBWFamilyProfileMemo,
    getSpokenTexts: notices.describeJarSettingChange,
    ...wideCard,
  },

  inviteMember: {
    Card: InviteMemberMemo,
    getSpokenTexts: notices.describeInviteMember,
    ...narrowCard,
  },
  invitation: {
    Card: AddAccountProfilePartnerMemo,
    getSpokenTexts: notices.describeInvitation,
    ...narrowCard,
  },
  profileNotice: {
    Card: NotificationsMemo,
    getSpokenTexts: notices.describeProfileNotice,
    ...narrowCard,
  },
  newAppVersion: {
    Card: NewAppVersionMemo,
    getSpokenTexts: notices.describeNewVersion,
    ...narrowCard,
  },
  newTutorial: { Card: NewFeatureMemo, getSpokenTexts: notices.describeNewTutorial, ...narrowCard },
}

/**
 * Returns how to render the card of a message. Returns undefined for users' messages, and for types
 * that this version of the app does not support.
 */
export const getCardDefinition = ({ type }: ChatMessage) =>
  type && (cardDefinitions[CARD_KINDS[type]] as CardDefinition<ChatMessage> | undefined)
