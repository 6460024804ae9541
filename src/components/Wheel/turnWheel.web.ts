import { VISIBLE_WHEEL_ROWS } from './wheelSize'

const ANIMATION = { duration: 140, easing: 'ease-out' }

/** Returns the index of the row in the middle of a wheel. */
export const getMiddleRowIndex = (list: HTMLElement, rowHeight: number) =>
  Math.round(list.scrollTop / rowHeight)

/**
 * Jumps to a row and then animates the movement. Smooth scrolling would pass the rows in between, and the
 * wheel would select them.
 */
export function jumpToRow(list: HTMLElement, row: number, rowHeight: number) {
  const previousRow = getMiddleRowIndex(list, rowHeight)
  list.scrollTop = row * rowHeight
  const distance = getMiddleRowIndex(list, rowHeight) - previousRow
  if (Math.abs(distance) > VISIBLE_WHEEL_ROWS / 2) return

  const keyframes = [{ translate: `0 ${distance * rowHeight}px` }, { translate: '0' }]
  const visibleRows = Array.from(list.children).slice(
    Math.max(0, row - VISIBLE_WHEEL_ROWS),
    row + VISIBLE_WHEEL_ROWS,
  )
  for (const { firstElementChild } of visibleRows) firstElementChild?.animate(keyframes, ANIMATION)
}

/**
 * Turns the wheel by one row for each notch of the mouse wheel. Browsers would scroll several rows. Returns a
 * function that removes the listener.
 */
export function addMouseWheelListener(list: HTMLElement, rowHeight: number) {
  let remainder = 0

  const handleWheel = (event: WheelEvent) => {
    // With Ctrl, the mouse wheel zooms the page.
    if (event.ctrlKey) return
    event.preventDefault()
    // Touchpads send a few pixels at a time. A mouse sends about 100 pixels or a few lines.
    const isPixels = event.deltaMode === WheelEvent.DOM_DELTA_PIXEL
    const delta = isPixels ? event.deltaY : event.deltaY * rowHeight
    remainder += Math.max(-rowHeight, Math.min(delta, rowHeight))
    const rows = Math.trunc(remainder / rowHeight)
    remainder -= rows * rowHeight
    if (rows !== 0) jumpToRow(list, getMiddleRowIndex(list, rowHeight) + rows, rowHeight)
  }

  list.addEventListener('wheel', handleWheel, { passive: false })
  return () => list.removeEventListener('wheel', handleWheel)
}
