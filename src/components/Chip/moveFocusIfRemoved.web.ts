const CONTROLS = 'input, [tabindex="0"]'

/** Excludes elements that are still fading out. They are inert. */
const isAvailable = (control: HTMLElement) => control.isConnected && !control.closest('[inert]')

/**
 * Call this when a press may remove the focused control. If it does, the focus moves to the next control
 * beside it, or else to the closest remaining control before it.
 */
export function moveFocusIfRemoved() {
  const focused = document.querySelector<HTMLElement>(':focus-visible')
  if (!focused) return
  const controls = [...document.querySelectorAll<HTMLElement>(CONTROLS)]
  const nextSibling = controls.filter((control) => control === focused.nextElementSibling)
  const previousControls = controls.slice(0, controls.indexOf(focused)).reverse()

  requestAnimationFrame(() => {
    const { activeElement } = document
    const isElsewhere = activeElement !== focused && activeElement !== document.body
    if (isAvailable(focused) || isElsewhere) return
    ;[...nextSibling, ...previousControls].find(isAvailable)?.focus()
  })
}
