import { useState } from 'react'
import { useFormattedMessages } from '@/chat/sync/useFormattedMessages'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getMessages } from '@/core/store/selectors/caching'
import { MESSAGES_PER_PAGE, useMutationGetChatList } from '@/data/chat/useChatAPI'
import { useMainList } from './useMainList'

/** The main chat of the selected profile. Behind what is cached, the server has older pages of it. */
export function useProfileChat(isShown: boolean) {
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const { isPaidRole } = useRole()
  const formattedMessages = useFormattedMessages()
  const { mutateAsync: getPage } = useMutationGetChatList()
  const [isLoadMore, setIsLoadMore] = useState(false)
  /** The profile of whose chat nothing older is left on the server. */
  const [completeId, setCompleteId] = useState('')
  const list = useMainList({ id: accountProfileId, getCached: getMessages, isShown })
  const { messages, changeMessages, showOlder } = list

  /** Nothing when there is no answer, or another profile has been selected meanwhile. */
  async function loadPage(page: number) {
    const answer = await getPage({ chatFilter: { accountProfileId }, page }).catch(() => undefined)
    if (!answer || selectedProfileId() !== accountProfileId) return undefined
    const { nextPage, chatMessages } = answer.getChatList ?? {}
    if (!nextPage) setCompleteId(accountProfileId)
    return formattedMessages(chatMessages)
  }

  async function loadOlder() {
    if (showOlder() || !isPaidRole) return
    if (isLoadMore || completeId === accountProfileId) return
    setIsLoadMore(true)
    const page = await loadPage(Math.floor(messages.length / MESSAGES_PER_PAGE) + 1)
    // The list may have begun anew meanwhile, and the page would leave a gap in it.
    if (page) {
      changeMessages((present) =>
        present.length < messages.length ? present : [...present, ...page],
      )
    }
    setIsLoadMore(false)
  }

  function clearMessages() {
    list.clearMessages()
    setCompleteId('')
  }

  return { messages, changeMessages, clearMessages, isLoadMore, loadOlder, loadPage }
}
