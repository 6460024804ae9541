/** Makes the open modal take the focus again, which was lost together with the previous content. */
export const regainFocus = () => {
  document.dispatchEvent(new Event('focus'))
}
