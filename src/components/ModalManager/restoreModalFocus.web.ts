/** Makes the open modal take the focus again, which was lost together with the previous content. */
export const restoreModalFocus = () => {
  document.dispatchEvent(new Event('focus'))
}
