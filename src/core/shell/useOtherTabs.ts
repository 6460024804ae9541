/** A phone shows the app once. */
export function useOtherTabs() {}
