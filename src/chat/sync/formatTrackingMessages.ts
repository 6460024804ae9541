import type { MessageType } from '@/core/constants/messageTypes'
import { randomUUID } from '@/core/platform/randomId'
import type { AccountProfile } from '@/core/types/accountProfile'
import type { ChatMessage, ChatSender, ChatUser } from '@/core/types/chat'
import { dateFormatter } from '@/core/utils/date'
import type { ChatRecord } from '@/data/chat/chatRecord'
import { parseRecord, transactionsOf } from './cardData'
import type { FormatDate } from './formatDeactivateProfileMessage'
import { toCard } from './toCard'

const readSender = (record: ChatRecord): ChatSender => ({
  userId: record.userId || '',
  senderId: record.senderId || '',
  senderProfileName:
    (record.userId || '') === (record.senderId || '')
      ? 'profileSharing.you'
      : record.senderProfileName,
  receiverId: record.receiverId || '',
})

/** A record of the server as the message that the chat draws. `userOf` tells who wrote it. */
export function formatTrackingMessages(
  record: ChatRecord,
  userOf: (chatType: ChatRecord['chatType']) => ChatUser,
  profile?: Pick<AccountProfile, 'profileType'>,
  formatDate: FormatDate = dateFormatter,
): ChatMessage {
  const content = record.payload?.[0] ?? {}
  const text = content.texts?.[0]
  const said = typeof text === 'string' ? text : ''
  const senderInfo = readSender(record)
  const messageType = content.payloadType as MessageType
  const details = parseRecord(content.texts?.[1])
  const { profileType } = profile ?? {}
  return {
    ...toCard({
      record,
      content,
      messageType,
      senderInfo,
      said,
      details,
      profileType,
      formatDate,
    }),
    _id: record._id || randomUUID(),
    isUnRead: record.isUserRead !== true,
    createdAt: record.createdAt ?? '',
    user: userOf(record.chatType),
    senderInfo,
    threadMessageCount: record.threadMessageCount ?? undefined,
    newThreadMessageCount: record.newThreadMessageCount ?? undefined,
    lastMessageAt: record.lastMessageAt ?? undefined,
    processedTransactions: transactionsOf(record.processedTransactions),
    originChatHistoryId: record.originChatHistoryId ?? undefined,
    threadSummary: record.threadSummary || said,
  }
}
