/** Does nothing, because phones have no browser tabs. */
export function useBrowserTabSync() {}

export const reloadIfSessionEnded = async () => false

export const isReloadedByOtherTab = () => false
