/** On a phone a screen reader goes on to the new content by itself. */
export function regainFocus() {}
