import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import type { ChatMessage } from '@/core/types/chat'
import { useOnChange } from '@/core/utils/useOnChange'
import { useReadMarks } from './useReadMarks'

interface Thread {
  threadId?: string
  isGlobal: boolean
  isOpen: boolean
  /** Its first message as it was when the thread was opened. */
  head?: ChatMessage
  messages: readonly ChatMessage[]
}

/** A thread has been read once its messages are there; what comes later, as the user leaves it. */
export function useReadThread({ threadId, isGlobal, isOpen, head, messages }: Thread) {
  const navigation = useNavigation()
  const { markThreadRead } = useReadMarks()
  const handleReadAllThreadMessage = useEffectEvent(() => {
    if (threadId) markThreadRead(threadId, isGlobal, messages)
  })

  const hasNews = isOpen && Boolean(head?.newThreadMessageCount) && messages.length > 1
  useEffect(() => {
    if (hasNews) handleReadAllThreadMessage()
  }, [hasNews])

  const leave = useEffectEvent(() => {
    if (messages.at(-1)?.newThreadMessageCount) handleReadAllThreadMessage()
  })
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        // Also by the device's button or the browser's; with another profile a thread goes by itself.
        if (data.action.type === 'GO_BACK') leave()
      }),
    [navigation],
  )
  useOnChange(isOpen, () => {
    if (!isOpen) leave()
  })
}
