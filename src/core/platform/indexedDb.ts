/**
 * Gives the connection to one of the page's databases. A browser may cut it at any time, as Safari
 * does to pages in the background; whoever asks next gets a new one.
 */
export function connectTo(
  name: string,
  createStores: (database: IDBDatabase) => void,
): () => Promise<IDBDatabase> {
  let connection: Promise<IDBDatabase> | undefined

  function forget() {
    connection = undefined
  }

  const open = () =>
    new Promise<IDBDatabase>((resolve, reject) => {
      const request = indexedDB.open(name, 1)
      request.onupgradeneeded = () => createStores(request.result)
      request.onsuccess = () => {
        const database = request.result
        // Another tab waits for this one when it deletes the site's data.
        database.onversionchange = () => {
          database.close()
          forget()
        }
        database.onclose = forget
        resolve(database)
      }
      request.onerror = () => {
        forget()
        reject(request.error)
      }
    })

  return () => {
    connection ??= open()
    return connection
  }
}

/** Without `strict`, what a browser calls written may still be on its way to the disk when the power fails. */
export const openTransaction = (database: IDBDatabase, name: string, mode: IDBTransactionMode) =>
  database.transaction(name, mode, { durability: 'strict' })

/** Runs requests in a transaction of their own and answers once their outcome is on the disk. */
export function runInTransaction<Requests>(
  database: IDBDatabase,
  name: string,
  mode: IDBTransactionMode,
  act: (store: IDBObjectStore) => Requests,
): Promise<Requests> {
  return new Promise((resolve, reject) => {
    const transaction = openTransaction(database, name, mode)
    const requests = act(transaction.objectStore(name))
    // Left to commit by itself, a write that a page begins while it closes is lost.
    transaction.commit()
    transaction.oncomplete = () => resolve(requests)
    transaction.onabort = () => reject(transaction.error ?? new Error('The browser gave up'))
  })
}
