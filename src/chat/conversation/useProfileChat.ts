import { useState } from 'react'
import { useConvertRecords } from '@/chat/sync/useConvertRecords'
import { useRole } from '@/core/session/useRole'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getMessages } from '@/core/store/selectors/caching'
import { MESSAGES_PER_PAGE, useMutationGetChatList } from '@/data/chat/useChatAPI'
import { useMainChatMessages } from './useMainChatMessages'

/** Returns the main chat of the selected profile. Loads messages from the server if they are not cached. */
export function useProfileChat(isShown: boolean) {
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const { isPaidRole } = useRole()
  const convertRecords = useConvertRecords()
  const { mutateAsync: getPage } = useMutationGetChatList()
  const [isLoadMore, setIsLoadMore] = useState(false)
  /** The id of the profile whose chat has been loaded completely. */
  const [fullyLoadedId, setFullyLoadedId] = useState('')
  const list = useMainChatMessages({ id: accountProfileId, getCached: getMessages, isShown })
  const { messages, changeMessages, showOlder } = list

  /** Returns `undefined` if the request failed or the user has selected another profile. */
  async function loadPage(page: number) {
    const answer = await getPage({ chatFilter: { accountProfileId }, page }).catch(() => undefined)
    if (!answer || getSelectedProfileId() !== accountProfileId) return undefined
    const { nextPage, chatMessages } = answer.getChatList ?? {}
    if (!nextPage) setFullyLoadedId(accountProfileId)
    return convertRecords(chatMessages)
  }

  async function loadOlder() {
    if (showOlder() || !isPaidRole) return
    if (isLoadMore || fullyLoadedId === accountProfileId) return
    setIsLoadMore(true)
    const page = await loadPage(Math.floor(messages.length / MESSAGES_PER_PAGE) + 1)
    // If the list was reset during the request, some messages before this page would be missing.
    if (page) {
      changeMessages((current) =>
        current.length < messages.length ? current : [...current, ...page],
      )
    }
    setIsLoadMore(false)
  }

  function clearMessages() {
    list.clearMessages()
    setFullyLoadedId('')
  }

  return { messages, changeMessages, clearMessages, isLoadMore, loadOlder, loadPage }
}
