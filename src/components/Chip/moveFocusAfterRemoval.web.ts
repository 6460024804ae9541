const CONTROLS = 'input, [tabindex="0"]'

/** Excludes elements that are fading out, which are marked as `inert`. */
const isAvailable = (control: HTMLElement) => control.isConnected && !control.closest('[inert]')

/**
 * Call this when a press may remove the focused control. If the control disappears, the focus moves to its
 * next sibling or, without one, to the nearest control before it.
 */
export function moveFocusAfterRemoval() {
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
