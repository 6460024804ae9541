/**
 * Returns false for elements that are hidden with `display: none`. Replaces `checkVisibility`, which Safari
 * lacks before version 17.4.
 */
export const isRendered = (element: Element) => element.getClientRects().length > 0
