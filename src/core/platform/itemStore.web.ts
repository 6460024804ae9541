import { createDatabaseConnector, runInTransaction } from './indexedDb'
import { openTabChannel } from './openTabChannel'

const NAME = 'tavi-ro-items'

const connect = createDatabaseConnector(NAME, (database) => {
  database.createObjectStore('items')
})

const otherTabs = openTabChannel(NAME)

/** Whether another tab has written since this tab last called its listener. */
let hasUnreadChanges = false
otherTabs?.addEventListener('message', () => {
  hasUnreadChanges = true
})

/**
 * Returns whether the app is open in no other tab of this browser. Also registers this tab, so that later calls in
 * other tabs return false.
 */
export async function isOnlyTab(): Promise<boolean> {
  const { locks } = navigator
  try {
    const isOnly = await locks.request(NAME, { ifAvailable: true }, (lock) => lock !== null)
    locks.request(NAME, { mode: 'shared' }, () => new Promise(() => {}))
    return isOnly
  } catch {
    // There are no locks if the page was loaded without HTTPS or the user has blocked site data.
    return true
  }
}

/**
 * Runs requests on the stored items. Returns undefined if the browser cannot store data. The app then works from
 * memory.
 */
async function runOnItems<Requests>(
  mode: IDBTransactionMode,
  sendRequests: (items: IDBObjectStore) => Requests,
): Promise<Requests | undefined> {
  const database = await connect().catch(() => undefined)
  if (!database) return undefined
  const requests = runInTransaction(database, 'items', mode, sendRequests)
  // Notify the other tabs before the write completes, because a closing page could not do it later. IndexedDB
  // delays their reads until the write is done.
  if (mode === 'readwrite') otherTabs?.postMessage('written')
  return requests
}

export async function readItems(): Promise<string[]> {
  const request = await runOnItems('readonly', (items) => items.getAll())
  return request?.result ?? []
}

/** Saves the items by name. A null value deletes the item. */
export async function writeItems(changes: ReadonlyMap<string, string | null>): Promise<void> {
  await runOnItems('readwrite', (items) => {
    for (const [name, item] of changes) {
      if (item === null) items.delete(name)
      else items.put(item, name)
    }
  })
}

/** Deletes all items except those whose names start with one of the given words. */
export async function removeItems(keptWords: readonly string[] = []): Promise<void> {
  await runOnItems('readwrite', (items) => {
    // Deletes the ranges between the kept names, in sort order. "!" is the character after the space.
    let start = ''
    for (const word of [...keptWords].sort()) {
      items.delete(IDBKeyRange.bound(start, `${word} `, false, true))
      start = `${word}!`
    }
    items.delete(IDBKeyRange.lowerBound(start))
  })
}

/**
 * Calls the listener when another tab has written, as soon as this tab is visible. Returns a function that removes
 * the listener.
 */
export function subscribeToOtherTabs(listener: () => void): () => void {
  const callListener = () => {
    if (!hasUnreadChanges || document.hidden) return
    hasUnreadChanges = false
    listener()
  }
  otherTabs?.addEventListener('message', callListener)
  document.addEventListener('visibilitychange', callListener)
  callListener()
  return () => {
    otherTabs?.removeEventListener('message', callListener)
    document.removeEventListener('visibilitychange', callListener)
  }
}
