import { getConfigValue } from './buildConfig'

const STORE = 'https://play.google.com/store/apps/details'

/** The page has no interface for programs; among its data the version alone stands so deep. */
const VERSION = /\[\[\["(\d+(?:\.\d+)+)"\]\]/

/** The newest version in the store, "" for an app that is in none. Rejects without an answer. */
export async function fetchStoreVersion(): Promise<string> {
  const name = getConfigValue('ANDROID_PACKAGE_NAME')
  if (!name) return ''
  const answer = await fetch(`${STORE}?id=${encodeURIComponent(name)}&hl=en`, { cache: 'no-store' })
  const version = VERSION.exec(await answer.text())?.[1]
  if (!version) throw new Error('The store names no version')
  return version
}
