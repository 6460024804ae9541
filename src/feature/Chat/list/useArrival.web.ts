import { type RefObject, useEffectEvent, useLayoutEffect, useRef } from 'react'
import { isMotionReduced } from '@/core/platform/reducedMotion'
import type { ChatMessage } from '@/core/types/chat'

const endOf = (row?: Element) => (row instanceof HTMLElement ? row.offsetTop + row.offsetHeight : 0)

/**
 * Lets the end of the talk glide up for what has arrived there. Who reads further up sees nothing move, and
 * what the user sends or changes is moved already with all that changes with it.
 */
export function useArrival(
  content: RefObject<HTMLElement | null>,
  messages: readonly ChatMessage[],
) {
  const newestId = messages[0]?._id
  const knownId = useRef(newestId)

  const arrive = useEffectEvent(() => {
    const arrived = messages.findIndex(({ _id }) => _id === knownId.current)
    knownId.current = newestId
    const list = content.current
    const box = list?.parentElement
    if (arrived < 1 || !list || !box || isMotionReduced || box.scrollTop < -1) return
    // The rows of the messages stand behind the one for older messages, the newest last.
    const rows = list.children
    const growth = endOf(rows[messages.length]) - endOf(rows[messages.length - arrived])
    const way = Math.min(growth, list.offsetHeight - box.clientHeight)
    if (way <= 0) return
    // Nothing has been drawn yet, but by then another movement of the list has begun.
    requestAnimationFrame(() => {
      if (list.getAnimations().length) return
      list.animate({ translate: [`0 ${way}px`, '0 0'] }, { duration: 250, easing: 'ease-out' })
    })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another end of the talk counts
  useLayoutEffect(() => arrive(), [newestId])
}
