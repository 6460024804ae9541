import { createDatabaseConnector, runInTransaction } from './indexedDb'
import { openTabChannel } from './openTabChannel'

const NAME = 'tavi-ro-items'

const connect = createDatabaseConnector(NAME, (database) => {
  database.createObjectStore('items')
})

const otherTabs = openTabChannel(NAME)

/** Whether another tab has written items that this tab has not read yet. */
let hasUnreadChanges = false
otherTabs?.addEventListener('message', () => {
  hasUnreadChanges = true
})

/**
 * Returns whether this is the only open tab of the app. Keeps a lock from then on, so that later calls in other
 * tabs return false.
 */
export async function isOnlyTab(): Promise<boolean> {
  const { locks } = navigator
  try {
    const isOnly = await locks.request(NAME, { ifAvailable: true }, (lock) => lock !== null)
    locks.request(NAME, { mode: 'shared' }, () => new Promise(() => {}))
    return isOnly
  } catch {
    // Browsers provide no locks if the page was loaded without HTTPS or the user has blocked site data.
    return true
  }
}

/**
 * Sends requests to the database of items. Returns undefined if the browser cannot store data, because the app
 * then keeps everything in memory.
 */
async function runOnItems<Requests>(
  mode: IDBTransactionMode,
  sendRequests: (items: IDBObjectStore) => Requests,
): Promise<Requests | undefined> {
  const database = await connect().catch(() => undefined)
  if (!database) return undefined
  const requests = runInTransaction(database, 'items', mode, sendRequests)
  // Notify the other tabs before the write completes, because the page may close right after it. IndexedDB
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
export async function clearItems(wordsToKeep: readonly string[] = []): Promise<void> {
  await runOnItems('readwrite', (items) => {
    // Delete the ranges between the names to keep. "!" comes right after the space in the sort order, so
    // "chat!" comes after all names that start with "chat ".
    let start = ''
    for (const word of [...wordsToKeep].sort()) {
      items.delete(IDBKeyRange.bound(start, `${word} `, false, true))
      start = `${word}!`
    }
    items.delete(IDBKeyRange.lowerBound(start))
  })
}

/**
 * Calls the listener after another tab has written items. While this tab is hidden, the call is delayed until
 * the tab is visible again. Returns a function that removes the listener.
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
