import { useEffect, useEffectEvent } from 'react'
import { MESSAGE_RESPONSE } from '@/chat/reply/messageResponse'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getMessages } from '@/core/store/selectors/caching'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import type { useProfileChat } from './useProfileChat'

/**
 * Creates the greeting for an empty chat. Its id is the same in every tab and on every device, so that the greeting
 * appears only once.
 */
function createGreeting(accountProfileId: string) {
  const [message] = MESSAGE_RESPONSE().WELCOME
  const userId = getUserInfo(store.getState())?._id
  return { ...message, _id: `welcome-${userId}-${accountProfileId}` }
}

/** How long to wait before loading the chat again after a failure, in milliseconds. */
const RETRY_DELAY = 5000

interface OpenChat {
  isOpen: boolean
  profileChat: ReturnType<typeof useProfileChat>
  postMessages: (messages: ChatMessage[]) => void
}

/**
 * Loads the first page of a chat if no messages are cached, and adds a greeting if the chat is empty. Returns true
 * while there are no messages to show.
 */
export function useLoadFirstChatPage({ isOpen, profileChat, postMessages }: OpenChat): boolean {
  const { isPaidRole } = useRole()
  const accountProfileId = useAppSelector(getSelectedAccountProfileId)
  const { messages, changeMessages, loadPage } = profileChat

  const loadFirstPage = useEffectEvent(async () => {
    const page = isPaidRole ? await loadPage(1) : []
    // The live connection may have delivered messages during the request.
    if (!page || getMessages(store.getState()).length) return page !== undefined
    if (page.length) changeMessages((present) => (present.length ? present : page))
    else postMessages([createGreeting(String(accountProfileId))])
    return true
  })

  const emptyId = isOpen && !messages.length ? accountProfileId : undefined
  useEffect(() => {
    if (emptyId === undefined) return
    let isCanceled = false
    let timer: ReturnType<typeof setTimeout>
    const load = async () => {
      const hasLoaded = await loadFirstPage()
      if (!hasLoaded && !isCanceled) timer = setTimeout(load, RETRY_DELAY)
    }
    load()
    return () => {
      isCanceled = true
      clearTimeout(timer)
    }
  }, [emptyId])

  return emptyId !== undefined
}
