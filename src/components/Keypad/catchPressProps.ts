/** Catches touches between two keys. Otherwise, the view around the keypad would receive them and close it. */
export const catchPressProps = { onStartShouldSetResponder: () => true }
