import type { KeyDownEvent } from 'react-native'

/** The keys that a browser leaves without effect on what it knows only by its role. */
const KEYS: Partial<Record<string, string>> = {
  link: 'Enter',
  checkbox: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
  menuitem: ' ',
  option: ' ',
}

export const pressKeys = {
  onKeyDown: (event: KeyDownEvent) => {
    const { target, currentTarget, nativeEvent } = event
    if (!(target instanceof HTMLElement) || target !== currentTarget) return
    if (nativeEvent.key !== KEYS[target.getAttribute('role') ?? '']) return
    event.preventDefault()
    target.click()
  },
}
