import type { LogEntry, LogStorage } from './log'

const NAME = 'tavi-ro-records'

const answerOf = <Answer>(request: IDBRequest<Answer>): Promise<Answer> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

function openDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open(NAME, 1)
  request.onupgradeneeded = () => request.result.createObjectStore('log', { keyPath: 'position' })
  return answerOf(request)
}

/**
 * Tabs share the log, and each has all records in memory. A tab tells the others when it has written,
 * and the log takes nothing from a tab that has not yet read what another one wrote.
 */
export async function openStorage(onNews: () => void): Promise<LogStorage> {
  const database = await openDatabase()
  database.onversionchange = () => database.close()
  const otherTabs = new BroadcastChannel(NAME)
  otherTabs.onmessage = onNews
  let lastRead = 0
  const unread = () => IDBKeyRange.lowerBound(lastRead, true)

  return {
    async read() {
      const log = database.transaction('log').objectStore('log')
      const entries: (LogEntry & { position: number })[] = await answerOf(log.getAll(unread()))
      lastRead = entries.at(-1)?.position ?? lastRead
      return entries
    },

    async append(entry) {
      const transaction = database.transaction('log', 'readwrite')
      const log = transaction.objectStore('log')
      if ((await answerOf(log.count(unread()))) > 0) {
        onNews()
        throw new Error('Another tab has changed the records')
      }
      log.add({ ...entry, position: lastRead + 1 })
      if (entry.startsAnew) log.delete(IDBKeyRange.upperBound(lastRead))
      // Quicker than waiting until the browser sees that nothing more comes.
      transaction.commit()
      await new Promise<void>((resolve, reject) => {
        transaction.oncomplete = () => resolve()
        transaction.onabort = () => reject(transaction.error)
      })
      lastRead += 1
      otherTabs.postMessage('written')
    },

    async close() {
      otherTabs.close()
      database.close()
    },
  }
}
