import { useEffect, useEffectEvent, useState } from 'react'

export interface TypingOptions {
  content: string
  /** Called with each character as it shows. */
  onTyped?: (character: string, index: number) => void
  onTypingEnd?: () => void
  /** Each pause between two characters is a new one within these bounds, in milliseconds. */
  minDelay?: number
  maxDelay?: number
  /** A new text shows whole and is taken away from its end. */
  backspaceEffect?: boolean
}

/** The part of `content` to show. What is there at first shows whole: only a new text is typed. */
export function useTyping({
  content,
  onTyped,
  onTypingEnd,
  minDelay = 10,
  maxDelay = 100,
  backspaceEffect = false,
}: TypingOptions) {
  const characters = Array.from(content)
  const [typing, setTyping] = useState({ content, position: characters.length })
  // Not in an effect: a new text would show whole for a moment.
  if (typing.content !== content) {
    setTyping({ content, position: backspaceEffect ? characters.length : 0 })
  }

  const { position } = typing
  const next = position + (backspaceEffect ? -1 : 1)

  const type = useEffectEvent(() => {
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
    const timer = type()
    return () => clearTimeout(timer)
  }, [content, position])

  return characters.slice(0, backspaceEffect ? position : position + 1).join('')
}
