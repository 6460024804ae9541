import { listenAppState } from '@/core/platform/appState'
import { connectTo } from '@/core/platform/indexedDb'
import { type LogEntry, type LogStorage, LostLogError } from './log'

const NAME = 'tavi-ro-records'

const answerOf = <Answer>(request: IDBRequest<Answer>): Promise<Answer> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

async function readLastPosition(log: IDBObjectStore) {
  const last = await answerOf(log.openKeyCursor(null, 'prev'))
  return Number(last?.key ?? 0)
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
  let lastRead = 0

  return {
    async read() {
      const database = await connect()
      const log = database.transaction('log').objectStore('log')
      const last = await readLastPosition(log)
      if (last < lastRead) {
        lastRead = last
        throw new LostLogError('The browser has thrown the records away')
      }
      const entries: (LogEntry & { position: number })[] = await answerOf(
        log.getAll(IDBKeyRange.lowerBound(lastRead, true)),
      )
      lastRead = entries.at(-1)?.position ?? lastRead
      return entries
    },

    async append(entry) {
      const database = await connect()
      const transaction = database.transaction('log', 'readwrite')
      const log = transaction.objectStore('log')
      if ((await readLastPosition(log)) !== lastRead) {
        onNews()
        throw new Error('The records have changed elsewhere')
      }
      log.add({ ...entry, position: lastRead + 1 })
      if (entry.startsAnew) log.delete(IDBKeyRange.upperBound(lastRead))
      // Quicker than waiting until the browser sees that nothing more comes.
      transaction.commit()
      await new Promise<void>((resolve, reject) => {
        transaction.oncomplete = () => resolve()
        transaction.onabort = () =>
          reject(transaction.error ?? new Error('The browser broke the write off'))
      })
      lastRead += 1
      otherTabs.postMessage('written')
    },

    async close() {
      stopWatching()
      otherTabs.close()
      const database = await connect()
      database.close()
    },
  }
}
