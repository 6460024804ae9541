/**
 * Opens a channel for messages to the app's other tabs. Returns undefined if the user has blocked site data,
 * which makes Firefox throw an error.
 */
export function openTabChannel(name: string): BroadcastChannel | undefined {
  try {
    return new BroadcastChannel(name)
  } catch {
    return undefined
  }
}
