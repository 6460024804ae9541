type StoreName = 'entries' | 'secrets' | 'keys'

const NAME = 'tavi-ro-device'
const STORES: StoreName[] = ['entries', 'secrets', 'keys']

let opening: Promise<IDBDatabase> | undefined

function forget() {
  opening = undefined
}

function openDatabase(): Promise<IDBDatabase> {
  opening ??= new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open(NAME, 1)
    request.onupgradeneeded = () => {
      for (const store of STORES) request.result.createObjectStore(store)
    }
    request.onsuccess = () => {
      const database = request.result
      // Another tab waits for this one when it deletes the site's data or opens a newer version.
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
  return opening
}

/** Runs one request in a transaction of its own and answers once its outcome is on the disk. */
export async function runInStore<Result>(
  name: StoreName,
  mode: IDBTransactionMode,
  act: (store: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  const database = await openDatabase()
  return new Promise((resolve, reject) => {
    const transaction = database.transaction(name, mode)
    const request = act(transaction.objectStore(name))
    // Left to commit by itself, a write that a page begins while it closes is lost.
    transaction.commit()
    transaction.oncomplete = () => resolve(request.result)
    transaction.onabort = () => reject(transaction.error ?? request.error)
  })
}
