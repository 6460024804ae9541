/** Not needed on phones, where screen readers announce a new screen themselves. */
export function useUpdateTitleAndFocus() {}
