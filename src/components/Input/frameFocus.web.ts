import type { BlurEvent } from 'react-native'

/**
 * Keeps the focus in a text field when the user clicks the button at its right edge. Without this, the field
 * would lose the focus and hide the button before the click arrives.
 */
export const keepFocusProps = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
}

/** Makes the Tab key skip a button and move to the next field. */
export const skipTabProps = { tabIndex: -1 }

/** Returns whether the focus stays in the same frame when a field loses it, for example after pressing Tab. */
export const isFocusInside = (frame: unknown, { nativeEvent }: BlurEvent) =>
  frame instanceof Element &&
  'relatedTarget' in nativeEvent &&
  nativeEvent.relatedTarget instanceof Element &&
  frame.contains(nativeEvent.relatedTarget)
