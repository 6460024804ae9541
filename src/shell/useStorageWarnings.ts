/** Not needed on phones, which always keep the app's records. */
export function useStorageWarnings() {}
