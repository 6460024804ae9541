/** Moves the focus back into the open modal. The focus is lost when the modal's content is replaced. */
export const restoreModalFocus = () => {
  document.dispatchEvent(new Event('focus'))
}
