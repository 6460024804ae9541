import { client } from '@/core/server/client'
import { GET_CHAT_THREAD } from './documents'

const MOST_MESSAGES = 100

/** The latest messages of a thread as the server has them, newest first. */
export async function requestThread(chatHistoryId: string) {
  const { getChatThreadMessages } = await client.request(GET_CHAT_THREAD, {
    chatFilter: { chatHistoryId },
    pagination: { page: 1, limit: MOST_MESSAGES },
  })
  return (getChatThreadMessages?.chatMessages ?? []).filter((message) => message !== null)
}
