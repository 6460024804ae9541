/** A phone shows the app once. */
export function useOtherTabs() {}

export const startAnewWhenOver = async () => false
