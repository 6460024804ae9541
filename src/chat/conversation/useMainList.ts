import { useState } from 'react'
import { overrideMessages, uniqueArray } from '@/chat/sync/messageLists'
import { useAppSelector } from '@/core/store/hooks'
import type { RootState } from '@/core/store/rootReducer'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { mergeMain, nextPage } from './shownMessages'

const NONE: ChatMessage[] = []

type Change = (present: ChatMessage[]) => ChatMessage[]

interface MainChat {
  /** Its profile, or a name of the global chat's own. */
  id: string
  getCached: (state: RootState) => ChatMessage[]
  isShown: boolean
  isGlobal?: boolean
}

/**
 * The list of a main chat: the latest of the cached messages, until there is more to show than those, such
 * as older pages or a message that is on its way to the server.
 */
export function useMainList({ id, getCached, isShown, isGlobal }: MainChat) {
  const cached = useAppSelector(getCached)
  const [held, setHeld] = useState({ id, messages: NONE })

  const listWith = (present: typeof held, latest: ChatMessage[]) =>
    present.id === id && present.messages.length
      ? mergeMain(present.messages, latest)
      : nextPage(latest)

  /** The cache may have the added ones already. */
  const changeMessages = (change: Change) =>
    setHeld((present) => ({
      id,
      messages: uniqueArray(change(listWith(present, getCached(store.getState())))),
    }))

  return {
    messages: isShown ? overrideMessages(listWith(held, cached), isGlobal) : NONE,
    changeMessages,
    clearMessages: () => setHeld({ id, messages: NONE }),
    /** Adds the next of the cached messages, and tells whether there were any. */
    showOlder() {
      const older = nextPage(cached, listWith(held, cached))
      if (older.length) changeMessages((present) => [...present, ...older])
      return older.length > 0
    },
  }
}
