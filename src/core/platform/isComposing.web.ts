/**
 * Returns whether a key event belongs to text that is still being composed, such as a Vietnamese word. Safari sends
 * the event after the composition has ended, so only the key code 229 identifies it there.
 */
export const isComposing = (event: KeyboardEvent) => event.isComposing || event.keyCode === 229
