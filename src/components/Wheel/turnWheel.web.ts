import { VISIBLE_WHEEL_ROWS } from './wheelSize'

const ANIMATION = { duration: 140, easing: 'ease-out' }

/** Returns the index of the selected row, which is in the middle of the wheel. */
export const getMiddleRowIndex = (list: HTMLElement, rowHeight: number) =>
  Math.round(list.scrollTop / rowHeight)

/**
 * Selects a row at once and then animates the movement. With smooth scrolling, the wheel would select all
 * rows in between.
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
 * Makes the mouse wheel turn the wheel by one row per notch, because browsers would scroll several rows.
 * Returns a function that removes the listener.
 */
export function addMouseWheelListener(list: HTMLElement, rowHeight: number) {
  let remainder = 0

  const handleWheel = (event: WheelEvent) => {
    // Ctrl and the mouse wheel zoom the page.
    if (event.ctrlKey) return
    event.preventDefault()
    // Touchpads report many small movements in pixels. A mouse reports about 100 pixels or a few lines per notch.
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
