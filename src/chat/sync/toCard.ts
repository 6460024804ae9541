/*
 * Maps a record that has already been read to the card that draws it. `toCard` switches on the
 * kind of message, and the builders in `cardData` make the payload from the same record. The type
 * of the card often differs from the kind of message, because several kinds share one card. The
 * text is a translation key, a headline from `getMessageByType` or the words that were said.
 * Nothing is stored here, so a card depends only on the record that is passed in.
 */
import { TUTORIALS } from '@/chat/reply/tutorials'
import type { CardMessageType } from '@/core/constants/cardKinds'
import type { PayloadOf } from '@/core/types/chat'
import * as data from './cardData'
import { formatDeactivateProfileMessage } from './formatDeactivateProfileMessage'
import { getMessageByType } from './getMessageByType'
import type { PlainKind } from './PlainKind'

/** What a message is drawn as: its type picks the card. Where the text is empty, the card says it. */
export type Card = {
  /**
   * Looking up the mapped type by all its keys gives a union with one member per type. A check of
   * `type` therefore also narrows `payload`.
   */
  [Type in CardMessageType]: { type: Type; text: string; payload?: PayloadOf<Type> }
}[CardMessageType]

/**
 * TypeScript cannot match an object with a generic `type` to one member of the union, hence the
 * cast. The parameters still tie each payload to its type.
 */
const card = <Type extends CardMessageType>(type: Type, payload?: PayloadOf<Type>, text = '') =>
  ({ type, text, payload }) as Card

/** The type of most messages about a transaction, also when it is an expense, or was edited or deleted. */
const TRANSACTION_TYPE = 'ADD_INCOME'

/** A new currency is what an edit tells of first, then a new type. */
function editHeadline({ content, senderInfo }: data.ReadRecord) {
  // Either transaction can be absent. If both are, the currencies and the types compare as equal,
  // and the general headline without a type is used.
  const { editedTransaction: after, previousTransaction: before } = content
  // If an edit turns 5 USD of expense into 5 EUR of income, only the new currency is told, because
  // this branch returns first.
  if (after?.currency !== before?.currency) {
    return getMessageByType('EDIT_TRANSACTION_CURRENCY', senderInfo)
  }
  // From EXPENSE to INCOME, this gives INCOME. An unchanged type gives an empty string, and so
  // does a missing one through the fallback below.
  const newType = after?.type === before?.type ? '' : after?.type
  return getMessageByType('EDIT_TRANSACTION', senderInfo, newType ?? '')
}

/** The card of each kind of record. One that the device does not know is a plain text. */
export function toCard(read: data.ReadRecord): Card {
  const { content, messageType, senderInfo, said, profileType, formatDate } = read
  const plain = { messageType }

  switch (messageType) {
    case 'TEXT':
    case 'PERIOD':
    case 'MISC':
      return card(messageType, plain, said)
    case 'HELP':
      return card(messageType, plain, 'messagesReply.helpTutorial')
    case 'INVITE_MEMBER':
      return card(messageType)
    // This card has no payload at all, so the kind of the message cannot be read from it later.
    case 'INPUT_INVALID_IN_TUTORIAL':
      return card('MISC', undefined, 'messagesReply.invalidAmount')

    case 'REPORT_TRANSACTION_SELECT_TYPE':
      return card(messageType, plain, 'chat.groupReportShow')
    case 'LIST_TRANSACTION_SELECT_PERIOD': {
      // The intent decides two things: it travels in the payload, and its presence changes the
      // question from showing a period to editing one.
      const intent = data.readEditIntent(read)
      return card(
        messageType,
        { messageType, intent },
        intent ? 'chat.periodEdit' : 'chat.periodShow',
      )
    }
    case 'LIST_EXPENSE_SELECT_PERIOD':
    case 'LIST_INCOME_SELECT_PERIOD':
    case 'LIST_SEND_MONEY_SELECT_PERIOD':
    case 'REPORT_TRANSACTION_SELECT_PERIOD':
      return card(messageType, plain, 'chat.periodShow')
    case 'REPORT_EXPENSE_SELECT_PERIOD':
    case 'REPORT_PAID_BY_YOU_SELECT_PERIOD':
    case 'REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD':
    case 'REPORT_SEND_MONEY_SELECT_PERIOD':
    case 'REPORT_MONEY_RECEIVED_SELECT_PERIOD':
      // These reports need more than their kind to go on once a period is chosen, so they carry
      // `periodData` instead of the plain payload.
      return card(messageType, data.periodData(read), 'chat.periodShow')

    case 'TUTORIAL_ADD_INCOME':
      // A group gets a warning in place of the tutorial. The card becomes MISC, but the payload
      // still names the tutorial as the kind.
      return profileType === 'GROUP'
        ? card('MISC', plain, 'messagesReply.addIncomeWarning')
        : card(messageType, TUTORIALS[messageType])
    case 'TUTORIAL_ADD_EXPENSE':
    case 'TUTORIAL_SEND_MONEY':
      return card(messageType, TUTORIALS[messageType])

    case 'LIST_TRANSACTION':
      return card(messageType, data.listData(read, 'BOTH', 'chat.transactionHistory'))
    case 'LIST_EXPENSE':
      return card(messageType, data.listData(read, 'EXPENSE', 'chat.expenseHistory'))
    case 'LIST_INCOME':
      return card(messageType, data.listData(read, 'INCOME', 'chat.incomeHistory'))
    case 'LIST_SEND_MONEY':
      return card(messageType, data.listData(read, 'SEND_MONEY', 'chat.sentMoneyHistory'))

    case 'REPORT_TRANSACTIONS':
    case 'REPORT_RECEIVABLE':
    case 'REPORT_DEBT':
    case 'REPORT_EXPENSE':
    case 'REPORT_PAID_BY_YOU':
    case 'REPORT_OTHER_PAID_FOR_YOU':
    case 'REPORT_SEND_MONEY':
    case 'REPORT_MONEY_RECEIVED':
      return card(messageType, data.reportData(read))

    // Here the headline is the text of the card. The edits below hand theirs to `changeData`
    // instead and leave the text empty.
    case 'ADD_TRANSACTION':
      return card(
        TRANSACTION_TYPE,
        data.additionData(read),
        getMessageByType(messageType, senderInfo, content.editedTransaction?.type ?? ''),
      )
    // Only this kind has its headline worked out by comparing the transaction before and after.
    // The others already say in their name what was changed.
    case 'EDIT_TRANSACTION':
      return card(messageType, data.changeData(read, editHeadline(read)))
    case 'EDIT_TRANSACTION_TAGS':
    case 'EDIT_TRANSACTION_INFO':
      return card(
        'EDIT_TRANSACTION',
        data.changeData(read, getMessageByType(messageType, senderInfo)),
      )
    // These kinds share the card of an added transaction, and only the headline tells them apart.
    // The two kinds above use the edit card instead.
    case 'EDIT_TRANSACTION_CATEGORY':
    case 'EDIT_TRANSACTION_DESCRIPTION':
    case 'EDIT_TRANSACTION_AMOUNT':
    case 'EDIT_TRANSACTION_DATE':
    case 'EDIT_TRANSACTION_CURRENCY':
    case 'EDIT_TRANSACTION_JARS_BUDGET':
    case 'EDIT_TRANSACTION_SPLITBILL':
    case 'EDIT_TRANSACTION_RECIPIENT':
    case 'REMOVE_TRANSACTION':
      return card(
        TRANSACTION_TYPE,
        data.changeData(read, getMessageByType(messageType, senderInfo)),
      )
    case 'SELECT_RECIPIENT_SEND_MONEY':
      return card(messageType, data.membersData(read))
    case 'SELECT_MEMBERS_SPLIT_BILL':
      return card(messageType, data.membersData(read), 'messagesReply.selectMemberSplit')

    case 'LOW_BUDGET_WARNING':
      return card(messageType, data.warningData(read))
    // The three budget kinds have cards with longer names, so `messageType` cannot be passed on as
    // the type.
    case 'CHANGE_BUDGET_AMOUNT':
      return card('CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE', data.jarsData(read))
    case 'CHANGE_INCOME_SPLIT':
      return card('CHANGE_INCOME_AUTO_SPLIT_FAMILY_PROFILE', data.jarsData(read))
    case 'CHANGE_LOW_BUDGET':
      return card('CHANGE_LOW_BUDGET_WARNING_FAMILY_PROFILE', data.jarsData(read))

    case 'ADD_ACCOUNT_PROFILE_PARTNER':
      return card(messageType, data.invitationData(read))
    // Notices about members and about the profile end in the same card. They differ only in the
    // builder of their payload.
    case 'ACCEPTED_PROFILE_PARTNER':
    case 'DECLINED_PROFILE_PARTNER':
    case 'REMOVE_PROFILE_PARTNER':
    case 'LEAVE_PROFILE_PARTNER':
      return card('TEXT_MESSAGE', data.memberNoticeData(read))
    case 'EDIT_PROFILE_CURRENCY':
    case 'EDIT_PROFILE_AVATAR':
    case 'EDIT_PROFILE_NAME':
      return card('TEXT_MESSAGE', data.profileNoticeData(read))

    case 'APP_VERSION_UPGRADE_NOTIFICATION':
      return card(messageType, {
        messageType,
        appVersionNotification: content.appVersionNotification,
      })
    case 'NEW_FEATURE_TUTORIAL_NOTIFICATION':
      return card(messageType, { messageType, tutorialNotification: content.tutorialNotification })

    default:
      // A new kind is an error here until it has its card. One that only a newer server knows is a text.
      messageType satisfies PlainKind
      // The check above exists only for the compiler. At run time an unknown kind reaches this
      // line and is shown with whatever text it brought, while the payload keeps its kind.
      return card('MISC', plain, formatDeactivateProfileMessage(said, formatDate))
  }
}
