import { useEffect, useEffectEvent, useState } from 'react'

export interface TypewriterOptions {
  content: string
  /** Called each time another character appears. */
  onTyped?: (character: string, index: number) => void
  onTypingEnd?: () => void
  /** The pause between two characters is random. These are its limits in milliseconds. */
  minDelay?: number
  maxDelay?: number
  /** Reverses the effect: the whole text appears and is then deleted character by character. */
  backspaceEffect?: boolean
}

/**
 * Returns the part of `content` that has been typed so far. The first text appears at once. When `content`
 * changes, the new text is typed.
 */
export function useTypewriter({
  content,
  onTyped,
  onTypingEnd,
  minDelay = 10,
  maxDelay = 100,
  backspaceEffect = false,
}: TypewriterOptions) {
  const characters = Array.from(content)
  const [typing, setTyping] = useState({ content, position: characters.length })
  // Updates the state while rendering. An effect would run too late, and the whole new text would flash.
  if (typing.content !== content) {
    setTyping({ content, position: backspaceEffect ? characters.length : 0 })
  }

  const { position } = typing
  const next = position + (backspaceEffect ? -1 : 1)

  const typeNext = useEffectEvent(() => {
    const character = characters[position]
    if (character !== undefined) onTyped?.(character, position)
    if (characters[next] === undefined) {
      onTypingEnd?.()
      return
    }
    const pause = Math.round(minDelay + Math.random() * (maxDelay - minDelay))
    return setTimeout(() => setTyping({ content, position: next }), pause)
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: each position of each text is typed once
  useEffect(() => {
    const timer = typeNext()
    return () => clearTimeout(timer)
  }, [content, position])

  return characters.slice(0, backspaceEffect ? position : position + 1).join('')
}
