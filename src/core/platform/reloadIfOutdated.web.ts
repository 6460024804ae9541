import { canStoreData } from './browserDatabase'

/** The `sessionStorage` key of the release for which this tab was last reloaded. */
const RELOADED_RELEASE_KEY = 'reloadedFor'

/** Returns the URLs of the app's scripts. They contain a hash, so they differ between releases. */
const findScripts = (page: Document) =>
  Array.from(page.querySelectorAll('#root ~ script[src]'), (script) => script.getAttribute('src'))

/** Returns the scripts of the latest release, or undefined if this page already runs it. */
async function findNewRelease(): Promise<string | undefined> {
  const response = await fetch('/', { cache: 'no-store' })
  if (!response.ok) return undefined
  const latest = findScripts(new DOMParser().parseFromString(await response.text(), 'text/html'))
  const running = findScripts(document)
  return latest.every((script) => running.includes(script)) ? undefined : latest.join()
}

/**
 * Reloads the page if the server has a new release. The server has then deleted the old release, so the page
 * can no longer load its remaining files. Reloads only once for each release, because a cache may still return
 * the old page.
 */
export async function reloadIfOutdated(saveState: () => Promise<unknown>): Promise<void> {
  // The check fails without a connection.
  const release = await findNewRelease().catch(() => undefined)
  // If the browser cannot store data, reloading would delete the user's records.
  if (
    !release ||
    !(await canStoreData()) ||
    sessionStorage.getItem(RELOADED_RELEASE_KEY) === release
  )
    return
  sessionStorage.setItem(RELOADED_RELEASE_KEY, release)
  await saveState()
  location.reload()
}
