import { useEffect, useState } from 'react'
import { TAVI_RO_BOT } from '@/core/constants/assistant'
import type { ChatMessage } from '@/core/types/chat'

/** An answer that has not come by then will not come. */
const LIMIT = 20_000

/**
 * Whether the assistant is seen to type. The next answer ends it in the very draw that shows the answer:
 * a moment later the indicator would be pushed down by it, and be seen over it.
 */
export function useTypingIndicator(messages: readonly ChatMessage[]) {
  const lastAnswerId = messages.find(({ user }) => user._id === TAVI_RO_BOT._id)?._id
  const [typing, setTyping] = useState<{ after?: string }>()

  useEffect(() => {
    if (!typing) return
    const timer = setTimeout(() => setTyping(undefined), LIMIT)
    return () => clearTimeout(timer)
  }, [typing])

  return {
    isTyping: typing !== undefined && typing.after === lastAnswerId,
    setTyping: (isTyping: boolean) => setTyping(isTyping ? { after: lastAnswerId } : undefined),
  }
}
