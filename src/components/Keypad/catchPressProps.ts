/** Catches touches between two keys. The view around the keypad would close it. */
export const catchPressProps = { onStartShouldSetResponder: () => true }
