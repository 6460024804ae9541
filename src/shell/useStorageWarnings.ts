/** Does nothing, because phones always store the records. */
export function useStorageWarnings() {}
