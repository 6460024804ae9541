/**
 * Whoever has scrolled a browser's list is shown the same part of it, whatever is added below. For the
 * next change that is turned off.
 */
export function letListMove(field: unknown) {
  let list = field instanceof HTMLElement ? field.parentElement : null
  while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement
  if (!list) return
  const { style } = list
  style.overflowAnchor = 'none'
  setTimeout(() => {
    style.overflowAnchor = ''
  }, CHANGE_TIME)
}

const CHANGE_TIME = 500
