import { keepFocus } from '@/components/Input/frameFocus.web'

/** The browser's form; the focus stays at the amount that is typed. */
export const keepPresses = {
  ...keepFocus,
  onClick: (event: { stopPropagation: () => void }) => event.stopPropagation(),
}
