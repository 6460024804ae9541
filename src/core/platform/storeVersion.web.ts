/** Returns an empty string, because the web app is in no store and always up to date. */
export async function fetchStoreVersion(): Promise<string> {
  return ''
}
