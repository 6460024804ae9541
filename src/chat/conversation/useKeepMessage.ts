import { getParamsChatMessage } from '@/chat/sync/getParamsChatMessage'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getThreadMessages } from '@/core/store/selectors/caching'
import { getUserInfo } from '@/core/store/selectors/user'
import { sendMessageFreeProfile, sendThreadMessageFreeProfile } from '@/core/store/slices/caching'
import { leaveInOutbox, putIntoOutbox, takeFromOutbox } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant } from '@/core/utils/chatMessages'
import {
  useCreateChatMessageAPI,
  useCreateGlobalMessageAPI,
  useCreateThreadAPI,
} from '@/data/chat/useChatAPI'

interface Place {
  /** The first message of the thread; none in a main chat. */
  threadId?: string
  isGlobal: boolean
}

const isInThread = (messageId: string, threadId: string) =>
  getThreadMessages(store.getState())
    .find((thread) => thread.messageId === threadId)
    ?.messages.some(({ _id }) => _id === messageId)

/**
 * Keeps what was said in the chat of the selected profile or in the global one: on the server or, for a
 * profile of the device, here.
 */
export function useKeepMessage() {
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const user = useAppSelector(getUserInfo)
  const { isPaidRole, isPaidRoleByUser } = useRole()
  const { mutateAsync: keepInMainChat } = useCreateChatMessageAPI()
  const { mutateAsync: keepInThread } = useCreateThreadAPI()
  const { mutateAsync: keepInGlobalThread } = useCreateGlobalMessageAPI()

  async function keepOnServer(message: ChatMessage, { threadId, isGlobal }: Place) {
    const chatId = isGlobal ? '' : accountProfileId
    const records = getParamsChatMessage(message, chatId, user, TranslateService.translateText)
    if (!records) return
    if (!threadId) {
      await keepInMainChat(records)
    } else if (isGlobal) {
      const globalChatMessages = records.map(({ accountProfileId: _, ...record }) => record)
      const place = { isChatReply: true, originChatHistoryId: threadId }
      await keepInGlobalThread({ globalChatMessages, ...place })
    } else {
      await keepInThread({ chatReplies: records, chatHistoryId: threadId })
    }
  }

  /** The user's own words stay on the device until they have arrived. A failure has been logged. */
  function send(message: ChatMessage, place: Place, isKeptByServer: boolean) {
    const { _id } = message
    if (!isFromAssistant(message)) {
      const chatId = place.isGlobal ? '' : accountProfileId
      const userId = user?._id ?? ''
      const { threadId } = place
      store.dispatch(putIntoOutbox({ userId, message, accountProfileId: chatId, threadId }))
    }
    if (isKeptByServer) return
    keepOnServer(message, place).then(
      () => store.dispatch(takeFromOutbox(_id)),
      () => store.dispatch(leaveInOutbox(_id)),
    )
  }

  /** A message of the main chat is also the first one of its own thread. */
  function keepOnDevice(message: ChatMessage, { threadId }: Place) {
    // It is sent again.
    if (!isFromAssistant(message) && isInThread(message._id, threadId ?? message._id)) return
    const kept = { accountProfileId, message: [message] }
    if (!threadId) store.dispatch(sendMessageFreeProfile(kept))
    store.dispatch(sendThreadMessageFreeProfile({ ...kept, messageId: threadId ?? message._id }))
  }

  /** What the server keeps as it answers it is not sent there again. */
  return (message: ChatMessage, place: Place, isKeptByServer = false) => {
    // An answer that was long in coming is nothing to whoever has signed in since.
    if (getUserInfo(store.getState())?._id !== user?._id) return
    const isOnServer = place.isGlobal ? isPaidRoleByUser : isPaidRole
    if (isOnServer) send(message, place, isKeptByServer)
    // A guest has no global chat.
    if (!isOnServer && !place.isGlobal) keepOnDevice(message, place)
  }
}
