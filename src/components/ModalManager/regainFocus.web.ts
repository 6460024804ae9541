/** Has the guard of the open modal look where the focus is: it went with the content that is gone. */
export const regainFocus = () => {
  document.dispatchEvent(new Event('focus'))
}
