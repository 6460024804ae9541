/**
 * Returns whether the element has a layout box, as opposed to `display: none`. Replaces `checkVisibility`, which
 * Safari lacks before 17.4.
 */
export const isRendered = (element: Element) => element.getClientRects().length > 0
