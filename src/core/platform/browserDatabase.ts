import { connectTo, runInTransaction } from './indexedDb'

const STORES = ['entries', 'secrets', 'keys'] as const

const connect = connectTo('tavi-ro-device', (database) => {
  for (const store of STORES) database.createObjectStore(store)
})

let answer: Promise<boolean> | undefined

/**
 * Whether the browser gives this page a place for its data. Some private windows have none, and none
 * has a site whose data a person has blocked. The answer holds for as long as the page is open.
 */
export function keepsData(): Promise<boolean> {
  answer ??= connect().then(
    () => true,
    () => false,
  )
  return answer
}

/** Runs one request in a transaction of its own and answers once its outcome is on the disk. */
export async function runInStore<Result>(
  name: (typeof STORES)[number],
  mode: IDBTransactionMode,
  act: (store: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  const request = await runInTransaction(await connect(), name, mode, act)
  return request.result
}
