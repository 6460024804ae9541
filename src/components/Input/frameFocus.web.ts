import type { BlurEvent } from 'react-native'

/**
 * For the button at the right end of a field, which shows only while the field has the focus: a
 * browser would take that away before the click arrives, and the button with it.
 */
export const keepFocus = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
}

/** For a button that who has a Tab key can do without: the key leads on to the next field. */
export const leftOutByTab = { tabIndex: -1 }

/** Whether the focus only moved between the field and its button, as the Tab key does. */
export const staysInside = (frame: unknown, { nativeEvent }: BlurEvent) =>
  frame instanceof Element &&
  'relatedTarget' in nativeEvent &&
  nativeEvent.relatedTarget instanceof Element &&
  frame.contains(nativeEvent.relatedTarget)
