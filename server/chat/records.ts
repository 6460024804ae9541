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

/** The content of a message. The app can add any fields, and receives them back unchanged. */
export type MessagePayload = { payloadType: MessageType; texts?: string[] } & Record<
  string,
  unknown
>

/** A message in the chat of one account. A notice to several members is stored once for each of them. */
export interface ChatRecord {
  _id: string
  userId: string
  /** Null in the global chat of the account. */
  accountProfileId: string | null
  /** The id of the first message of the thread. In the first message itself, this is its own id. */
  headId: string
  /** Increases with each record of an account, so that no two of them have the same time. */
  createdAt: number
  chatType: string
  /** The account that caused the message, or `ASSISTANT_ID`. */
  senderId: string
  isUserRead: boolean
  /** The event that the server reports in this message. */
  news?: ChatEvent
  payload: MessagePayload
  /**
   * The transaction that this message is about. `edited` and `previous` are copies from after and before the
   * edit.
   */
  transactionId?: string
  edited?: Transaction
  previous?: Transaction
  listed?: Transaction[]
  /** Identifies an invitation. When the user answers it, all messages with the same value are disabled. */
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
 * Creates a record without storing it. Without `headId`, it starts a new thread. Messages about the reader's
 * own actions count as read.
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

/** Creates and stores a record. It replaces an earlier one with the same id. */
export function storeChatRecord(fields: NewRecord): ChatRecord {
  const record = createChatRecord(fields)
  chatRecords.put(record)
  return record
}

/** Returns the first message of a thread, or undefined if the thread is not in the account's own chat. */
export function findFirstMessage(userId: string, headId: string | null | undefined) {
  const head = chatRecords.get(headId)
  return head?.userId === userId ? head : undefined
}
