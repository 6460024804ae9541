/** A touch between two keys is the keypad's: what it stands in would close it. */
export const keepPresses = { onStartShouldSetResponder: () => true }
