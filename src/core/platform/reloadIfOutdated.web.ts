import { canStoreData } from './browserDatabase'

/** The `sessionStorage` key of the time at which this tab was last reloaded. */
const RELOAD_TIME_KEY = 'reloadedAt'

/** The minimum time between two reloads, in milliseconds. */
const RELOAD_INTERVAL = 60_000

/** Returns the URLs of the app's scripts. They contain a hash, so they differ between releases. */
const findScripts = (page: Document) =>
  Array.from(page.querySelectorAll('#root ~ script[src]'), (script) => script.getAttribute('src'))

/** Returns whether the server has another release than the one that this page runs. */
async function hasNewRelease(): Promise<boolean> {
  const response = await fetch('/', { cache: 'no-store' })
  if (!response.ok) return false
  const latest = findScripts(new DOMParser().parseFromString(await response.text(), 'text/html'))
  const running = findScripts(document)
  return latest.some((script) => !running.includes(script))
}

/**
 * Reloads the page if the server has a new release. The server has then deleted the old release, so the page
 * can no longer load its remaining files. Reloads at most once a minute, because a cache may still return the old
 * page.
 */
export async function reloadIfOutdated(saveState: () => Promise<unknown>): Promise<void> {
  // If the browser cannot store data, reloading would delete the user's records.
  if (!(await canStoreData())) return
  const now = Date.now()
  if (now - Number(sessionStorage.getItem(RELOAD_TIME_KEY)) < RELOAD_INTERVAL) return
  // The check fails without a connection.
  if (!(await hasNewRelease().catch(() => false))) return
  sessionStorage.setItem(RELOAD_TIME_KEY, String(now))
  await saveState()
  location.reload()
}
