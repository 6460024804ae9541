/** A phone's system has no such key. */
export function useEscape(_isActive: boolean) {}
