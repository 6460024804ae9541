import { client } from '@/core/server/client'
import { GET_CHAT_THREAD } from './documents'

const MAX_MESSAGES = 100

/** Loads the latest messages of a thread from the server, newest first. */
export async function requestThreadMessages(firstMessageId: string) {
  const { getChatThreadMessages } = await client.request(GET_CHAT_THREAD, {
    chatFilter: { chatHistoryId: firstMessageId },
    pagination: { page: 1, limit: MAX_MESSAGES },
  })
  return (getChatThreadMessages?.chatMessages ?? []).filter((message) => message !== null)
}
