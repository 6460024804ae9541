import type { KeyDownEvent } from 'react-native'

/**
 * The key that activates a control of each role. Browsers support these keys only for native elements such as
 * `<a>`.
 */
const KEYS: Partial<Record<string, string>> = {
  link: 'Enter',
  checkbox: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
  menuitem: ' ',
  option: ' ',
}

export const pressKeyProps = {
  onKeyDown: (event: KeyDownEvent) => {
    const { target, currentTarget, nativeEvent } = event
    if (!(target instanceof HTMLElement) || target !== currentTarget) return
    if (nativeEvent.key !== KEYS[target.getAttribute('role') ?? '']) return
    event.preventDefault()
    target.click()
  },
}
