const CONTROLS = 'input, [tabindex="0"]'

/** What fades out is still in the page, and out of reach. */
const isThere = (control: HTMLElement) => control.isConnected && !control.closest('[inert]')

/**
 * Called by a control whose press may take it away. Who moves by keys then goes on at the next one beside
 * it, or at the nearest before it that is still there.
 */
export function passFocusOn() {
  const leaving = document.querySelector<HTMLElement>(':focus-visible')
  if (!leaving) return
  const controls = [...document.querySelectorAll<HTMLElement>(CONTROLS)]
  const beside = controls.filter((control) => control === leaving.nextElementSibling)
  const before = controls.slice(0, controls.indexOf(leaving)).reverse()

  requestAnimationFrame(() => {
    const { activeElement } = document
    const isElsewhere = activeElement !== leaving && activeElement !== document.body
    if (isThere(leaving) || isElsewhere) return
    ;[...beside, ...before].find(isThere)?.focus()
  })
}
