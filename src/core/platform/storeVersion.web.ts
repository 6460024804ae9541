/** A page is in no store and always the newest. */
export async function fetchStoreVersion(): Promise<string> {
  return ''
}
