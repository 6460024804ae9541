import {
  type CSSProperties,
  type KeyboardEvent,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
} from 'react'
import { Text } from '@/components/Text/Text'
import { addMouseWheelListener, getMiddleRowIndex, jumpToRow } from './turnWheel.web'
import type { WheelItem, WheelProps } from './Wheel'
import { VISIBLE_WHEEL_ROWS, WHEEL_ROW_HEIGHT } from './wheelSize'

/** In milliseconds. The wheel has stopped if no scroll event arrives for this long. */
const STOP_DELAY = 120

/**
 * A wheel that the user turns to select an item. Users can swipe, scroll with the mouse or press the arrow
 * keys.
 */
export function Wheel({
  items,
  value,
  onChange,
  accessibilityLabel,
  flex = 1,
  rowHeight = WHEEL_ROW_HEIGHT,
  visibleRows = VISIBLE_WHEEL_ROWS,
  renderRow = renderLabel,
}: WheelProps) {
  const list = useRef<HTMLDivElement>(null)
  const index = Math.max(
    0,
    items.findIndex((item) => item.value === value),
  )

  useLayoutEffect(() => {
    // Does not interrupt a turning wheel that already shows the new value.
    if (list.current && getMiddleRowIndex(list.current, rowHeight) !== index)
      jumpToRow(list.current, index, rowHeight)
  }, [index, rowHeight])

  const selectRow = useEffectEvent((row: number) => {
    const item = items[row]
    if (item && item.value !== value) onChange(item.value)
  })

  useEffect(() => {
    const element = list.current
    if (!element) return
    let timer: ReturnType<typeof setTimeout>
    let isTurning = false
    const selectMiddleRow = () => {
      clearTimeout(timer)
      isTurning = false
      selectRow(getMiddleRowIndex(element, rowHeight))
    }
    const handleScroll = () => {
      clearTimeout(timer)
      isTurning = true
      timer = setTimeout(selectMiddleRow, STOP_DELAY)
    }
    // Users may press "Done" before the wheel has stopped. Select the row first, or "Done" would use the old value.
    const handlePress = ({ target }: PointerEvent) => {
      if (isTurning && !element.contains(target as Node)) selectMiddleRow()
    }
    element.addEventListener('scroll', handleScroll)
    document.addEventListener('pointerdown', handlePress, true)
    const stopListening = addMouseWheelListener(element, rowHeight)
    return () => {
      clearTimeout(timer)
      element.removeEventListener('scroll', handleScroll)
      document.removeEventListener('pointerdown', handlePress, true)
      stopListening()
    }
  }, [rowHeight])

  const handleKeyDown = (event: KeyboardEvent) => {
    const step = STEPS[event.key]
    if (!step) return
    event.preventDefault()
    const next = items[index + step]
    if (next) onChange(next.value)
  }

  return (
    <div
      role="spinbutton"
      tabIndex={0}
      aria-label={accessibilityLabel}
      aria-valuenow={value}
      aria-valuetext={items[index]?.label}
      onKeyDown={handleKeyDown}
      style={{ position: 'relative', flex }}
    >
      {/* Only this inner element fades out at its edges. Otherwise, the focus ring would fade out too. */}
      <div ref={list} tabIndex={-1} style={createWheelStyle(rowHeight, visibleRows)}>
        {items.map((item) => (
          <div
            key={item.value}
            aria-hidden
            style={{ ...rowStyle, height: rowHeight }}
            onClick={() => onChange(item.value)}
          >
            {renderRow(item)}
          </div>
        ))}
      </div>
    </div>
  )
}

const renderLabel = ({ label }: WheelItem) => <Text type="body0">{label}</Text>

const STEPS: Record<string, number> = { ArrowUp: -1, ArrowDown: 1 }

const fade = 'linear-gradient(transparent, black 45%, black 55%, transparent)'

const createWheelStyle = (rowHeight: number, visibleRows: number): CSSProperties => ({
  height: rowHeight * visibleRows,
  paddingBlock: rowHeight * ((visibleRows - 1) / 2),
  boxSizing: 'border-box',
  overflowY: 'scroll',
  overscrollBehavior: 'contain',
  scrollSnapType: 'y mandatory',
  scrollbarWidth: 'none',
  ...(visibleRows > 1 && { maskImage: fade, WebkitMaskImage: fade }),
})

const rowStyle: CSSProperties = {
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  scrollSnapAlign: 'center',
  cursor: 'pointer',
}
