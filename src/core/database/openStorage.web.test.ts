/*
 * Runs the browser storage on an in-memory IndexedDB and replaces `add` to imitate failing
 * browsers. Every test starts with entries at positions 1 and 2, so its own appends continue from
 * 2 unless it empties the log first.
 */
import 'fake-indexeddb/auto'
import { runInThisContext } from 'node:vm'
import { ExchangeRateCollection } from './collections/ExchangeRateCollection'
import { Database } from './Database'
import type { LogStorage } from './logStorage'
import { openStorage } from './openStorage.web'
import { realmConfig } from './realmConfig'

// The test environment's own `structuredClone` cannot copy blobs.
globalThis.structuredClone = runInThisContext('structuredClone')

/**
 * Exceeds the 10,000 characters up to which entries are stored as text, so it takes the path for
 * blobs.
 */
const LONG_ENTRY = 'a'.repeat(20_000)

let storage: LogStorage

beforeEach(async () => {
  storage = await openStorage(() => undefined)
  await storage.append(0, ['first', LONG_ENTRY])
})

afterEach(async () => {
  jest.restoreAllMocks()
  // Empties the log, since the next `append(0, …)` would otherwise be a conflict. Tests must stay
  // within these 100 positions.
  await storage.remove(1, 100)
  await storage.close()
})

/** Lets some rows fail as in Safari: the request reports an error, and the transaction still completes. */
function failRequests(isRefused: (row: { position: number; entry: unknown }) => boolean) {
  const { add } = IDBObjectStore.prototype
  return jest.spyOn(IDBObjectStore.prototype, 'add').mockImplementation(function (
    this: IDBObjectStore,
    row,
  ) {
    if (!isRefused(row)) return add.call(this, row)
    // The error event bubbles up to the database, where preventing its default keeps the
    // transaction from being aborted.
    this.transaction.db.onerror = (event) => event.preventDefault()
    // Position 1 is already taken by the first entry, so this request fails with a real error.
    return add.call(this, { position: 1 })
  })
}

const readTexts = async () => (await storage.read(1, 100)).map(({ entry }) => entry)

test.each([
  ['the only entry', ['third']],
  ['the last of several entries', ['third', 'fourth']],
])('stores nothing and rejects when the request for %s fails', async (_, entries) => {
  failRequests(({ entry }) => entry === entries.at(-1))
  await expect(storage.append(2, entries)).rejects.toThrow()
  // In the second case, 'third' had already been added and must disappear with the aborted
  // transaction.
  expect(await readTexts()).toEqual(['first', LONG_ENTRY])
})

test('stores long entries as text where the browser refuses blobs', async () => {
  const add = failRequests(({ entry }) => entry instanceof Blob)
  await storage.append(2, [LONG_ENTRY])
  await storage.append(3, [LONG_ENTRY, 'fifth'])
  expect(await readTexts()).toEqual(['first', LONG_ENTRY, LONG_ENTRY, LONG_ENTRY, 'fifth'])
  // The first refusal turns blobs off for the whole module, so the second long entry goes straight
  // to text.
  expect(add.mock.calls.filter(([row]) => row.entry instanceof Blob)).toHaveLength(1)
})

test('rejects a write that never arrives in the log, after a few attempts', async () => {
  await storage.remove(1, 100)
  const realm = await Database.open(realmConfig, openStorage)
  const add = jest.spyOn(IDBObjectStore.prototype, 'add').mockImplementation(function (
    this: IDBObjectStore,
  ) {
    // This request succeeds but stores nothing. `append` then returns a position that the log
    // never reached, and a later append that names it runs into a conflict.
    return this.getKey(0) as IDBRequest<IDBValidKey>
  })
  const write = () => {
    const rate = ExchangeRateCollection.generate({ code: 'USD', value: 1 })
    return realm.write(() => realm.create(ExchangeRateCollection, rate))
  }
  await write()
  await expect(write()).rejects.toThrow()
  expect(add.mock.calls.length).toBeLessThan(50)
  await realm.close()
})
