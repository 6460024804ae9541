const CONTROLS = 'input, [tabindex="0"]'

/**
 * Called by a control that takes itself away. Who moves by keys goes on at the next one beside it, or at
 * the nearest before it that is still there.
 */
export function passFocusOn() {
  const leaving = document.querySelector<HTMLElement>(':focus-visible')
  if (!leaving) return
  const controls = [...document.querySelectorAll<HTMLElement>(CONTROLS)]
  const beside = controls.filter((control) => control === leaving.nextElementSibling)
  const before = controls.slice(0, controls.indexOf(leaving)).reverse()

  requestAnimationFrame(() => {
    if (leaving.isConnected) return
    ;[...beside, ...before].find((control) => control.isConnected)?.focus()
  })
}
