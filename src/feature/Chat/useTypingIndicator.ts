import { useEffect, useState } from 'react'
import { useIsModelLoaded } from '@/chat/understand/useIsModelLoaded'
import { useAppSelector } from '@/core/store/hooks'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant } from '@/core/utils/chatMessages'

/** In milliseconds. The typing indicator disappears if there is no reply by then. */
const MAX_TYPING_DURATION = 20_000

/**
 * Controls the typing indicator. It disappears in the same render in which the reply appears. If an
 * effect hid it, both would be visible for a moment.
 */
export function useTypingIndicator(messages: readonly ChatMessage[]) {
  const lastReplyId = messages.find(isFromAssistant)?._id
  const [pendingReply, setTyping] = useState<{ previousReplyId?: string }>()
  const isModelLoaded = useIsModelLoaded()
  // The assistant cannot process messages until the model's weights have loaded. Show the indicator
  // until then, however long it takes.
  const isWaitingForWeights = useAppSelector(
    ({ outbox }) =>
      !isModelLoaded &&
      outbox.unanswered.some(
        ({ message, isSending }) => isSending && messages.some(({ _id }) => _id === message._id),
      ),
  )

  useEffect(() => {
    if (!pendingReply) return
    const timer = setTimeout(() => setTyping(undefined), MAX_TYPING_DURATION)
    return () => clearTimeout(timer)
  }, [pendingReply])

  return {
    isTyping:
      isWaitingForWeights ||
      (pendingReply !== undefined && pendingReply.previousReplyId === lastReplyId),
    setTyping: (isTyping: boolean) =>
      setTyping(isTyping ? { previousReplyId: lastReplyId } : undefined),
  }
}
