/**
 * Turns off scroll anchoring for the next layout change. Otherwise, the browser would keep the
 * visible messages in place instead of moving them up when the last one grows.
 */
export function pauseScrollAnchoring(field: unknown) {
  let list = field instanceof HTMLElement ? field.parentElement : null
  while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement
  if (!list) return
  const { style } = list
  style.overflowAnchor = 'none'
  setTimeout(() => {
    style.overflowAnchor = ''
  }, LAYOUT_CHANGE_DURATION)
}

const LAYOUT_CHANGE_DURATION = 500
