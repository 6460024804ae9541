/** Does nothing, because phones have no Escape key. */
export function useEscape(_isActive: boolean) {}
