import { type RefObject, useEffectEvent, useLayoutEffect, useRef } from 'react'
import { isMotionReduced } from '@/core/platform/reducedMotion'
import type { ChatMessage } from '@/core/types/chat'

const getBottom = (row?: Element) =>
  row instanceof HTMLElement ? row.offsetTop + row.offsetHeight : 0

/**
 * Animates the list when new messages arrive at the bottom. Does nothing if the user has scrolled
 * up. Messages that the user sends have their own animation.
 */
export function useNewMessageAnimation(
  content: RefObject<HTMLElement | null>,
  messages: readonly ChatMessage[],
) {
  const newestId = messages[0]?._id
  const previousNewestId = useRef(newestId)

  const animateNewMessages = useEffectEvent(() => {
    const newMessageCount = messages.findIndex(({ _id }) => _id === previousNewestId.current)
    previousNewestId.current = newestId
    const list = content.current
    const scrollContainer = list?.parentElement
    if (
      newMessageCount < 1 ||
      !list ||
      !scrollContainer ||
      isMotionReduced ||
      scrollContainer.scrollTop < -1
    )
      return
    // The first child contains the loading indicator, followed by the messages. The newest one is last.
    const rows = list.children
    const addedHeight =
      getBottom(rows[messages.length]) - getBottom(rows[messages.length - newMessageCount])
    const distance = Math.min(addedHeight, list.offsetHeight - scrollContainer.clientHeight)
    if (distance <= 0) return
    // Wait for the next frame, and skip the animation if another one has started by then.
    requestAnimationFrame(() => {
      if (list.getAnimations().length) return
      list.animate({ translate: [`0 ${distance}px`, '0 0'] }, { duration: 250, easing: 'ease-out' })
    })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when there is a new message
  useLayoutEffect(() => animateNewMessages(), [newestId])
}
