import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import type { ChatMessage } from '@/core/types/chat'
import { useOnChange } from '@/core/utils/useOnChange'
import { useMarkMessagesAsRead } from './useMarkMessagesAsRead'

interface ThreadState {
  threadId?: string
  isGlobal: boolean
  isOpen: boolean
  /**
   * The thread's first message. Its number of unread replies dates from when the thread was opened.
   */
  firstMessage?: ChatMessage
  messages: readonly ChatMessage[]
}

/**
 * Marks a thread as read when its messages have loaded. Messages that arrive later are marked when
 * the user leaves the thread.
 */
export function useMarkThreadAsRead({
  threadId,
  isGlobal,
  isOpen,
  firstMessage,
  messages,
}: ThreadState) {
  const navigation = useNavigation()
  const { markThreadRead } = useMarkMessagesAsRead()
  const handleReadAllThreadMessage = useEffectEvent(() => {
    if (threadId) markThreadRead(threadId, isGlobal, messages)
  })

  const hasUnreadReplies =
    isOpen && Boolean(firstMessage?.newThreadMessageCount) && messages.length > 1
  useEffect(() => {
    if (hasUnreadReplies) handleReadAllThreadMessage()
  }, [hasUnreadReplies])

  const markNewReplies = useEffectEvent(() => {
    if (messages.at(-1)?.newThreadMessageCount) handleReadAllThreadMessage()
  })
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        // The back buttons of the device and the browser also cause this action. A change of the
        // profile closes the thread with a different action.
        if (data.action.type === 'GO_BACK') markNewReplies()
      }),
    [navigation],
  )
  useOnChange(isOpen, () => {
    if (!isOpen) markNewReplies()
  })
}
