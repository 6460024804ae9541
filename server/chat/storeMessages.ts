import { CHAT_TYPE } from '../../src/core/constants/messageTypes.ts'
import type { Account } from '../accounts/account.ts'
import { refuse } from '../base/refusal.ts'
import type { Input } from '../base/schemaTypes.ts'
import { requireReadableProfile } from '../profiles/access.ts'
import {
  ASSISTANT_ID,
  type ChatRecord,
  chatRecords,
  type MessagePayload,
  storeChatRecord,
} from './records.ts'

/**
 * Returns the profile id of a chat, or null for the global chat. Refuses
 * the request if the user may not read the profile.
 */
export const requireReadableChat = (
  caller: Account,
  accountProfileId: string | null | undefined,
) => (accountProfileId ? requireReadableProfile(caller, accountProfileId)._id : null)

/**
 * Returns the id of a thread. Refuses threads of other users, but accepts unknown ones: a reply can arrive
 * before the first message of its thread.
 */
export function requireOwnThread(caller: Account, headId: string | null | undefined): string {
  const head = chatRecords.get(headId)
  if (!headId || (head && head.userId !== caller._id)) refuse('Not allowed')
  return headId
}

interface Place {
  accountProfileId: string | null
  headId?: string
}

/**
 * Stores a message from the app. It was written by the user, or by the assistant, which also runs in the app.
 */
export function storeAppMessage(
  caller: Account,
  message: Input<'UserGlobalChatMessageInput'> | null,
  place: Place,
): ChatRecord {
  const { _id, chatType, payload } = message ?? {}
  if (!_id) refuse('Bad request')
  const isFromAssistant = chatType === CHAT_TYPE.CHATBOT_TO_ACC_PROFILE_MEMBER
  return storeChatRecord({
    _id,
    userId: caller._id,
    ...place,
    chatType: isFromAssistant ? chatType : CHAT_TYPE.ACC_PROFILE_MEMBER_TO_CHATBOT,
    senderId: isFromAssistant ? ASSISTANT_ID : caller._id,
    isUserRead: true,
    payload: { payloadType: 'TEXT', ...payload?.[0] } as MessagePayload,
  })
}

export function markRecordsAsRead(records: readonly ChatRecord[]): void {
  for (const record of records) {
    if (!record.isUserRead) chatRecords.put({ ...record, isUserRead: true })
  }
}
