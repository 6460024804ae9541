/*
 * Decides which card shows a server record and with which text and payload. The switch goes by the
 * record's message type, lets the builders in cardPayloads fill the payload, and joins the parts
 * with createCard. Several record types share one card, so the card's type can differ from the
 * message type, which many payloads carry along. Texts are mostly translation keys; the record's
 * own words are used for plain text and for unknown types.
 */
import { TUTORIALS } from '@/chat/reply/tutorials'
import type { CardMessageType } from '@/core/constants/cardKinds'
import type { PayloadOf } from '@/core/types/chat'
import * as data from './cardPayloads'
import { formatDeactivateProfileMessage } from './formatDeactivateProfileMessage'
import { getMessageByType } from './getMessageByType'
import type { TextRecordType } from './TextRecordType'

/** The part of a message that depends on its card. The text is empty if the card shows everything. */
export type CardContent = {
  /**
   * Indexing the mapped type with its own keys gives a union with one member per card type, so
   * checking the type also narrows the payload.
   */
  [Type in CardMessageType]: { type: Type; text: string; payload?: PayloadOf<Type> }
}[CardMessageType]

/**
 * The cast is needed because TypeScript cannot match a generic type to one member of the union.
 * The parameters still tie the payload to the type, but a forgotten payload is not reported, since
 * it is optional.
 */
const createCard = <Type extends CardMessageType>(
  type: Type,
  payload?: PayloadOf<Type>,
  text = '',
) => ({ type, text, payload }) as CardContent

/** Most messages about transactions have this type, even if they are about expenses, edits or deletions. */
const TRANSACTION_TYPE = 'ADD_INCOME'

/**
 * Returns the headline for an edited transaction. If the edit changed both the currency and the type, the headline
 * mentions the currency.
 */
function getEditHeadline({ content, senderInfo }: data.ParsedRecord) {
  // Either transaction can be missing. If both are, the currencies and the types count as equal,
  // and the general headline is used.
  const { editedTransaction: after, previousTransaction: before } = content
  // This check must come first. If an edit changes the currency to USD and the type to INCOME, the
  // function returns here and the type is not mentioned.
  if (after?.currency !== before?.currency) {
    return getMessageByType('EDIT_TRANSACTION_CURRENCY', senderInfo)
  }
  // An empty string stands for an unchanged type. A change from EXPENSE to INCOME gives "INCOME",
  // and a missing new type is turned into an empty string below.
  const newType = after?.type === before?.type ? '' : after?.type
  return getMessageByType('EDIT_TRANSACTION', senderInfo, newType ?? '')
}

/** Converts a server record to a card. Records of an unknown type become plain text. */
export function convertRecordToCard(parsed: data.ParsedRecord): CardContent {
  const { content, messageType, senderInfo, text, profileType, formatDate } = parsed
  // For cards that need nothing from the record except its type.
  const plain = { messageType }

  switch (messageType) {
    // These types show the words of the record itself.
    case 'TEXT':
    case 'PERIOD':
    case 'MISC':
      return createCard(messageType, plain, text)
    // The record's own text is ignored here in favour of a fixed key.
    case 'HELP':
      return createCard(messageType, plain, 'messagesReply.helpTutorial')
    case 'INVITE_MEMBER':
      return createCard(messageType)
    // Becomes a MISC message without a payload, so the original type is not passed on.
    case 'INPUT_INVALID_IN_TUTORIAL':
      return createCard('MISC', undefined, 'messagesReply.invalidAmount')

    case 'REPORT_TRANSACTION_SELECT_TYPE':
      return createCard(messageType, plain, 'chat.groupReportShow')
    case 'LIST_TRANSACTION_SELECT_PERIOD': {
      // An intent of UPDATE or DELETE selects the question about an edit and is handed to the
      // card. Older records have no stored intent and are recognized by their text, which gives
      // UPDATE.
      const intent = data.getRecordEditIntent(parsed)
      return createCard(
        messageType,
        { messageType, intent },
        intent ? 'chat.periodEdit' : 'chat.periodShow',
      )
    }
    case 'LIST_EXPENSE_SELECT_PERIOD':
    case 'LIST_INCOME_SELECT_PERIOD':
    case 'LIST_SEND_MONEY_SELECT_PERIOD':
    case 'REPORT_TRANSACTION_SELECT_PERIOD':
      return createCard(messageType, plain, 'chat.periodShow')
    // Unlike the group above, these cards also receive the record's details as reportPeriod.
    case 'REPORT_EXPENSE_SELECT_PERIOD':
    case 'REPORT_PAID_BY_YOU_SELECT_PERIOD':
    case 'REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD':
    case 'REPORT_SEND_MONEY_SELECT_PERIOD':
    case 'REPORT_MONEY_RECEIVED_SELECT_PERIOD':
      return createCard(messageType, data.createPeriodPayload(parsed), 'chat.periodShow')

    case 'TUTORIAL_ADD_INCOME':
      // Groups get a warning instead of the tutorial. A missing profile type leads to the
      // tutorial.
      return profileType === 'GROUP'
        ? createCard('MISC', plain, 'messagesReply.addIncomeWarning')
        : createCard(messageType, TUTORIALS[messageType])
    case 'TUTORIAL_ADD_EXPENSE':
    case 'TUTORIAL_SEND_MONEY':
      return createCard(messageType, TUTORIALS[messageType])

    case 'LIST_TRANSACTION':
      return createCard(
        messageType,
        data.createListPayload(parsed, 'BOTH', 'chat.transactionHistory'),
      )
    case 'LIST_EXPENSE':
      return createCard(
        messageType,
        data.createListPayload(parsed, 'EXPENSE', 'chat.expenseHistory'),
      )
    case 'LIST_INCOME':
      return createCard(messageType, data.createListPayload(parsed, 'INCOME', 'chat.incomeHistory'))
    case 'LIST_SEND_MONEY':
      return createCard(
        messageType,
        data.createListPayload(parsed, 'SEND_MONEY', 'chat.sentMoneyHistory'),
      )

    // The payload has the same shape for all of these, so the message type inside it is what tells
    // the reports apart.
    case 'REPORT_TRANSACTIONS':
    case 'REPORT_RECEIVABLE':
    case 'REPORT_DEBT':
    case 'REPORT_EXPENSE':
    case 'REPORT_PAID_BY_YOU':
    case 'REPORT_OTHER_PAID_FOR_YOU':
    case 'REPORT_SEND_MONEY':
    case 'REPORT_MONEY_RECEIVED':
      return createCard(messageType, data.createReportPayload(parsed))

    // The announcement goes into the text and chatLabel stays empty. For edits and deletions it is
    // the other way round: the headline is the chatLabel and the text is empty.
    case 'ADD_TRANSACTION':
      return createCard(
        TRANSACTION_TYPE,
        data.createAdditionPayload(parsed),
        getMessageByType(messageType, senderInfo, content.editedTransaction?.type ?? ''),
      )
    // Only this type compares the two transactions for its headline. The more specific types below
    // already say what changed.
    case 'EDIT_TRANSACTION':
      return createCard(messageType, data.createChangePayload(parsed, getEditHeadline(parsed)))
    case 'EDIT_TRANSACTION_TAGS':
    case 'EDIT_TRANSACTION_INFO':
      return createCard(
        'EDIT_TRANSACTION',
        data.createChangePayload(parsed, getMessageByType(messageType, senderInfo)),
      )
    // These use the same card type as a new transaction. The payload keeps the specific message
    // type, along with the old and new values.
    case 'EDIT_TRANSACTION_CATEGORY':
    case 'EDIT_TRANSACTION_DESCRIPTION':
    case 'EDIT_TRANSACTION_AMOUNT':
    case 'EDIT_TRANSACTION_DATE':
    case 'EDIT_TRANSACTION_CURRENCY':
    case 'EDIT_TRANSACTION_JARS_BUDGET':
    case 'EDIT_TRANSACTION_SPLITBILL':
    case 'EDIT_TRANSACTION_RECIPIENT':
    case 'REMOVE_TRANSACTION':
      return createCard(
        TRANSACTION_TYPE,
        data.createChangePayload(parsed, getMessageByType(messageType, senderInfo)),
      )
    // Both selections share a payload, but this one has no text of its own.
    case 'SELECT_RECIPIENT_SEND_MONEY':
      return createCard(messageType, data.createSplitBillPayload(parsed))
    case 'SELECT_MEMBERS_SPLIT_BILL':
      return createCard(
        messageType,
        data.createSplitBillPayload(parsed),
        'messagesReply.selectMemberSplit',
      )

    case 'LOW_BUDGET_WARNING':
      return createCard(messageType, data.createWarningPayload(parsed))
    // The three jar changes differ in their card type. The old and new jars are parsed from JSON
    // text and can be null.
    case 'CHANGE_BUDGET_AMOUNT':
      return createCard(
        'CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE',
        data.createJarsPayload(parsed),
      )
    case 'CHANGE_INCOME_SPLIT':
      return createCard('CHANGE_INCOME_AUTO_SPLIT_FAMILY_PROFILE', data.createJarsPayload(parsed))
    case 'CHANGE_LOW_BUDGET':
      return createCard('CHANGE_LOW_BUDGET_WARNING_FAMILY_PROFILE', data.createJarsPayload(parsed))

    case 'ADD_ACCOUNT_PROFILE_PARTNER':
      return createCard(messageType, data.createInvitationPayload(parsed))
    // The text stays empty, so the notice has to be put together from the names and the message
    // type in the payload.
    case 'ACCEPTED_PROFILE_PARTNER':
    case 'DECLINED_PROFILE_PARTNER':
    case 'REMOVE_PROFILE_PARTNER':
    case 'LEAVE_PROFILE_PARTNER':
      return createCard('TEXT_MESSAGE', data.createMemberNoticePayload(parsed))
    case 'EDIT_PROFILE_CURRENCY':
    case 'EDIT_PROFILE_AVATAR':
    case 'EDIT_PROFILE_NAME':
      return createCard('TEXT_MESSAGE', data.createProfileNoticePayload(parsed))

    case 'APP_VERSION_UPGRADE_NOTIFICATION':
      return createCard(messageType, {
        messageType,
        appVersionNotification: content.appVersionNotification,
      })
    case 'NEW_FEATURE_TUTORIAL_NOTIFICATION':
      return createCard(messageType, {
        messageType,
        tutorialNotification: content.tutorialNotification,
      })

    default:
      // The compiler reports message types that have no case above. A newer server can still send unknown types.
      messageType satisfies TextRecordType
      // The first date placeholder in the text is replaced and other braces stay. "Gone on
      // {{date=0}}, {{name}}" gets a formatted date but keeps "{{name}}".
      return createCard('MISC', plain, formatDeactivateProfileMessage(text, formatDate))
  }
}
