import { subscribeToAppState } from '@/core/platform/appState'
import {
  createDatabaseConnector,
  openTransaction,
  waitForCompletion,
} from '@/core/platform/indexedDb'
import { openTabChannel } from '@/core/platform/openTabChannel'
import { LogConflictError, type LogStorage } from './logStorage'

const NAME = 'tavi-ro-records'

/** A row of the log. The oldest rows have no `entry`, but contain its fields directly. */
interface Row {
  position: number
  entry?: string | Blob
}

/**
 * Longer entries are stored as blobs, each in a separate file. All other values share one file, and if it is
 * damaged, Chromium deletes the whole database.
 */
const MAX_TEXT_LENGTH = 10_000

/** Whether the browser accepts blobs. Safari refuses them in private windows. */
let canStoreBlobs = true

const readRow = async (row: Row) => ({
  position: row.position,
  entry: row.entry instanceof Blob ? await row.entry.text() : (row.entry ?? row),
})

const waitForResult = <Result>(request: IDBRequest<Result>): Promise<Result> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

async function readLastPosition(log: IDBObjectStore) {
  const last = await waitForResult(log.openKeyCursor(null, 'prev'))
  return Number(last?.key ?? 0)
}

/** Adds an entry as a blob, or as text if the browser refuses blobs. */
async function addLongEntry(log: IDBObjectStore, position: number, entry: string) {
  const isStored = await new Promise<boolean>((resolve) => {
    const request = log.add({ position, entry: new Blob([entry]) } satisfies Row)
    request.onsuccess = () => resolve(true)
    request.onerror = (event) => {
      // Prevents the failed request from aborting the transaction.
      event.preventDefault()
      event.stopPropagation()
      resolve(false)
    }
  })
  if (isStored) return
  await waitForResult(log.add({ position, entry } satisfies Row))
  canStoreBlobs = false
}

/** Adds the rows one after another, so that the page stays responsive. */
async function addRows(log: IDBObjectStore, last: number, entries: Iterable<string>) {
  let position = last
  let adding: Promise<unknown> | undefined
  let isBlob = false
  for (const entry of entries) {
    await adding
    position += 1
    isBlob = canStoreBlobs && entry.length > MAX_TEXT_LENGTH
    adding = isBlob
      ? addLongEntry(log, position, entry)
      : waitForResult(log.add({ position, entry } satisfies Row))
    // The next `await` or `waitForCompletion` handles the error.
    adding.catch(() => undefined)
  }
  // Wait for the last row. If it failed after `commit()`, Safari would still store the other rows. A single
  // short entry has no other rows, so it is committed without waiting, which is faster.
  if (isBlob || position > last + 1) await adding
  return position
}

/** Runs `act` and commits the transaction, or aborts it if `act` fails. Resolves when the data is on disk. */
async function runTransaction<Result>(transaction: IDBTransaction, act: () => Promise<Result>) {
  const completed = waitForCompletion(transaction)
  const actionResult = act().then(
    (result) => {
      // An explicit commit is faster than waiting until the browser notices that no more requests follow.
      transaction.commit()
      return result
    },
    (error) => {
      try {
        transaction.abort()
      } catch {
        // A failed request has already aborted the transaction.
      }
      throw error
    },
  )
  const [result] = await Promise.all([actionResult, completed])
  return result
}

/**
 * Opens the log in IndexedDB. All browser tabs share it and notify each other after a write. A tab can only
 * write after it has read the latest entries.
 */
export async function openStorage(onLogChanged: () => void): Promise<LogStorage> {
  const connect = createDatabaseConnector(NAME, (database) => {
    database.createObjectStore('log', { keyPath: 'position' })
  })
  const otherTabs = openTabChannel(NAME)
  if (otherTabs) otherTabs.onmessage = onLogChanged
  // A page in the background misses the messages of other tabs, and Safari may delete its data. Check the log
  // when the page becomes active again.
  const stopWatching = subscribeToAppState((state) => {
    if (state === 'active') onLogChanged()
  })

  async function openLog(mode: IDBTransactionMode) {
    const database = await connect()
    const transaction = openTransaction(database, 'log', mode)
    return { transaction, log: transaction.objectStore('log') }
  }

  return {
    async getPositions() {
      const { log } = await openLog('readonly')
      return (await waitForResult(log.getAllKeys())).map(Number)
    },

    async read(first, last) {
      const { log } = await openLog('readonly')
      const rows: Row[] = await waitForResult(log.getAll(IDBKeyRange.bound(first, last)))
      return Promise.all(rows.map(readRow))
    },

    async append(last, entries) {
      const { log, transaction } = await openLog('readwrite')
      const position = await runTransaction(transaction, async () => {
        if ((await readLastPosition(log)) !== last) throw new LogConflictError()
        return addRows(log, last, entries)
      })
      otherTabs?.postMessage('written')
      return position
    },

    async remove(first, last) {
      const { log, transaction } = await openLog('readwrite')
      await runTransaction(transaction, async () => log.delete(IDBKeyRange.bound(first, last)))
    },

    async close() {
      stopWatching()
      otherTabs?.close()
      const database = await connect()
      database.close()
    },
  }
}
