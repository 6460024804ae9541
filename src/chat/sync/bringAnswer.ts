import { settlePayments } from '@/chat/act/expectedPayments'
import { meteorCore } from '@/core/server/meteorCore'
import { selectedProfileId } from '@/core/store/selectedProfileId'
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
import { requestThread } from '@/data/chat/requestThread'
import { requestMainChat } from '@/data/chat/useChatAPI'
import { formatRecords } from './formatRecords'
import { getDifferenceMessages } from './messageLists'

function format(records?: readonly (ChatRecord | null)[] | null) {
  const state = store.getState()
  const [user, profile] = [getUserInfo(state), getSelectedAccountProfile(state)]
  return formatRecords(records, { user, profile })
}

async function bringThread(messageId: string) {
  const records = await requestThread(messageId)
  const state = store.getState()
  const cached = getThreadMessages(state).find((thread) => thread.messageId === messageId)
  const known = new Map(cached?.messages.map((message) => [message._id, message]))
  // Such a page does not say whose chat it is, nor what the first message adds up to.
  const userId = getUserInfo(state)?._id ?? null
  const page = format(records.map((record) => ({ ...record, userId }))).map(
    (message) => ({ ...known.get(message._id), ...message }) as ChatMessage,
  )
  settlePayments(page)
  const messages = [...page, ...getDifferenceMessages(cached?.messages ?? [], page)]
  store.dispatch(updateThreadMessages({ messageId, messages }))
}

/** There the first message of the thread shows what has come of it. */
async function bringMainChat(accountProfileId: string) {
  const { getChatList } = await requestMainChat({ chatFilter: { accountProfileId }, page: 1 })
  if (selectedProfileId() !== accountProfileId) return
  const page = format(getChatList?.chatMessages)
  const others = getDifferenceMessages(getMessages(store.getState()), page)
  store.dispatch(updateMessages({ accountProfileId, messages: [...page, ...others] }))
}

async function bringGlobalChat() {
  const { getChatList } = await requestMainChat({ chatFilter: {}, page: 1 })
  const heads = getChatList?.chatMessages?.filter((record) => record !== null)
  const page = format(heads?.map((head) => ({ ...head, originChatHistoryId: head._id })))
  const others = getDifferenceMessages(getGlobalMessages(store.getState()), page)
  store.dispatch(updateGlobalMessages([...page, ...others]))
}

/**
 * The server itself puts into a thread what it has recorded, changed or listed there, and the live connection
 * brings it. While that is down, it is asked for: who gets no answer says it again.
 */
export async function bringAnswer(threadId: string, { isGlobal = false } = {}) {
  const accountProfileId = selectedProfileId()
  if (await meteorCore.client.isAlive()) return
  try {
    const mainChat = isGlobal ? bringGlobalChat() : bringMainChat(accountProfileId)
    await Promise.all([bringThread(threadId), mainChat])
  } catch (error) {
    LoggerService({ funcName: 'bringAnswer', text: error })
  }
}
