import { type CSSProperties, useDeferredValue, useImperativeHandle, useRef } from 'react'
import type { MessageListProps, ScrollEvent } from './MessageList'
import { useArrival } from './useArrival.web'

/**
 * The browser's form. A box whose content runs upwards is scrolled from its bottom: what is put above moves
 * nothing, and the order of the page, which keys and screen readers follow, is that of the talk.
 */
export function MessageList({
  ref,
  messages,
  renderMessage,
  top,
  bottom,
  onScroll,
}: MessageListProps) {
  const box = useRef<HTMLDivElement>(null)
  const content = useRef<HTMLDivElement>(null)
  useArrival(content, messages)
  // What is out of sight is drawn after what is not.
  const isWhole = useDeferredValue(true, false)
  const drawn = isWhole ? messages : messages.slice(0, FIRST_SCREEN)

  useImperativeHandle(
    ref,
    () => ({
      scrollToBottom() {
        const { scrollTop = 0, clientHeight = 0 } = box.current ?? {}
        // A long way takes so long that it would not be gone to its end.
        const isNear = -scrollTop < 3 * clientHeight
        box.current?.scrollTo({ top: 0, behavior: isNear ? 'smooth' : 'instant' })
      },
      // Older messages that come on a smooth way up would carry it along, far beyond its end.
      scrollToOffset: (offset) => box.current?.scrollTo({ top: -offset, behavior: 'instant' }),
    }),
    [],
  )

  return (
    <div
      ref={box}
      style={styles.box}
      onScroll={({ currentTarget }) => onScroll(toScrollEvent(currentTarget))}
    >
      <div ref={content} style={styles.content}>
        <div style={styles.top}>{top}</div>
        {drawn.map(renderMessage).reverse()}
        {bottom}
      </div>
    </div>
  )
}

/** No screen shows more at once. */
const FIRST_SCREEN = 20

const toScrollEvent = (box: HTMLElement) =>
  ({
    nativeEvent: {
      contentOffset: { x: 0, y: -box.scrollTop },
      contentSize: { width: box.scrollWidth, height: box.scrollHeight },
      layoutMeasurement: { width: box.clientWidth, height: box.clientHeight },
    },
  }) as ScrollEvent

// Both hold their parts as a View does: what fades out is left at its place within them.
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
  // The browser keeps what it shows in place. Were it this, each page of older messages would go in below
  // it, and who has come to the top would be carried on to the very first message.
  top: { overflowAnchor: 'none' },
} satisfies Record<string, CSSProperties>
