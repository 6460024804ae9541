/** On a phone a press beside a field does not take its focus. */
export const keepFocus = {}
