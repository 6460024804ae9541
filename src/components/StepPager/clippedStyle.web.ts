/**
 * Hides the pages to the left and right of the current one. With `hidden` instead of `clip`, browsers could
 * scroll to a focused control on another page, and the pages would stay shifted.
 */
export const clippedStyle = { overflow: 'clip' } as const
