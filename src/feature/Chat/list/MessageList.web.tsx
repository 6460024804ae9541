import { type CSSProperties, useDeferredValue, useImperativeHandle, useRef } from 'react'
import type { MessageListProps, ScrollEvent } from './MessageList'
import { useNewMessageAnimation } from './useNewMessageAnimation.web'

/**
 * The browser version of the list. With `column-reverse`, the scroll position is measured from the
 * bottom, so that adding older messages does not move the visible ones. The DOM order is
 * chronological, as keyboards and screen readers need it.
 */
export function MessageList({
  ref,
  messages,
  renderMessage,
  top,
  bottom,
  onScroll,
}: MessageListProps) {
  const scrollContainer = useRef<HTMLDivElement>(null)
  const content = useRef<HTMLDivElement>(null)
  useNewMessageAnimation(content, messages)
  // Render the first screen of messages immediately, and the others with low priority.
  const isFullyRendered = useDeferredValue(true, false)
  const renderedMessages = isFullyRendered ? messages : messages.slice(0, INITIAL_MESSAGE_COUNT)
  const messageCount = renderedMessages.length

  useImperativeHandle(
    ref,
    () => ({
      scrollToBottom: () => scrollTo(scrollContainer.current, 0),
      scrollToNewest() {
        const list = content.current
        // The first child contains the loading indicator, followed by the messages.
        const newest = list?.children[messageCount]
        const box = scrollContainer.current
        if (!list || !box || !(newest instanceof HTMLElement)) return
        scrollTo(box, Math.min(0, box.clientHeight - (list.offsetHeight - newest.offsetTop)))
      },
      // Do not animate this. If older messages load during the animation, it scrolls far beyond the target.
      scrollToOffset: (offset) =>
        scrollContainer.current?.scrollTo({ top: -offset, behavior: 'instant' }),
    }),
    [messageCount],
  )

  return (
    <div
      ref={scrollContainer}
      style={styles.box}
      onScroll={({ currentTarget }) => onScroll(toScrollEvent(currentTarget))}
    >
      <div ref={content} style={styles.content}>
        <div style={styles.top}>{top}</div>
        {renderedMessages.map(renderMessage).reverse()}
        {bottom}
      </div>
    </div>
  )
}

function scrollTo(box: HTMLElement | null, top: number) {
  if (!box) return
  // Do not animate long distances, because the browser stops before it reaches the end.
  const isNear = top - box.scrollTop < 3 * box.clientHeight
  box.scrollTo({ top, behavior: isNear ? 'smooth' : 'instant' })
}

/** More messages than fit on any screen, so that the user sees no gap. */
const INITIAL_MESSAGE_COUNT = 20

const toScrollEvent = (box: HTMLElement) =>
  ({
    nativeEvent: {
      contentOffset: { x: 0, y: -box.scrollTop },
      contentSize: { width: box.scrollWidth, height: box.scrollHeight },
      layoutMeasurement: { width: box.clientWidth, height: box.clientHeight },
    },
  }) as ScrollEvent

// `position: relative`, which a `View` has by default, keeps elements in place while they fade out.
const styles = {
  box: {
    position: 'relative',
    display: 'flex',
    flexDirection: 'column-reverse',
    flex: 1,
    minHeight: 0,
    overflowY: 'auto',
    overflowX: 'hidden',
    overscrollBehavior: 'contain',
  },
  content: {
    position: 'relative',
    display: 'flex',
    flexDirection: 'column',
    flexShrink: 0,
    minHeight: '100%',
  },
  // Exclude this element from scroll anchoring. Otherwise, each page of older messages would be
  // added below it, and a user at the top would be taken to the very first message.
  top: { overflowAnchor: 'none' },
} satisfies Record<string, CSSProperties>
