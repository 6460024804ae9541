import type { ResultOf } from '@/core/server/graphql'
import type { GET_LIST_CHAT_RESPONSE } from './documents'

type Page = NonNullable<ResultOf<typeof GET_LIST_CHAT_RESPONSE>['getChatList']>
type PageRecord = NonNullable<NonNullable<Page['chatMessages']>[number]>
type PageContent = NonNullable<NonNullable<PageRecord['payload']>[number]>

/** What a record says. The two notices come over the live connection only. */
export type ChatRecordContent = Partial<PageContent> & {
  appVersionNotification?: { newVersion: string } | null
  tutorialNotification?: { id: string } | null
}

/**
 * One message of an account's chat, as the server keeps it. A page of a thread leaves some fields out,
 * and so may a record of another server version.
 */
export type ChatRecord = Partial<Omit<PageRecord, 'payload'>> & {
  /** One entry. */
  payload?: (ChatRecordContent | null)[] | null
  /** The first message of its thread; the first one names itself. */
  originChatHistoryId?: string | null
}
