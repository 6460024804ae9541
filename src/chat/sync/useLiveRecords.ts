import { useLiveCollection } from '@/core/server/useLiveCollection'
import { useSubscription } from '@/core/server/useSubscription'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getThreadParams } from '@/core/store/selectors/chat'
import { getUserInfo } from '@/core/store/selectors/user'
import { fromGlobalChat, type LiveRecord, pickMain, pickThread } from './liveRecords'

/** The latest active threads of a chat, and the latest messages of one. */
const CHAT_WINDOW = { skip: 0, limit: 40 }
const THREAD_WINDOW = { skip: 0, limit: 100 }

const NONE: LiveRecord[] = []

/**
 * What the server holds of the selected profile's chat, of the global one and of the open thread. A
 * list is empty until all of it is there.
 */
export function useLiveRecords() {
  const userId = useAppSelector(getUserInfo)?._id
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const { messageId, isGlobal = false } = useAppSelector(getThreadParams) ?? {}

  const isReady = {
    main: useSubscription('mainChatMessages', [{ userId, accountProfileId, ...CHAT_WINDOW }]),
    global: useSubscription('mainGlobalChatMessages', [{ userId, ...CHAT_WINDOW }]),
    thread: useSubscription('chatThreadMessages', [
      { accountProfileId, originChatHistoryId: messageId, ...THREAD_WINDOW },
    ]),
    globalThread: useSubscription(
      'threadGlobalChatMessages',
      isGlobal ? [{ originUserGlobalChatId: messageId, ...THREAD_WINDOW }] : null,
    ),
  }
  const ofProfiles = useLiveCollection<LiveRecord>('chat_history')
  const ofGlobalChat = useLiveCollection<LiveRecord>('user_global_chat').map(fromGlobalChat)
  const isThreadReady = isGlobal ? isReady.globalThread : isReady.thread

  return {
    /** Until then an empty main list says nothing. */
    isMainReady: isReady.main,
    main: isReady.main ? pickMain(ofProfiles, userId, accountProfileId) : NONE,
    global: isReady.global ? pickMain(ofGlobalChat, userId) : NONE,
    thread:
      messageId && isThreadReady
        ? pickThread(isGlobal ? ofGlobalChat : ofProfiles, messageId)
        : NONE,
  }
}
