import { getParamsChatMessage } from '@/chat/sync/getParamsChatMessage'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getThreadMessages } from '@/core/store/selectors/caching'
import { getUserInfo } from '@/core/store/selectors/user'
import { sendMessageFreeProfile, sendThreadMessageFreeProfile } from '@/core/store/slices/caching'
import {
  addUndeliveredMessage,
  markDeliveryFailed,
  removeUndeliveredMessage,
} from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant } from '@/core/utils/chatMessages'
import {
  useCreateChatMessageAPI,
  useCreateGlobalMessageAPI,
  useCreateThreadAPI,
} from '@/data/chat/useChatAPI'

interface MessageLocation {
  /** The id of the message that started the thread. Undefined in a main chat. */
  threadId?: string
  isGlobal: boolean
}

const isInThread = (messageId: string, threadId: string) =>
  getThreadMessages(store.getState())
    .find((thread) => thread.messageId === threadId)
    ?.messages.some(({ _id }) => _id === messageId)

/**
 * Returns a function that saves a message in the selected profile's chat or in the global chat. The chat of a local
 * ledger is saved on the device, all other chats on the server.
 */
export function useSaveMessage() {
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const user = useAppSelector(getUserInfo)
  const { isPaidRole, isPaidRoleByUser } = useRole()
  const { mutateAsync: createMessage } = useCreateChatMessageAPI()
  const { mutateAsync: createThreadReply } = useCreateThreadAPI()
  const { mutateAsync: createGlobalReply } = useCreateGlobalMessageAPI()

  async function saveOnServer(message: ChatMessage, { threadId, isGlobal }: MessageLocation) {
    const chatId = isGlobal ? '' : accountProfileId
    const records = getParamsChatMessage(message, chatId, user, TranslateService.translateText)
    if (!records) return
    if (!threadId) {
      await createMessage(records)
    } else if (isGlobal) {
      const globalChatMessages = records.map(({ accountProfileId: _, ...record }) => record)
      const location = { isChatReply: true, originChatHistoryId: threadId }
      await createGlobalReply({ globalChatMessages, ...location })
    } else {
      await createThreadReply({ chatReplies: records, chatHistoryId: threadId })
    }
  }

  /** Sends a message to the server. A user's message stays in the outbox until the server has received it. */
  function send(message: ChatMessage, location: MessageLocation, isSavedByServer: boolean) {
    const { _id } = message
    if (!isFromAssistant(message)) {
      const chatId = location.isGlobal ? '' : accountProfileId
      const userId = user?._id ?? ''
      const { threadId } = location
      store.dispatch(addUndeliveredMessage({ userId, message, accountProfileId: chatId, threadId }))
    }
    if (isSavedByServer) return
    saveOnServer(message, location).then(
      () => store.dispatch(removeUndeliveredMessage(_id)),
      () => store.dispatch(markDeliveryFailed(_id)),
    )
  }

  /**
   * Saves a message on the device. A message in the main chat is also saved as the first message of its own thread.
   */
  function saveOnDevice(message: ChatMessage, { threadId }: MessageLocation) {
    // If the user sends a failed message again, it is already saved.
    if (!isFromAssistant(message) && isInThread(message._id, threadId ?? message._id)) return
    const entry = { accountProfileId, message: [message] }
    if (!threadId) store.dispatch(sendMessageFreeProfile(entry))
    store.dispatch(sendThreadMessageFreeProfile({ ...entry, messageId: threadId ?? message._id }))
  }

  /** Set `isSavedByServer` if the server saves the message itself when it replies. */
  return (message: ChatMessage, location: MessageLocation, isSavedByServer = false) => {
    // Another user may have signed in. Ignore replies to the previous user.
    if (getUserInfo(store.getState())?._id !== user?._id) return
    const isOnServer = location.isGlobal ? isPaidRoleByUser : isPaidRole
    if (isOnServer) send(message, location, isSavedByServer)
    // Guests have no global chat.
    if (!isOnServer && !location.isGlobal) saveOnDevice(message, location)
  }
}
