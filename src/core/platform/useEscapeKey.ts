/** Does nothing, because phones have no Escape key. */
export function useEscapeKey(_isActive: boolean) {}
