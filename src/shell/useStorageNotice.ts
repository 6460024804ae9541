/** A phone always keeps what is recorded. */
export function useStorageNotice() {}
