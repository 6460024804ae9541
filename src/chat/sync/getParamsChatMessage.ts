import { ACTION_SKIP, CHAT_TYPE } from '@/core/constants/messageTypes'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatMessage, ChatUser } from '@/core/types/chat'
import type { ChatMember, ChatPayloads, ChatPeriod } from '@/core/types/chatPayloads'
import type { UserInfo } from '@/core/types/user'
import { isOfType } from '@/core/utils/chatMessages'
import { boundToTimestamp } from '@/core/utils/date'
import type { ChatMessageInput } from '@/data/chat/useChatAPI'
import { type Translate, translateSaid } from './translateSaid'
import { wordsOf } from './wordsOf'

/** Whatever a card may hold of what the server keeps. */
type Sendable = Partial<
  ChatPayloads['LIST_TRANSACTION'] &
    ChatPayloads['REPORT_TRANSACTIONS'] &
    ChatPayloads['SELECT_MEMBERS_SPLIT_BILL']
>

const ASKS_FOR_REPORT_PERIOD = [
  'REPORT_EXPENSE_SELECT_PERIOD',
  'REPORT_PAID_BY_YOU_SELECT_PERIOD',
  'REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD',
  'REPORT_SEND_MONEY_SELECT_PERIOD',
  'REPORT_MONEY_RECEIVED_SELECT_PERIOD',
] as const

const ASKS_FOR_MEMBERS = ['SELECT_MEMBERS_SPLIT_BILL', 'SELECT_RECIPIENT_SEND_MONEY'] as const

/** The assistant alone has a picture of the app's; a person's is an address. */
const isAssistant = ({ avatar }: ChatUser) => Boolean(avatar) && typeof avatar !== 'string'

// The server keeps the assistant's texts as they read now, and somebody's own words as they are.

/** What the card holds beside its text, as the second text. */
function toDetails(message: ChatMessage): (string | null)[] {
  if (isOfType(message, ASKS_FOR_MEMBERS)) {
    return [JSON.stringify(message.payload?.transactionParams) ?? null]
  }
  if (isOfType(message, ASKS_FOR_REPORT_PERIOD)) {
    return [JSON.stringify(message.payload?.reportPeriod) ?? null]
  }
  return []
}

const toMember = (member: ChatMember) => ({
  amount: Number(member.amount) || 0,
  emailAddress: member.emailAddress,
  isSelected: member.isSelected,
  role: member.role,
  state: member.state,
  userId: member.userId,
  userProfileAvatar: member.userProfileAvatar,
  userProfileName: member.userProfileName,
})

function toMembers(message: ChatMessage, userId?: string) {
  if (!isOfType(message, ASKS_FOR_MEMBERS)) return []
  const members = message.payload?.transactionMembers ?? []
  const isOffered = (member: ChatMember) =>
    message.type === 'SELECT_MEMBERS_SPLIT_BILL' || String(member.userId) !== String(userId)
  return members.filter(isOffered).map(toMember)
}

const toTimeFilter = (period?: ChatPeriod | null) => ({
  code: period?.key,
  name: period?.label,
  from: boundToTimestamp(period?.from),
  to: boundToTimestamp(period?.to),
})

/** A message as the server is to keep it, or nothing when the server writes such messages itself. */
export function getParamsChatMessage(
  message: ChatMessage,
  accountProfileId: string,
  user: Pick<UserInfo, '_id' | 'profile'> | null | undefined,
  translate: Translate,
): ChatMessageInput[] | undefined {
  const { type } = message
  if (type && ACTION_SKIP.includes(type)) return undefined

  const name = user?.profile?.name ?? ''
  const isFromAssistant = isAssistant(message.user)
  const { period, transactionGroups, transactionReport, transactionParams } = (message.payload ??
    {}) as Sendable
  const report = transactionReport?.transactionReport
  const timeFilter = toTimeFilter(period)

  return [
    {
      _id: String(message._id),
      accountProfileId,
      payload: [
        {
          payloadType: type && type !== 'MISC' ? type : 'TEXT',
          texts: [translateSaid(wordsOf(message), translate, name), ...toDetails(message)],
          transactionMembers: toMembers(message, user?._id),
          transactionList: {
            transactions: transactionGroups?.transactions,
            totalIncome: transactionGroups?.totalIncome,
            totalExpense: transactionGroups?.totalExpense,
            currency: transactionGroups?.currency,
            timeFilter,
          },
          transactionReport: {
            from: report?.from,
            to: report?.to,
            currency: report?.currency,
            amountsByType: JSON.stringify(report?.amountsByType),
            amountsByCategory: JSON.stringify(report?.amountsByCategory),
            reportFilter: JSON.stringify(report?.reportFilter),
            expense: JSON.stringify(report?.expense),
            sendBy: JSON.stringify(report?.sendBy),
            received: JSON.stringify(report?.received),
            paidBy: JSON.stringify(report?.paidBy),
            paidFor: JSON.stringify(report?.paidFor),
            timeFilter,
          },
          amount: Number(transactionParams?.amount) || 0,
          actions: [],
        },
      ],
      language: TranslateService.language(),
      chatType: isFromAssistant
        ? CHAT_TYPE.CHATBOT_TO_ACC_PROFILE_MEMBER
        : CHAT_TYPE.ACC_PROFILE_MEMBER_TO_CHATBOT,
      senderId: isFromAssistant ? 'CHATBOT_ID' : user?._id,
      senderProfileName: isFromAssistant ? '' : name,
    },
  ]
}
