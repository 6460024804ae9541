import { keepFocusProps } from '@/components/Input/frameFocus.web'

/** Stops clicks between the keys of a keypad from closing it, and keeps the focus on the amount. */
export const catchPressProps = {
  ...keepFocusProps,
  onClick: (event: { stopPropagation: () => void }) => event.stopPropagation(),
}
