/** Does nothing, because phones have no browser tabs. */
export function useTabSync() {}

export const reloadIfSessionEnded = async () => false

export const isReloadedByOtherTab = () => false
