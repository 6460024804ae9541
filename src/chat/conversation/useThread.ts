import { useEffect, useEffectEvent, useState } from 'react'
import { overrideMessages } from '@/chat/sync/messageLists'
import { threadIdOf } from '@/chat/sync/threadIdOf'
import { useFormattedMessages } from '@/chat/sync/useFormattedMessages'
import { useHasWeights } from '@/chat/understand/useHasWeights'
import { useAppSelector } from '@/core/store/hooks'
import type { RootState } from '@/core/store/rootReducer'
import { getThreadMessages } from '@/core/store/selectors/caching'
import { getTakenBack } from '@/core/store/selectors/chat'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { useMutationGetChatThreadList } from '@/data/chat/useChatAPI'
import { markChoices } from './markChoices'
import { mergeThread } from './shownMessages'

const NONE: ChatMessage[] = []

const findThread = (state: RootState, threadId?: string) =>
  threadId
    ? getThreadMessages(state).find(({ messageId }) => messageId === threadId)?.messages
    : undefined

interface Thread {
  /** Its first message; without one the screen shows the main chat. */
  head?: ChatMessage
  isGlobal: boolean
  isOnServer: boolean
  isOpen: boolean
}

/** The messages of a thread: the cached ones, and those that are on their way there. */
export function useThread({ head, isGlobal, isOnServer, isOpen }: Thread) {
  const threadId = head && threadIdOf(head, isGlobal)
  const cached = useAppSelector((state) => findThread(state, threadId))
  const [held, setHeld] = useState(NONE)
  const takenBack = useAppSelector(getTakenBack)
  const isShown = ({ _id }: ChatMessage) => !takenBack.includes(_id)
  const [isLoading, setIsLoading] = useState(false)
  const { mutateAsync: getThread } = useMutationGetChatThreadList()
  const formattedMessages = useFormattedMessages()
  const canRead = useHasWeights()

  const load = useEffectEvent(async () => {
    // One that has only just begun has nothing to load.
    if (!threadId || !isOnServer || !head?.lastMessageAt || cached?.length) return
    setIsLoading(true)
    const page = formattedMessages(await getThread(threadId).catch(() => undefined))
    setHeld((present) => [...present, ...page])
    setIsLoading(false)
  })
  useEffect(() => {
    if (isOpen) load()
  }, [isOpen])

  return {
    messages: head
      ? markChoices(
          overrideMessages(mergeThread(head, held, cached ?? NONE).filter(isShown)),
          canRead,
        )
      : NONE,
    isLoading,
    /** Whether its first message has not come back from the server: it was said without a connection. */
    isHeadUnsent: () =>
      isOnServer &&
      !head?.lastMessageAt &&
      !findThread(store.getState(), threadId)?.some(({ _id }) => _id === head?._id),
    add: (messages: ChatMessage[]) => setHeld((present) => [...messages, ...present]),
    clear: () => setHeld(NONE),
  }
}
