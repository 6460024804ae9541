import type { ResultOf } from '@/core/server/graphql'
import type { GET_LIST_CHAT_RESPONSE } from './documents'

type Page = NonNullable<ResultOf<typeof GET_LIST_CHAT_RESPONSE>['getChatList']>
type PageRecord = NonNullable<NonNullable<Page['chatMessages']>[number]>
type PageContent = NonNullable<NonNullable<PageRecord['payload']>[number]>

/** The content of a message. The app receives these two notifications only through the live connection. */
export type ChatRecordContent = Partial<PageContent> & {
  appVersionNotification?: { newVersion: string } | null
  tutorialNotification?: { id: string } | null
}

/**
 * A chat message from the server. Most fields are optional, because pages of a thread contain fewer fields, and because
 * other versions of the server may omit some.
 */
export type ChatRecord = Partial<Omit<PageRecord, 'payload'>> & {
  /** The server always sends a list with one entry. */
  payload?: (ChatRecordContent | null)[] | null
  /** The id of the first message in the thread. In the first message, this is its own id. */
  originChatHistoryId?: string | null
}
