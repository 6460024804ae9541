import { WHEEL_ROW, WHEEL_ROWS } from './wheelSize'

const GLIDE = { duration: 140, easing: 'ease-out' }

/** The row in the middle of a wheel. */
export const rowAt = (list: HTMLElement) => Math.round(list.scrollTop / WHEEL_ROW)

/**
 * Puts a row in the middle. It is there at once: on a slow way the wheel would pass, and take, the
 * rows in between. From a row in sight it only looks as if the wheel turned.
 */
export function turnTo(list: HTMLElement, row: number) {
  const before = rowAt(list)
  list.scrollTop = row * WHEEL_ROW
  const turned = rowAt(list) - before
  if (Math.abs(turned) > WHEEL_ROWS / 2) return

  const way = [{ translate: `0 ${turned * WHEEL_ROW}px` }, { translate: '0' }]
  const inSight = Array.from(list.children).slice(Math.max(0, row - WHEEL_ROWS), row + WHEEL_ROWS)
  for (const { firstElementChild } of inSight) firstElementChild?.animate(way, GLIDE)
}

/** Turns by one row for a notch of the mouse, where browsers would scroll by several. */
export function turnByNotches(list: HTMLElement) {
  let way = 0

  const turn = (event: WheelEvent) => {
    // With this key the page is zoomed.
    if (event.ctrlKey) return
    event.preventDefault()
    // A touchpad sends pixels in small numbers, a mouse a hundred of them or a few lines.
    const isPixels = event.deltaMode === WheelEvent.DOM_DELTA_PIXEL
    const moved = isPixels ? event.deltaY : event.deltaY * WHEEL_ROW
    way += Math.max(-WHEEL_ROW, Math.min(moved, WHEEL_ROW))
    const rows = Math.trunc(way / WHEEL_ROW)
    way -= rows * WHEEL_ROW
    if (rows !== 0) turnTo(list, rowAt(list) + rows)
  }

  list.addEventListener('wheel', turn, { passive: false })
  return () => list.removeEventListener('wheel', turn)
}
