import { CHAT_TYPE, type MessageType } from '../../src/core/constants/messageTypes.ts'
import { defineCollection } from '../base/collection.ts'
import { queryRows } from '../base/database.ts'
import { refuse } from '../base/refusal.ts'
import { createId } from '../base/secrets.ts'
import { sql } from '../base/sql.ts'
import { now } from '../base/time.ts'
import type { Transaction } from '../transactions/transaction.ts'
import type { ChatEvent } from './describeEvent.ts'

export const ASSISTANT_ID = 'CHATBOT_ID'

/** The content of a message. The app can add its own fields, and the server returns them unchanged. */
export type MessagePayload = { payloadType: MessageType; texts?: string[] } & Record<
  string,
  unknown
>

/**
 * A chat message that one user sees. If several members receive the same notice, each has a separate record.
 */
export interface ChatRecord {
  _id: string
  userId: string
  /** Null if the message is in the global chat, which belongs to no profile. */
  accountProfileId: string | null
  /** The id of the first message in the thread. In the first message itself, this is the same as `_id`. */
  headId: string
  /** Unique for each user, so that messages from the same millisecond keep their order. */
  createdAt: number
  chatType: string
  /** The id of the user who sent or caused the message, or `ASSISTANT_ID`. */
  senderId: string
  isUserRead: boolean
  news?: ChatEvent
  payload: MessagePayload
  /** The transaction that the message reports. `previous` and `edited` are copies from before and after the edit. */
  transactionId?: string
  edited?: Transaction
  previous?: Transaction
  listed?: Transaction[]
  /** Identifies an invitation. When the user answers it, the buttons of all messages with this value are disabled. */
  invitation?: string
}

const INDEXES = [
  ['userId', 'accountProfileId', 'createdAt', 'headId'],
  ['userId', 'isUserRead', 'accountProfileId'],
  ['userId', 'createdAt'],
  ['headId', 'userId', 'createdAt', 'accountProfileId', 'isUserRead', 'transactionId'],
  ['transactionId', 'userId', 'createdAt', 'headId'],
  ['invitation'],
] as const

export const chatRecords = defineCollection<ChatRecord, (typeof INDEXES)[number][number]>({
  name: 'chat',
  indexes: INDEXES,
  audience: (record) => [record.userId],
})

export const isReply = (record: ChatRecord) => record.headId !== record._id

function getNextTime(userId: string): number {
  const last = sql`SELECT max(createdAt) AS latest FROM chat WHERE userId = ${userId}`
  const latest = queryRows<{ latest: number | null }>(last)[0]?.latest ?? 0
  return Math.max(now(), latest + 1)
}

type NewRecord = Pick<ChatRecord, 'userId' | 'accountProfileId' | 'senderId' | 'payload'> &
  Partial<ChatRecord>

/**
 * Creates a chat message without storing it. The message starts a new thread unless `headId` is set. It counts
 * as read if the user sent it.
 */
export function createChatRecord(fields: NewRecord): ChatRecord {
  const _id = fields._id ?? createId()
  const before = chatRecords.get(_id)
  if (before && before.userId !== fields.userId) refuse('Not allowed')
  return {
    chatType: CHAT_TYPE.CHATBOT_TO_ACC_PROFILE_MEMBER,
    isUserRead: fields.senderId === fields.userId,
    createdAt: before?.createdAt ?? getNextTime(fields.userId),
    ...fields,
    _id,
    headId: fields.headId || _id,
  }
}

/** Stores a chat message. If a message with the same id exists, it is replaced. */
export function storeChatRecord(fields: NewRecord): ChatRecord {
  const record = createChatRecord(fields)
  chatRecords.put(record)
  return record
}

/** Returns the first message of a thread, or undefined if the thread belongs to another user. */
export function findFirstMessageOfThread(userId: string, headId: string | null | undefined) {
  const head = chatRecords.get(headId)
  return head?.userId === userId ? head : undefined
}
