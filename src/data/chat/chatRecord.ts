import type { ResultOf } from '@/core/server/graphql'
import type { GET_LIST_CHAT_RESPONSE } from './documents'

type Page = NonNullable<ResultOf<typeof GET_LIST_CHAT_RESPONSE>['getChatList']>
type PageRecord = NonNullable<NonNullable<Page['chatMessages']>[number]>
type PageContent = NonNullable<NonNullable<PageRecord['payload']>[number]>

/** The content of a message. The two notifications only arrive through the live connection. */
export type ChatRecordContent = Partial<PageContent> & {
  appVersionNotification?: { newVersion: string } | null
  tutorialNotification?: { id: string } | null
}

/**
 * A chat message as the server stores it. Some fields can be missing, because a page of a thread contains fewer of
 * them, and other versions of the server may differ.
 */
export type ChatRecord = Partial<Omit<PageRecord, 'payload'>> & {
  /** Contains one entry. */
  payload?: (ChatRecordContent | null)[] | null
  /** The id of the first message in the thread. The first message contains its own id here. */
  originChatHistoryId?: string | null
}
