import { getConfigValue } from './buildConfig'

const STORE = 'https://itunes.apple.com/lookup'

/** The newest version in the store, "" for an app that is in none. Rejects without an answer. */
export async function fetchStoreVersion(): Promise<string> {
  const id = getConfigValue('APPSTORE_ID')
  if (!id) return ''
  const answer = await fetch(`${STORE}?id=${encodeURIComponent(id)}`, { cache: 'no-store' })
  const { results }: { results?: { version?: string }[] } = await answer.json()
  const version = results?.[0]?.version
  if (!version) throw new Error('The store names no version')
  return version
}
