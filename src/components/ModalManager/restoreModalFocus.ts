/** Does nothing on phones, where screen readers move to the new content by themselves. */
export function restoreModalFocus() {}
