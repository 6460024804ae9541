import type { BlurEvent } from 'react-native'

/**
 * For the button at the right edge of a field, which is visible only while the field is focused. Without
 * this, pressing the mouse button blurs the field and hides the button before the click arrives.
 */
export const keepFocusProps = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
}

/** Excludes a button from the tab order, so that Tab moves to the next field. */
export const skipTabProps = { tabIndex: -1 }

/** Returns whether the focus moved to another element in the same frame, for example by Tab. */
export const isFocusInside = (frame: unknown, { nativeEvent }: BlurEvent) =>
  frame instanceof Element &&
  'relatedTarget' in nativeEvent &&
  nativeEvent.relatedTarget instanceof Element &&
  frame.contains(nativeEvent.relatedTarget)
