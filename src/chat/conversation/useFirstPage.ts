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

/** The same in every tab and on every device: those that open a new chat at once greet once. */
function greeting(accountProfileId: string) {
  const [message] = MESSAGE_RESPONSE().WELCOME
  const userId = getUserInfo(store.getState())?._id
  return { ...message, _id: `welcome-${userId}-${accountProfileId}` }
}

/** A server that could not answer is asked again. */
const PAUSE = 5000

interface OpenChat {
  isOpen: boolean
  profileChat: ReturnType<typeof useProfileChat>
  say: (messages: ChatMessage[]) => void
}

/**
 * Asks the server for a chat of which nothing is cached; one that is empty begins with a greeting. Tells
 * whether there is still nothing to show.
 */
export function useFirstPage({ isOpen, profileChat, say }: OpenChat): boolean {
  const { isPaidRole } = useRole()
  const accountProfileId = useAppSelector(getSelectedAccountProfileId)
  const { messages, changeMessages, loadPage } = profileChat

  const begin = useEffectEvent(async () => {
    const page = isPaidRole ? await loadPage(1) : []
    // The live connection may have been quicker.
    if (!page || getMessages(store.getState()).length) return page !== undefined
    if (page.length) changeMessages((present) => (present.length ? present : page))
    else say([greeting(String(accountProfileId))])
    return true
  })

  const emptyId = isOpen && !messages.length ? accountProfileId : undefined
  useEffect(() => {
    if (emptyId === undefined) return
    let isOver = false
    let pause: ReturnType<typeof setTimeout>
    const ask = async () => {
      const hasBegun = await begin()
      if (!hasBegun && !isOver) pause = setTimeout(ask, PAUSE)
    }
    ask()
    return () => {
      isOver = true
      clearTimeout(pause)
    }
  }, [emptyId])

  return emptyId !== undefined
}
