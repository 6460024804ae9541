/** Does nothing, because phones announce a new screen themselves. */
export function useUpdateTitleAndFocus() {}
