import { useState } from 'react'
import { overrideMessages, uniqueArray } from '@/chat/sync/messageLists'
import { useAppSelector } from '@/core/store/hooks'
import type { RootState } from '@/core/store/rootReducer'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { getNextCachedMessages, mergeMainChat } from './mergeMessages'

const NO_MESSAGES: ChatMessage[] = []

type Change = (current: ChatMessage[]) => ChatMessage[]

interface MainChat {
  /** The id of the profile, or "global". */
  id: string
  getCached: (state: RootState) => ChatMessage[]
  isShown: boolean
  isGlobal?: boolean
}

/**
 * Returns the messages of a main chat. These are the latest cached messages, and messages that the screen has loaded
 * or sent.
 */
export function useMainChatMessages({ id, getCached, isShown, isGlobal }: MainChat) {
  const cached = useAppSelector(getCached)
  const [loaded, setLoaded] = useState({ id, messages: NO_MESSAGES })

  const mergeWithCache = (current: typeof loaded, latest: ChatMessage[]) =>
    current.id === id && current.messages.length
      ? mergeMainChat(current.messages, latest)
      : getNextCachedMessages(latest)

  /** Changes the list of messages. Removes duplicates, because the cache may already contain an added message. */
  const changeMessages = (change: Change) =>
    setLoaded((current) => ({
      id,
      messages: uniqueArray(change(mergeWithCache(current, getCached(store.getState())))),
    }))

  return {
    messages: isShown ? overrideMessages(mergeWithCache(loaded, cached), isGlobal) : NO_MESSAGES,
    changeMessages,
    clearMessages: () => setLoaded({ id, messages: NO_MESSAGES }),
    /** Adds older messages from the cache. Returns false if there are none. */
    showOlder() {
      const older = getNextCachedMessages(cached, mergeWithCache(loaded, cached))
      if (older.length) changeMessages((current) => [...current, ...older])
      return older.length > 0
    },
  }
}
