/** Does nothing, because phones have no keyboard focus. */
export const useRestoreFocus = () => {}
