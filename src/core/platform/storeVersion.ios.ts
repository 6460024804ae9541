import { getConfigValue } from './buildConfig'

const STORE = 'https://itunes.apple.com/lookup'

/**
 * Returns the latest version in the App Store, or an empty string if the app is not in the store. Rejects if
 * the store does not respond.
 */
export async function fetchStoreVersion(): Promise<string> {
  const id = getConfigValue('APPSTORE_ID')
  if (!id) return ''
  const response = await fetch(`${STORE}?id=${encodeURIComponent(id)}`, { cache: 'no-store' })
  const { results }: { results?: { version?: string }[] } = await response.json()
  const version = results?.[0]?.version
  if (!version) throw new Error('The store names no version')
  return version
}
