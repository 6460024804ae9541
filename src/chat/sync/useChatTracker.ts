/*
 * Copies three live lists, the main chat, the global chat and the open thread, into the store,
 * each in its own effect. An effect converts the records, exchanges unchanged messages for the
 * cached objects and dispatches only if something is left that differs. A further effect passes on
 * the summary of the open thread, which comes with the main chat.
 */
import { useEffect } from 'react'
import { markShownPaymentsAsRecorded } from '@/chat/act/outboxPayments'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getGlobalMessages, getMessages, getThreadMessages } from '@/core/store/selectors/caching'
import { getThreadParams } from '@/core/store/selectors/chat'
import {
  updateGlobalMessages,
  updateMessages,
  updateThreadMessages,
} from '@/core/store/slices/caching'
import { updateThreadSummary } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import { reuseUnchangedMessages } from './reuseUnchangedMessages'
import { useConvertRecords } from './useConvertRecords'
import { useLiveRecords } from './useLiveRecords'
import { useSyncUnreadCounts } from './useSyncUnreadCounts'

/**
 * Updates the cached chat with messages from the live connection while a chat screen is mounted. An empty list is
 * ignored, because its messages have not arrived yet.
 */
export function useChatTracker() {
  useSyncUnreadCounts()
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const { messageId, isGlobal = false } = useAppSelector(getThreadParams) ?? {}
  const { isPaidRole } = useRole()
  const convertRecords = useConvertRecords()
  const { main, global, thread } = useLiveRecords()

  useEffect(() => {
    if (!main.length) return
    // The cache is read from the store directly, not through a selector. Otherwise, each update
    // made here would render the hook again.
    const cached = getMessages(store.getState())
    const messages = reuseUnchangedMessages(cached, convertRecords(main))
    markShownPaymentsAsRecorded(messages)
    // `reuseUnchangedMessages` returns the cached list itself if nothing differs, so comparing the
    // references is enough. A repeated run with the same records dispatches nothing.
    if (messages !== cached) store.dispatch(updateMessages({ accountProfileId, messages }))
  }, [main, accountProfileId, convertRecords])

  useEffect(() => {
    if (!global.length) return
    const cached = getGlobalMessages(store.getState())
    const messages = reuseUnchangedMessages(cached, convertRecords(global))
    if (messages !== cached) store.dispatch(updateGlobalMessages(messages))
  }, [global, convertRecords])

  // Do not update threads of a local ledger, because they exist only in the cache. The global chat is always on the
  // server.
  const isThreadOnServer = isGlobal || isPaidRole
  useEffect(() => {
    if (!thread.length || !messageId || !isThreadOnServer) return
    const threads = getThreadMessages(store.getState())
    // A thread that is not cached yet counts as empty, so its first messages always differ and
    // create the entry.
    const cached = threads.find((entry) => entry.messageId === messageId)?.messages ?? []
    const messages = reuseUnchangedMessages(cached, convertRecords(thread))
    markShownPaymentsAsRecorded(messages)
    if (messages !== cached) store.dispatch(updateThreadMessages({ messageId, messages }))
  }, [thread, messageId, isThreadOnServer, convertRecords])

  // Without an open thread, or if its first message is not among the live records, this is
  // undefined, and the summary in the store stays as it is.
  const summary = main.find(({ _id }) => _id === messageId)?.threadSummary
  useEffect(() => {
    if (summary) store.dispatch(updateThreadSummary(summary))
  }, [summary])

  return { formattedMessages: convertRecords }
}
