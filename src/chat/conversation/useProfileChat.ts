import { useEffect, useEffectEvent, useState } from 'react'
import { MESSAGE_RESPONSE } from '@/chat/reply/messageResponse'
import { useFormattedMessages } from '@/chat/sync/useFormattedMessages'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getMessages } from '@/core/store/selectors/caching'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { useMutationGetChatList } from '@/data/chat/useChatAPI'
import { PAGE_LENGTH } from './shownMessages'
import { useMainList } from './useMainList'

interface ProfileChat {
  isOpen: boolean
  /** Also while another screen lies above the chat that leads back to it. */
  isShown: boolean
  say: (messages: ChatMessage[]) => void
}

/** The main chat of the selected profile. An empty one begins with a greeting. */
export function useProfileChat({ isOpen, isShown, say }: ProfileChat) {
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const { isPaidRole } = useRole()
  const formattedMessages = useFormattedMessages()
  const chatList = useMutationGetChatList()
  const [isLoadMore, setIsLoadMore] = useState(false)
  /** The profile of whose chat nothing older is left on the server. */
  const [completeId, setCompleteId] = useState('')
  const { messages, changeMessages, ...list } = useMainList({
    id: accountProfileId,
    getCached: getMessages,
    isShown,
  })

  /** Nothing when the server gives no answer. */
  const loadPage = (page: number) =>
    chatList.mutateAsync({ chatFilter: { accountProfileId }, page }).then(
      ({ getChatList }) => {
        if (!getChatList?.nextPage) setCompleteId(accountProfileId)
        return formattedMessages(getChatList?.chatMessages)
      },
      () => undefined,
    )

  const begin = useEffectEvent(async () => {
    const page = isPaidRole ? await loadPage(1) : []
    const isLate = selectedProfileId() !== accountProfileId || getMessages(store.getState()).length
    if (!page || isLate) return
    if (page.length) changeMessages((present) => (present.length ? present : page))
    else say(MESSAGE_RESPONSE().WELCOME)
  })
  const emptyId = isOpen && !messages.length ? accountProfileId : undefined
  useEffect(() => {
    if (emptyId) begin()
  }, [emptyId])

  async function loadOlder() {
    if (list.showOlder() || !isPaidRole) return
    if (isLoadMore || completeId === accountProfileId) return
    setIsLoadMore(true)
    const page = await loadPage(Math.floor(messages.length / PAGE_LENGTH) + 1)
    if (page && selectedProfileId() === accountProfileId) {
      changeMessages((present) => [...present, ...page])
    }
    setIsLoadMore(false)
  }

  return {
    messages,
    changeMessages,
    clearMessages: list.clearMessages,
    isLoadMore,
    isLoading: emptyId !== undefined,
    loadOlder,
  }
}
