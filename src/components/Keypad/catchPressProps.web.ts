import { keepFocusProps } from '@/components/Input/frameFocus.web'

/** Catches clicks between two keys, which would close the keypad, and keeps the focus on the edited amount. */
export const catchPressProps = {
  ...keepFocusProps,
  onClick: (event: { stopPropagation: () => void }) => event.stopPropagation(),
}
