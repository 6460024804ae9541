import { CHAT_TYPE, type MessageType } from '../../src/core/constants/messageTypes.ts'
import { defineCollection } from '../base/collection.ts'
import { query } from '../base/database.ts'
import { refuse } from '../base/refusal.ts'
import { newId } from '../base/secrets.ts'
import { sql } from '../base/sql.ts'
import { now } from '../base/time.ts'
import type { Transaction } from '../transactions/transaction.ts'
import type { News } from './sentences.ts'

export const ASSISTANT = 'CHATBOT_ID'

/** The content of a message. What the app wrote comes back as it was sent, whatever it holds. */
export type Payload = { payloadType: MessageType; texts?: string[] } & Record<string, unknown>

/**
 * One message in one account's chat: what several members learn of an event, each learns from a
 * record of its own.
 */
export interface ChatRecord {
  _id: string
  userId: string
  /** null in the account's one global chat. */
  accountProfileId: string | null
  /** The first message of its thread; a first message names itself. */
  headId: string
  /** Rises with every record of an account, so that their order is never in doubt. */
  createdAt: number
  chatType: string
  /** Who acted, or the assistant. */
  senderId: string
  isUserRead: boolean
  /** What the server tells by it. */
  news?: News
  payload: Payload
  /** The transaction whose change the record tells of, as it was then and before. */
  transactionId?: string
  edited?: Transaction
  previous?: Transaction
  listed?: Transaction[]
  /** Which invitation the record tells of: its answer closes them all. */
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

function nextTime(userId: string): number {
  const last = sql`SELECT max(createdAt) AS latest FROM chat WHERE userId = ${userId}`
  const latest = query<{ latest: number | null }>(last)[0]?.latest ?? 0
  return Math.max(now(), latest + 1)
}

type NewRecord = Pick<ChatRecord, 'userId' | 'accountProfileId' | 'senderId' | 'payload'> &
  Partial<ChatRecord>

/**
 * Without a head the record begins a thread of its own. What somebody's own action produced is no
 * news to them.
 */
export function writeRecord(given: NewRecord): ChatRecord {
  const _id = given._id ?? newId()
  const before = chatRecords.get(_id)
  if (before && before.userId !== given.userId) refuse('Not allowed')
  return {
    chatType: CHAT_TYPE.CHATBOT_TO_ACC_PROFILE_MEMBER,
    isUserRead: given.senderId === given.userId,
    createdAt: before?.createdAt ?? nextTime(given.userId),
    ...given,
    _id,
    headId: given.headId || _id,
  }
}

/** A second record under the same id replaces the first. */
export function storeRecord(given: NewRecord): ChatRecord {
  const record = writeRecord(given)
  chatRecords.put(record)
  return record
}

/** The head of one of the account's own threads. */
export function threadHead(userId: string, headId: string | null | undefined) {
  const head = chatRecords.get(headId)
  return head?.userId === userId ? head : undefined
}
