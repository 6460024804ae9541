/*
 * Turns one server record into the message that the chat shows. The first payload entry supplies
 * the raw text, the type and the details, which `convertRecordToCard` uses to build the card.
 * Fields of the record itself, such as author, times and thread counts, are then laid over that
 * card.
 */
import type { MessageType } from '@/core/constants/messageTypes'
import { randomUUID } from '@/core/platform/randomId'
import type { AccountProfile } from '@/core/types/accountProfile'
import type { ChatMessage, ChatSender, ChatUser } from '@/core/types/chat'
import { dateFormatter } from '@/core/utils/date'
import type { ChatRecord } from '@/data/chat/chatRecord'
import { convertToTransactions, parseJsonObject } from './cardPayloads'
import { convertRecordToCard } from './convertRecordToCard'
import type { DateFormatter } from './formatDeactivateProfileMessage'

/**
 * Missing ids are compared as '', so a record with neither id counts as the user's own. With
 * userId 'an', senderId 'an' gives the key 'profileSharing.you', while 'binh' keeps the name from
 * the record.
 */
const getSender = (record: ChatRecord): ChatSender => ({
  userId: record.userId || '',
  senderId: record.senderId || '',
  senderProfileName:
    (record.userId || '') === (record.senderId || '')
      ? 'profileSharing.you'
      : record.senderProfileName,
  receiverId: record.receiverId || '',
})

/** Converts a server record to a chat message. `getAuthor` returns the message's author for a given `chatType`. */
export function formatTrackingMessages(
  record: ChatRecord,
  getAuthor: (chatType: ChatRecord['chatType']) => ChatUser,
  profile?: Pick<AccountProfile, 'profileType'>,
  formatDate: DateFormatter = dateFormatter,
): ChatMessage {
  const content = record.payload?.[0] ?? {}
  const firstText = content.texts?.[0]
  // A first text that is null, missing or a number becomes '', so the code below can rely on a
  // string.
  const text = typeof firstText === 'string' ? firstText : ''
  const senderInfo = getSender(record)
  const messageType = content.payloadType as MessageType
  const details = parseJsonObject(content.texts?.[1])
  const { profileType } = profile ?? {}
  // The card is spread first, so the fields below win over card fields of the same name. Text,
  // type and payload are not set here and come from the card alone.
  return {
    ...convertRecordToCard({
      record,
      content,
      messageType,
      senderInfo,
      text,
      details,
      profileType,
      formatDate,
    }),
    _id: record._id || randomUUID(),
    isUnRead: record.isUserRead !== true,
    createdAt: record.createdAt ?? '',
    user: getAuthor(record.chatType),
    senderInfo,
    threadMessageCount: record.threadMessageCount ?? undefined,
    newThreadMessageCount: record.newThreadMessageCount ?? undefined,
    lastMessageAt: record.lastMessageAt ?? undefined,
    processedTransactions: convertToTransactions(record.processedTransactions),
    originChatHistoryId: record.originChatHistoryId ?? undefined,
    threadSummary: record.threadSummary || text,
  }
}
