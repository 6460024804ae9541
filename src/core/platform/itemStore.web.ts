import { connectTo, runInTransaction } from './indexedDb'

const NAME = 'tavi-ro-items'

const connect = connectTo(NAME, (database) => {
  database.createObjectStore('items')
})

const otherTabs = new BroadcastChannel(NAME)

/** Another tab has written since somebody has looked at this one, or while it was loaded. */
let hasNews = false
otherTabs.addEventListener('message', () => {
  hasNews = true
})

/** Whether nobody else has the app open in this browser. From then on this tab has, until it is closed. */
export async function isOnlyTab(): Promise<boolean> {
  const { locks } = navigator
  try {
    const isOnly = await locks.request(NAME, { ifAvailable: true }, (lock) => lock !== null)
    locks.request(NAME, { mode: 'shared' }, () => new Promise(() => {}))
    return isOnly
  } catch {
    // A page that is served without encryption has no locks, nor has one whose data a person has blocked.
    return true
  }
}

/** Answers nothing in a browser that keeps nothing: then all there is lies in the page's memory. */
async function runOnItems<Requests>(
  mode: IDBTransactionMode,
  act: (items: IDBObjectStore) => Requests,
): Promise<Requests | undefined> {
  const database = await connect().catch(() => undefined)
  if (!database) return undefined
  const outcome = runInTransaction(database, 'items', mode, act)
  // Who reads now is given what has just been written. A page that closes says nothing later.
  if (mode === 'readwrite') otherTabs.postMessage('written')
  return outcome
}

export async function readItems(): Promise<string[]> {
  const request = await runOnItems('readonly', (items) => items.getAll())
  return request?.result ?? []
}

/** Puts each item under its name, or takes it away, and leaves all others as they are. */
export async function writeItems(changes: ReadonlyMap<string, string | null>): Promise<void> {
  await runOnItems('readwrite', (items) => {
    for (const [name, item] of changes) {
      if (item === null) items.delete(name)
      else items.put(item, name)
    }
  })
}

/** All but those under names that begin with one of these words. */
export async function removeItems(keptWords: readonly string[] = []): Promise<void> {
  await runOnItems('readwrite', (items) => {
    // What lies between the kept ones, in the order of their names. After a blank comes "!".
    let start = ''
    for (const word of [...keptWords].sort()) {
      items.delete(IDBKeyRange.bound(start, `${word} `, false, true))
      start = `${word}!`
    }
    items.delete(IDBKeyRange.lowerBound(start))
  })
}

/** Tells that another tab has written, as soon as somebody looks at this one. Call the answer to stop. */
export function listenToOtherTabs(listener: () => void): () => void {
  const tell = () => {
    if (!hasNews || document.hidden) return
    hasNews = false
    listener()
  }
  otherTabs.addEventListener('message', tell)
  document.addEventListener('visibilitychange', tell)
  tell()
  return () => {
    otherTabs.removeEventListener('message', tell)
    document.removeEventListener('visibilitychange', tell)
  }
}
