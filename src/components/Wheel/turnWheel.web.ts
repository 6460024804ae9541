import { WHEEL_ROW, WHEEL_ROWS } from './wheelSize'

const ANIMATION = { duration: 140, easing: 'ease-out' }

/** Returns the index of the row in the middle of a wheel. */
export const rowAt = (list: HTMLElement) => Math.round(list.scrollTop / WHEEL_ROW)

/**
 * Jumps to a row and then animates the movement. Smooth scrolling would pass the rows in between, and the
 * wheel would select them.
 */
export function turnTo(list: HTMLElement, row: number) {
  const previousRow = rowAt(list)
  list.scrollTop = row * WHEEL_ROW
  const distance = rowAt(list) - previousRow
  if (Math.abs(distance) > WHEEL_ROWS / 2) return

  const keyframes = [{ translate: `0 ${distance * WHEEL_ROW}px` }, { translate: '0' }]
  const visibleRows = Array.from(list.children).slice(
    Math.max(0, row - WHEEL_ROWS),
    row + WHEEL_ROWS,
  )
  for (const { firstElementChild } of visibleRows) firstElementChild?.animate(keyframes, ANIMATION)
}

/** Turns the wheel by one row for each notch of the mouse wheel. Browsers would scroll several rows. */
export function turnByNotches(list: HTMLElement) {
  let remainder = 0

  const handleWheel = (event: WheelEvent) => {
    // With Ctrl, the mouse wheel zooms the page.
    if (event.ctrlKey) return
    event.preventDefault()
    // Touchpads send a few pixels at a time. A mouse sends about 100 pixels or a few lines.
    const isPixels = event.deltaMode === WheelEvent.DOM_DELTA_PIXEL
    const delta = isPixels ? event.deltaY : event.deltaY * WHEEL_ROW
    remainder += Math.max(-WHEEL_ROW, Math.min(delta, WHEEL_ROW))
    const rows = Math.trunc(remainder / WHEEL_ROW)
    remainder -= rows * WHEEL_ROW
    if (rows !== 0) turnTo(list, rowAt(list) + rows)
  }

  list.addEventListener('wheel', handleWheel, { passive: false })
  return () => list.removeEventListener('wheel', handleWheel)
}
