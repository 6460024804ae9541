import { meteorCore } from '@/core/server/meteorCore'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getMessages, getThreadMessages } from '@/core/store/selectors/caching'
import { getUserInfo } from '@/core/store/selectors/user'
import { updateMessages, updateThreadMessages } from '@/core/store/slices/caching'
import { store } from '@/core/store/store'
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
  const page = format(await requestThread(messageId))
  const threads = getThreadMessages(store.getState())
  const cached = threads.find((thread) => thread.messageId === messageId)?.messages ?? []
  const messages = [...getDifferenceMessages(page, cached), ...cached]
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

/**
 * The server itself puts into a thread what it has recorded, changed or listed there, and the live connection
 * brings it. While that is down, it is asked for: who gets no answer says it again.
 */
export async function bringAnswer(threadId: string) {
  const accountProfileId = selectedProfileId()
  if (await meteorCore.client.isAlive()) return
  try {
    await Promise.all([bringThread(threadId), bringMainChat(accountProfileId)])
  } catch (error) {
    LoggerService({ funcName: 'bringAnswer', text: error })
  }
}
