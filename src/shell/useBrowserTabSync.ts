/** Not needed on phones, where the app cannot be open twice. */
export function useBrowserTabSync() {}

export const reloadIfSessionEnded = async () => false

export const isReloadedByOtherTab = () => false
