import { getConfigValue } from './buildConfig'

const STORE = 'https://play.google.com/store/apps/details'

/**
 * Matches the version in the HTML of the store page, because Google Play has no API for it. No other text on
 * the page has three brackets on each side.
 */
const VERSION = /\[\[\["(\d+(?:\.\d+)+)"\]\]/

/**
 * Returns the latest version on Google Play, or an empty string if the app is not in the store. Rejects if the
 * store does not respond.
 */
export async function fetchStoreVersion(): Promise<string> {
  const name = getConfigValue('ANDROID_PACKAGE_NAME')
  if (!name) return ''
  const response = await fetch(`${STORE}?id=${encodeURIComponent(name)}&hl=en`, {
    cache: 'no-store',
  })
  const version = VERSION.exec(await response.text())?.[1]
  if (!version) throw new Error('The store names no version')
  return version
}
