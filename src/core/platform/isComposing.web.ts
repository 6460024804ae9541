/**
 * Returns whether a key event belongs to text that is still being composed, such as a Vietnamese word. Safari ends the
 * composition before it sends the event. Only the key code 229 shows the composition there.
 */
export const isComposing = (event: KeyboardEvent) => event.isComposing || event.keyCode === 229
