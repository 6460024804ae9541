import {
  type CSSProperties,
  type KeyboardEvent,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
} from 'react'
import { Text } from '@/components/Text/Text'
import { rowAt, turnByNotches, turnTo } from './turnWheel.web'
import type { WheelProps } from './Wheel'
import { WHEEL_ROW, WHEEL_ROWS } from './wheelSize'

/** The wheel has stopped if there is no scroll event for this many milliseconds. */
const STOP_DELAY = 120

/** A scrollable list that snaps to its rows. Users can turn it by touch, mouse wheel or arrow keys. */
export function Wheel({ items, value, onChange, accessibilityLabel, flex = 1 }: WheelProps) {
  const list = useRef<HTMLDivElement>(null)
  const index = Math.max(
    0,
    items.findIndex((item) => item.value === value),
  )

  useLayoutEffect(() => {
    // If the wheel already shows the value, it may still be moving and must not be interrupted.
    if (list.current && rowAt(list.current) !== index) turnTo(list.current, index)
  }, [index])

  const selectRow = useEffectEvent((row: number) => {
    const item = items[row]
    if (item && item.value !== value) onChange(item.value)
  })

  useEffect(() => {
    const element = list.current
    if (!element) return
    let timer: ReturnType<typeof setTimeout>
    const handleScroll = () => {
      clearTimeout(timer)
      timer = setTimeout(() => selectRow(rowAt(element)), STOP_DELAY)
    }
    element.addEventListener('scroll', handleScroll)
    const stopListening = turnByNotches(element)
    return () => {
      clearTimeout(timer)
      element.removeEventListener('scroll', handleScroll)
      stopListening()
    }
  }, [])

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
      {/* A separate element, because its fading edges would also hide the focus ring. */}
      <div ref={list} tabIndex={-1} style={wheel}>
        {items.map((item) => (
          <div key={item.value} aria-hidden style={rowStyle} onClick={() => onChange(item.value)}>
            <Text type="body0">{item.label}</Text>
          </div>
        ))}
      </div>
    </div>
  )
}

const STEPS: Record<string, number> = { ArrowUp: -1, ArrowDown: 1 }

const fade = 'linear-gradient(transparent, black 45%, black 55%, transparent)'

const wheel: CSSProperties = {
  height: WHEEL_ROW * WHEEL_ROWS,
  paddingBlock: WHEEL_ROW * ((WHEEL_ROWS - 1) / 2),
  boxSizing: 'border-box',
  overflowY: 'scroll',
  overscrollBehavior: 'contain',
  scrollSnapType: 'y mandatory',
  scrollbarWidth: 'none',
  maskImage: fade,
  WebkitMaskImage: fade,
}

const rowStyle: CSSProperties = {
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  height: WHEEL_ROW,
  scrollSnapAlign: 'center',
  cursor: 'pointer',
}
