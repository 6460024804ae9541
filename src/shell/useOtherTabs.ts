/** Does nothing, because phones have no browser tabs. */
export function useOtherTabs() {}

export const startAnewWhenOver = async () => false

export const isReloadedByOtherTab = () => false
