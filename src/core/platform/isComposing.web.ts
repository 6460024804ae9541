/**
 * Returns whether a key event belongs to a word that is still being composed, for example in Vietnamese. In
 * Safari, `isComposing` is already false at that time, but the key code is 229.
 */
export const isComposing = (event: KeyboardEvent) => event.isComposing || event.keyCode === 229
