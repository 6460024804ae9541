import { useEffect, useEffectEvent, useState } from 'react'

export interface TypewriterOptions {
  content: string
  /** Called with each character when it appears. */
  onTyped?: (character: string, index: number) => void
  onTypingEnd?: () => void
  /** The limits of the random pause between two characters, in milliseconds. */
  minDelay?: number
  maxDelay?: number
  /** Shows a new text at once and then deletes it from the end. */
  backspaceEffect?: boolean
}

/** Returns the visible part of `content`. The initial text appears at once, and each new text is typed. */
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
  // An effect would run too late: the whole new text would be visible for a moment.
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
