/**
 * Returns a function that opens a database. Later calls reuse the connection, unless the browser has closed it,
 * as Safari does for background pages.
 */
export function createDatabaseConnector(
  name: string,
  createStores: (database: IDBDatabase) => void,
): () => Promise<IDBDatabase> {
  let connection: Promise<IDBDatabase> | undefined

  function clearConnection() {
    connection = undefined
  }

  const open = () =>
    new Promise<IDBDatabase>((resolve, reject) => {
      const request = indexedDB.open(name, 1)
      request.onupgradeneeded = () => createStores(request.result)
      request.onsuccess = () => {
        const database = request.result
        // Another tab cannot delete the database until this connection is closed.
        database.onversionchange = () => {
          database.close()
          clearConnection()
        }
        database.onclose = clearConnection
        resolve(database)
      }
      request.onerror = () => {
        clearConnection()
        reject(request.error)
      }
    })

  return () => {
    connection ??= open()
    return connection
  }
}

/**
 * Opens a transaction that completes only when its data is on disk. By default, a transaction completes
 * earlier, and a power failure could lose its data.
 */
export const openTransaction = (database: IDBDatabase, name: string, mode: IDBTransactionMode) =>
  database.transaction(name, mode, { durability: 'strict' })

/**
 * Resolves when the data of a transaction is on disk. Also rejects if a request has failed but the transaction
 * has completed, which happens in Safari.
 */
export const waitForCompletion = (transaction: IDBTransaction) =>
  new Promise<void>((resolve, reject) => {
    let failure: unknown
    transaction.onerror = ({ target }) => {
      failure = (target as IDBRequest).error
    }
    transaction.oncomplete = () => (failure ? reject(failure) : resolve())
    transaction.onabort = () =>
      reject(transaction.error ?? failure ?? new Error('The browser aborted the transaction'))
  })

/** Sends requests in a new transaction. Resolves when their data is on disk. */
export async function runInTransaction<Requests>(
  database: IDBDatabase,
  name: string,
  mode: IDBTransactionMode,
  sendRequests: (store: IDBObjectStore) => Requests,
): Promise<Requests> {
  const transaction = openTransaction(database, name, mode)
  const requests = sendRequests(transaction.objectStore(name))
  // Commit explicitly. Otherwise a write is lost if the page closes right after it.
  transaction.commit()
  await waitForCompletion(transaction)
  return requests
}
