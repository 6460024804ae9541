import { markShownPaymentsAsRecorded } from '@/chat/act/outboxPayments'
import { meteorCore } from '@/core/server/meteorCore'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getGlobalMessages, getMessages, getThreadMessages } from '@/core/store/selectors/caching'
import { getUserInfo } from '@/core/store/selectors/user'
import {
  updateGlobalMessages,
  updateMessages,
  updateThreadMessages,
} from '@/core/store/slices/caching'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { LoggerService } from '@/core/utils/logger'
import type { ChatRecord } from '@/data/chat/chatRecord'
import { requestThreadMessages } from '@/data/chat/requestThreadMessages'
import { requestMainChatPage } from '@/data/chat/useChatAPI'
import { convertRecordsToMessages } from './convertRecordsToMessages'
import { getDifferenceMessages } from './messageLists'

function format(records?: readonly (ChatRecord | null)[] | null) {
  const state = store.getState()
  const [user, profile] = [getUserInfo(state), getSelectedAccountProfile(state)]
  return convertRecordsToMessages(records, { user, profile })
}

async function loadThread(messageId: string) {
  const records = await requestThreadMessages(messageId)
  const state = store.getState()
  const cached = getThreadMessages(state).find((thread) => thread.messageId === messageId)
  const cachedById = new Map(cached?.messages.map((message) => [message._id, message]))
  // These records have no `userId`, and the first message lacks the reply count and the transactions of its thread.
  // Take the missing fields from the cached message.
  const userId = getUserInfo(state)?._id ?? null
  const page = format(records.map((record) => ({ ...record, userId }))).map(
    ({ processedTransactions, ...message }) =>
      ({ processedTransactions, ...cachedById.get(message._id), ...message }) as ChatMessage,
  )
  markShownPaymentsAsRecorded(page)
  const messages = [...page, ...getDifferenceMessages(cached?.messages ?? [], page)]
  store.dispatch(updateThreadMessages({ messageId, messages }))
}

/** Reloads the main chat, because it shows the recorded transactions below the first message of each thread. */
async function loadMainChat(accountProfileId: string) {
  const { getChatList } = await requestMainChatPage({ chatFilter: { accountProfileId }, page: 1 })
  if (getSelectedProfileId() !== accountProfileId) return
  const page = format(getChatList?.chatMessages)
  const olderMessages = getDifferenceMessages(getMessages(store.getState()), page)
  store.dispatch(updateMessages({ accountProfileId, messages: [...page, ...olderMessages] }))
}

async function loadGlobalChat() {
  const { getChatList } = await requestMainChatPage({ chatFilter: {}, page: 1 })
  const firstMessages = getChatList?.chatMessages?.filter((record) => record !== null)
  const page = format(firstMessages?.map((first) => ({ ...first, originChatHistoryId: first._id })))
  const olderMessages = getDifferenceMessages(getGlobalMessages(store.getState()), page)
  store.dispatch(updateGlobalMessages([...page, ...olderMessages]))
}

/**
 * Loads new replies in a thread and its main chat if the live connection is down. Otherwise, the server pushes them.
 * If no reply appeared, users would send their message again.
 */
export async function loadMissedReplies(threadId: string, { isGlobal = false } = {}) {
  const accountProfileId = getSelectedProfileId()
  if (await meteorCore.client.isAlive()) return
  try {
    const mainChat = isGlobal ? loadGlobalChat() : loadMainChat(accountProfileId)
    await Promise.all([loadThread(threadId), mainChat])
  } catch (error) {
    LoggerService({ funcName: 'loadMissedReplies', text: error })
  }
}
