/** Not needed on phones, where screen readers move to new content themselves. */
export function restoreModalFocus() {}
