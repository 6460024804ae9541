import { useLiveCollection } from '@/core/server/useLiveCollection'
import { useSubscription } from '@/core/server/useSubscription'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getThreadParams } from '@/core/store/selectors/chat'
import { getUserInfo } from '@/core/store/selectors/user'
import {
  type LiveRecord,
  normalizeGlobalRecord,
  selectMainChatRecords,
  selectThreadRecords,
} from './liveRecords'

/**
 * The app subscribes only to the 40 most recently active threads of a chat, and to the 100 newest messages of a
 * thread.
 */
const CHAT_WINDOW = { skip: 0, limit: 40 }
const THREAD_WINDOW = { skip: 0, limit: 100 }

const NO_RECORDS: LiveRecord[] = []

/**
 * Subscribes to the selected profile's chat, the global chat and the open thread. Each list stays empty until all of
 * its messages have arrived.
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
  const profileRecords = useLiveCollection<LiveRecord>('chat_history')
  const globalRecords = useLiveCollection<LiveRecord>('user_global_chat').map(normalizeGlobalRecord)
  const isThreadReady = isGlobal ? isReady.globalThread : isReady.thread

  return {
    /** Whether the messages of the selected profile have arrived. Until then, `main` is empty. */
    isMainReady: isReady.main,
    main: isReady.main
      ? selectMainChatRecords(profileRecords, userId, accountProfileId)
      : NO_RECORDS,
    global: isReady.global ? selectMainChatRecords(globalRecords, userId) : NO_RECORDS,
    thread:
      messageId && isThreadReady
        ? selectThreadRecords(isGlobal ? globalRecords : profileRecords, messageId)
        : NO_RECORDS,
  }
}
