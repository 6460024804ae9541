/**
 * When the user presses a control in a page that is still sliding in, the browser would scroll to the
 * control, and the pages would stay shifted. Hidden overflow can be scrolled, clipped overflow cannot.
 */
export const clippedStyle = { overflow: 'clip' } as const
