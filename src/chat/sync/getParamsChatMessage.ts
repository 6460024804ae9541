/*
 * Builds the input with which a chat message is saved on the server. `getCardDataToStore` decides
 * first whether the message is sent at all and which card data goes with it. That data is then
 * spread over the second text, the members, the transaction list and the report, while the author
 * of the message determines the chat type and the sender fields.
 */
import { CHAT_TYPE } from '@/core/constants/messageTypes'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatMessage } from '@/core/types/chat'
import type { ChatMember, ChatPeriod } from '@/core/types/chatPayloads'
import type { UserInfo } from '@/core/types/user'
import { isFromAssistant } from '@/core/utils/chatMessages'
import { toPeriodTimestamp } from '@/core/utils/date'
import type { ChatMessageInput } from '@/data/chat/useChatAPI'
import { getCardDataToStore } from './getCardDataToStore'
import { getMessageText } from './getMessageText'

/**
 * Only the fields named here are sent. The amount becomes a number: '50' gives 50, while undefined
 * or 'x' gives 0.
 */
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

/**
 * Renames `key` to `code` and `label` to `name`. Without a period the result is still an object,
 * so the list and the report both carry a filter.
 */
const toTimeFilter = (period?: ChatPeriod | null) => ({
  code: period?.key,
  name: period?.label,
  from: toPeriodTimestamp(period?.from),
  to: toPeriodTimestamp(period?.to),
})

/** Converts a message to the server's format. Returns undefined if the server writes messages of this type itself. */
export function getParamsChatMessage(
  message: ChatMessage,
  accountProfileId: string,
  user: Pick<UserInfo, '_id' | 'profile'> | null | undefined,
  translate: (text: string, values: { user: string }) => string,
): ChatMessageInput[] | undefined {
  // Without a user, the id falls back to '' there, so members with a non-empty id all stay in a
  // recipient list.
  const storedData = getCardDataToStore(message, user?._id)
  // A message without card data yields `{}`, which passes this check; only undefined stops the
  // sending.
  if (!storedData) return undefined

  const name = user?.profile?.name ?? ''
  const isReply = isFromAssistant(message)
  const { type } = message
  const { list, report } = storedData
  const timeFilter = toTimeFilter(storedData.period)
  // Texts of the assistant are stored in the current language. `translate` leaves the texts of users unchanged.
  const text = translate(getMessageText(message), { user: name })

  // The second text depends on whether the key `details` exists, not on its value. A report
  // question without a period has the key with undefined, which `JSON.stringify` leaves undefined,
  // so the texts are `[text, null]`; a MISC message has no key and stores `[text]`. Report parts
  // that are missing stay undefined in the same way.
  return [
    {
      _id: String(message._id),
      accountProfileId,
      payload: [
        {
          payloadType: type && type !== 'MISC' ? type : 'TEXT',
          texts:
            'details' in storedData ? [text, JSON.stringify(storedData.details) ?? null] : [text],
          transactionMembers: storedData.members?.map(toMember) ?? [],
          transactionList: {
            transactions: list?.transactions,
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
          amount: Number(storedData.amount) || 0,
          actions: [],
        },
      ],
      language: TranslateService.language(),
      chatType: isReply
        ? CHAT_TYPE.CHATBOT_TO_ACC_PROFILE_MEMBER
        : CHAT_TYPE.ACC_PROFILE_MEMBER_TO_CHATBOT,
      senderId: isReply ? 'CHATBOT_ID' : user?._id,
      senderProfileName: isReply ? '' : name,
    },
  ]
}
