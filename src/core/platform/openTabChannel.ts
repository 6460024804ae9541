/**
 * Opens a channel to the app's other tabs. Returns undefined if the user has blocked site data, because Firefox
 * throws an error then.
 */
export function openTabChannel(name: string): BroadcastChannel | undefined {
  try {
    return new BroadcastChannel(name)
  } catch {
    return undefined
  }
}
