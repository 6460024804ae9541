import { type CSSProperties, useImperativeHandle, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import type { MessageListProps } from './MessageList'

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
  onMomentumScrollEnd,
}: MessageListProps) {
  const box = useRef<HTMLDivElement>(null)

  useImperativeHandle(ref, () => {
    const scrollToOffset = (offset: number) =>
      box.current?.scrollTo({ top: -offset, behavior: 'smooth' })
    return { scrollToBottom: () => scrollToOffset(0), scrollToOffset }
  }, [])

  return (
    <div
      ref={box}
      style={styles.box}
      onScroll={({ currentTarget }) => {
        const event = toScrollEvent(currentTarget)
        onScroll(event)
        onMomentumScrollEnd(event)
      }}
    >
      <div style={styles.content}>
        {top}
        {messages.map(renderMessage).reverse()}
        {bottom}
      </div>
    </div>
  )
}

const toScrollEvent = (box: HTMLElement) =>
  ({
    nativeEvent: {
      contentOffset: { x: 0, y: -box.scrollTop },
      contentSize: { width: box.scrollWidth, height: box.scrollHeight },
      layoutMeasurement: { width: box.clientWidth, height: box.clientHeight },
    },
  }) as NativeSyntheticEvent<NativeScrollEvent>

const styles = {
  box: {
    display: 'flex',
    flexDirection: 'column-reverse',
    flex: 1,
    minHeight: 0,
    overflowY: 'auto',
    overflowX: 'hidden',
    overscrollBehavior: 'contain',
  },
  content: { display: 'flex', flexDirection: 'column', flexShrink: 0, minHeight: '100%' },
} satisfies Record<string, CSSProperties>
