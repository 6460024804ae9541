import { createDatabaseConnector, runInTransaction } from './indexedDb'

const STORES = ['entries', 'secrets', 'keys'] as const

const connect = createDatabaseConnector('tavi-ro-device', (database) => {
  for (const store of STORES) database.createObjectStore(store)
})

let storageCheck: Promise<boolean> | undefined

/**
 * Whether the browser lets the page store data. Some private windows do not, and users can block it for a site.
 * The result does not change until the page is reloaded.
 */
export function canStoreData(): Promise<boolean> {
  storageCheck ??= connect().then(
    () => true,
    () => false,
  )
  return storageCheck
}

/**
 * Sends one request to a store of the browser's database. Resolves with its result when the data is on disk.
 */
export async function runInStore<Result>(
  storeName: (typeof STORES)[number],
  mode: IDBTransactionMode,
  sendRequest: (store: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  const request = await runInTransaction(await connect(), storeName, mode, sendRequest)
  return request.result
}
