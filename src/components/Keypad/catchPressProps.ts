/**
 * Stops touches between the keys of a keypad. Otherwise, the view behind the keypad would receive them and
 * close it.
 */
export const catchPressProps = { onStartShouldSetResponder: () => true }
