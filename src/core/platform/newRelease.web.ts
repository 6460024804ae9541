import { canStoreData } from './browserDatabase'

/** Holds the release for which this tab was last reloaded. */
const MARK = 'reloadedFor'

/** Returns the addresses of the app's scripts. They contain a hash, so they differ between releases. */
const findScripts = (page: Document) =>
  Array.from(page.querySelectorAll('#root ~ script[src]'), (script) => script.getAttribute('src'))

/** Returns the scripts that the server names now, or undefined if the page runs the latest release. */
async function findNewRelease(): Promise<string | undefined> {
  const response = await fetch('/', { cache: 'no-store' })
  if (!response.ok) return undefined
  const latest = findScripts(new DOMParser().parseFromString(await response.text(), 'text/html'))
  const running = findScripts(document)
  return latest.every((script) => running.includes(script)) ? undefined : latest.join()
}

/**
 * Reloads the page if a new release has replaced the one that is running: the files that this one has not
 * loaded yet are gone. Reloads once for each release, since a cache may still return the old page.
 */
export async function reloadIfReplaced(save: () => Promise<unknown>): Promise<void> {
  // Without a connection nothing is known of a new release.
  const release = await findNewRelease().catch(() => undefined)
  // Where the browser stores nothing, a reload would lose the user's records.
  if (!release || !(await canStoreData()) || sessionStorage.getItem(MARK) === release) return
  sessionStorage.setItem(MARK, release)
  await save()
  location.reload()
}
