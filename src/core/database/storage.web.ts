import { listenAppState } from '@/core/platform/appState'
import { connectTo, openTransaction } from '@/core/platform/indexedDb'
import { type LogStorage, OutdatedLogError } from './log'

const NAME = 'tavi-ro-records'

/** An entry in its row. Before entries were texts, the row itself was one. */
interface Row {
  position: number
  entry?: string | Blob
}

/**
 * When a single bit flips in the file that all values share, Chromium throws its whole database away. A
 * blob has a file of its own, and there the damage costs no more than it hits. For a short text that is
 * not worth another file.
 */
const toStored = (entry: string) => (entry.length > 10_000 ? new Blob([entry]) : entry)

const readRow = async (row: Row) => ({
  position: row.position,
  entry: row.entry instanceof Blob ? await row.entry.text() : (row.entry ?? row),
})

const answerOf = <Answer>(request: IDBRequest<Answer>): Promise<Answer> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

async function readLastPosition(log: IDBObjectStore) {
  const last = await answerOf(log.openKeyCursor(null, 'prev'))
  return Number(last?.key ?? 0)
}

/** Adds a row at a time, so that the page can do other things in between. */
async function addRows(log: IDBObjectStore, last: number, entries: Iterable<string>) {
  let position = last
  let added: Promise<unknown> | undefined
  for (const entry of entries) {
    await added
    position += 1
    const request = log.add({ position, entry: toStored(entry) } satisfies Row)
    // A failure ends the whole transaction, which reports it.
    added = answerOf(request).catch(() => undefined)
  }
  return position
}

/** Settles when the transaction is over, and abandons it when `act` fails. */
async function complete<Result>(transaction: IDBTransaction, act: () => Promise<Result>) {
  const committed = new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve()
    transaction.onabort = () =>
      reject(transaction.error ?? new Error('The browser broke the write off'))
  })
  const acted = act().then(
    (result) => {
      // Quicker than waiting until the browser sees that nothing more comes.
      transaction.commit()
      return result
    },
    (error) => {
      transaction.abort()
      throw error
    },
  )
  const [result] = await Promise.all([acted, committed])
  return result
}

/**
 * Tabs share the log, and each has all records in memory. A tab tells the others when it has written,
 * and the log takes nothing from a tab that has not yet read what another one wrote.
 */
export async function openStorage(onNews: () => void): Promise<LogStorage> {
  const connect = connectTo(NAME, (database) => {
    database.createObjectStore('log', { keyPath: 'position' })
  })
  const otherTabs = new BroadcastChannel(NAME)
  otherTabs.onmessage = onNews
  // A page in the background hears nothing, and Safari may throw its data away.
  const stopWatching = listenAppState((state) => {
    if (state === 'active') onNews()
  })

  async function openLog(mode: IDBTransactionMode) {
    const database = await connect()
    const transaction = openTransaction(database, 'log', mode)
    return { transaction, log: transaction.objectStore('log') }
  }

  return {
    async positions() {
      const { log } = await openLog('readonly')
      return (await answerOf(log.getAllKeys())).map(Number)
    },

    async read(first, last) {
      const { log } = await openLog('readonly')
      const rows: Row[] = await answerOf(log.getAll(IDBKeyRange.bound(first, last)))
      return Promise.all(rows.map(readRow))
    },

    async append(last, entries) {
      const { log, transaction } = await openLog('readwrite')
      const position = await complete(transaction, async () => {
        if ((await readLastPosition(log)) !== last) throw new OutdatedLogError()
        return addRows(log, last, entries)
      })
      otherTabs.postMessage('written')
      return position
    },

    async remove(first, last) {
      const { log, transaction } = await openLog('readwrite')
      await complete(transaction, async () => log.delete(IDBKeyRange.bound(first, last)))
    },

    async close() {
      stopWatching()
      otherTabs.close()
      const database = await connect()
      database.close()
    },
  }
}
