/**
 * Returns whether an element is part of the layout, unlike with `display: none`. `checkVisibility` is missing
 * in Safari before 17.4.
 */
export const isRendered = (element: Element) => element.getClientRects().length > 0
