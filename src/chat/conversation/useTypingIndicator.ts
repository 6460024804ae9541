import { useEffect, useState } from 'react'

/** An answer that has not come by then will not come. */
const LIMIT = 20_000

/** Whether the assistant is seen to type. */
export function useTypingIndicator() {
  const [since, setSince] = useState(0)

  useEffect(() => {
    if (!since) return
    const timer = setTimeout(() => setSince(0), LIMIT)
    return () => clearTimeout(timer)
  }, [since])

  return {
    isTyping: since > 0,
    setTyping: (isTyping: boolean) => setSince(isTyping ? Date.now() : 0),
  }
}
