import { useEffect, useEffectEvent, useState } from 'react'
import { getThreadId } from '@/chat/sync/getThreadId'
import { overrideMessages } from '@/chat/sync/messageLists'
import { useConvertRecords } from '@/chat/sync/useConvertRecords'
import { useIsModelLoaded } from '@/chat/understand/useIsModelLoaded'
import { useAppSelector } from '@/core/store/hooks'
import type { RootState } from '@/core/store/rootReducer'
import { getThreadMessages } from '@/core/store/selectors/caching'
import { getHiddenMessageIds } from '@/core/store/selectors/chat'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { useMutationGetChatThreadList } from '@/data/chat/useChatAPI'
import { mergeThreadMessages } from './mergeMessages'
import { restoreListActions } from './restoreListActions'

const NO_MESSAGES: ChatMessage[] = []

const findThread = (state: RootState, threadId?: string) =>
  threadId
    ? getThreadMessages(state).find(({ messageId }) => messageId === threadId)?.messages
    : undefined

interface Thread {
  /** The message that started the thread. Undefined if the screen shows the main chat. */
  firstMessage?: ChatMessage
  isGlobal: boolean
  isOnServer: boolean
  isOpen: boolean
}

/** Returns the messages of a thread. These are the cached messages, and new messages that are not cached yet. */
export function useThreadMessages({ firstMessage, isGlobal, isOnServer, isOpen }: Thread) {
  const threadId = firstMessage && getThreadId(firstMessage, isGlobal)
  const cached = useAppSelector((state) => findThread(state, threadId))
  const [loaded, setLoaded] = useState(NO_MESSAGES)
  const hiddenIds = useAppSelector(getHiddenMessageIds)
  const isVisible = ({ _id }: ChatMessage) => !hiddenIds.includes(_id)
  const [isLoading, setIsLoading] = useState(false)
  const { mutateAsync: getThread } = useMutationGetChatThreadList()
  const convertRecords = useConvertRecords()
  const isModelLoaded = useIsModelLoaded()

  const load = useEffectEvent(async () => {
    // A thread without `lastMessageAt` is new, so the server has no messages to load.
    if (!threadId || !isOnServer || !firstMessage?.lastMessageAt || cached?.length) return
    setIsLoading(true)
    const page = convertRecords(await getThread(threadId).catch(() => undefined))
    setLoaded((current) => [...current, ...page])
    setIsLoading(false)
  })
  useEffect(() => {
    if (isOpen) load()
  }, [isOpen])

  return {
    messages: firstMessage
      ? restoreListActions(
          overrideMessages(
            mergeThreadMessages(firstMessage, loaded, cached ?? NO_MESSAGES).filter(isVisible),
          ),
          isModelLoaded,
        )
      : NO_MESSAGES,
    isLoading,
    /** Whether the server has not received the thread's first message, for example because the user was offline. */
    isFirstMessageUnsent: () =>
      isOnServer &&
      !firstMessage?.lastMessageAt &&
      !findThread(store.getState(), threadId)?.some(({ _id }) => _id === firstMessage?._id),
    add: (messages: ChatMessage[]) => setLoaded((current) => [...messages, ...current]),
    clear: () => setLoaded(NO_MESSAGES),
  }
}
