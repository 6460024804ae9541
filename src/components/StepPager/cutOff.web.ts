/**
 * Who presses a control while its screen is still sliding in gives it the focus beyond the edge. The browser
 * would scroll the pages towards it for good: what is only hidden can be scrolled, what is clipped cannot.
 */
export const cutOff = { overflow: 'clip' } as const
