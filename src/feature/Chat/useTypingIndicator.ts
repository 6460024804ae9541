import { useEffect, useState } from 'react'
import { useHasWeights } from '@/chat/understand/useHasWeights'
import { useAppSelector } from '@/core/store/hooks'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant } from '@/core/utils/chatMessages'

/** An answer that has not come by then will not come. */
const LIMIT = 20_000

/**
 * Whether the assistant is seen to type. The next answer ends it in the very draw that shows the answer:
 * a moment later the indicator would be pushed down by it, and be seen over it.
 */
export function useTypingIndicator(messages: readonly ChatMessage[]) {
  const lastAnswerId = messages.find(isFromAssistant)?._id
  const [typing, setTyping] = useState<{ after?: string }>()
  const hasWeights = useHasWeights()
  // However long it takes until one of them can be read.
  const isLearning = useAppSelector(
    ({ outbox }) =>
      !hasWeights &&
      outbox.unanswered.some(
        ({ message, isSending }) => isSending && messages.some(({ _id }) => _id === message._id),
      ),
  )

  useEffect(() => {
    if (!typing) return
    const timer = setTimeout(() => setTyping(undefined), LIMIT)
    return () => clearTimeout(timer)
  }, [typing])

  return {
    isTyping: isLearning || (typing !== undefined && typing.after === lastAnswerId),
    setTyping: (isTyping: boolean) => setTyping(isTyping ? { after: lastAnswerId } : undefined),
  }
}
