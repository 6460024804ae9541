/**
 * For the buttons inside a field's frame: a browser would take the focus from the field before the
 * click arrives, and the button, which shows only while the field has it, would be gone.
 */
export const keepFocus = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
}
