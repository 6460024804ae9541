/*
 * Tests that records survive restarts, failed commits, damaged entries and log compaction, on
 * SQLite and on IndexedDB. Most tests write through one `Database`, then call `restart`, which
 * closes it and opens a new one, so that the new one can only know what reached the disk. The open
 * instance is shared in `opened` and closed after each test, whereas the tests with several tabs
 * keep their own list. Stored records outlive a test, so tests start with `fill`, which deletes
 * everything first. This import comes first because it installs the global `indexedDB`.
 */
import 'fake-indexeddb/auto'
import { runInThisContext } from 'node:vm'
import { waitFor } from '@testing-library/react-native'
import { SQLiteDatabase } from 'expo-sqlite'
import { forceCloseDatabase } from 'fake-indexeddb'
import { createSampleLocalTransaction } from '@/test/samples'
import { ExchangeRateCollection } from './collections/ExchangeRateCollection'
import { PinPagesCollection } from './collections/PinPagesCollection'
import { TransactionsCollection } from './collections/TransactionsCollection'
import { Database } from './Database'
import type { OpenStorage } from './logStorage'
import * as phone from './openStorage'
import * as browser from './openStorage.web'
import { realmConfig } from './realmConfig'

// The test environment replaces `structuredClone` with one that cannot copy blobs.
globalThis.structuredClone = runInThisContext('structuredClone')

const profileId = '65e6f0a1b2c3d4e5f6071829'

/**
 * The tag "lunch" also serves as a marker: a later test searches the raw log for it to see whether
 * deleted records are gone.
 */
const newTransaction = (amount: number) =>
  createSampleLocalTransaction('trial-user', profileId, {
    amount,
    description: 'Ăn TRƯA',
    date: '2024-03-05T05:30:00.000Z',
    tags: [{ tagId: 'lunch', tag: 'lunch' }],
  })

/**
 * Leaves out `params` and `sort` and sets `to` to null, so that the restart test can check how a
 * pin is completed and what is stored for an empty value.
 */
const newPin = () =>
  PinPagesCollection.generate({
    accountProfileId: profileId,
    screen: { name: 'REPORT', path: '/report' },
    type: 'DEFAULT',
    title: 'reports',
    titleEN: 'Reports',
    titleVI: 'Bao cao',
    iconName: 'chart',
    color: 'ACCENT5',
    filters: [{ type: 'date-range', codes: [], from: new Date(1_700_000_000_000), to: null }],
  })

/**
 * The instance that `restart` opened last. It is undefined after `close`, so closing twice does
 * nothing.
 */
let opened: Database | undefined

/** Closes the database if it is open, and opens it again. */
async function restart(openStorage: OpenStorage) {
  await close()
  opened = await Database.open(realmConfig, openStorage)
  return opened
}

async function close() {
  const closing = opened
  // Cleared before the wait, so that a second call cannot close the same instance again.
  opened = undefined
  // Errors are ignored, because some tests have already broken the connection when this runs.
  await closing?.close().catch(() => undefined)
}

/**
 * Keeps the order of `realm.all`, which the tests expect to be the order of creation.
 */
const amounts = (realm: Database) => realm.all(TransactionsCollection).map(({ amount }) => amount)

/** Returns the log entries as they are stored on disk. */
async function readDisk(openStorage: OpenStorage) {
  // Closes the shared instance and reads through the storage itself, so no logic of `Database`
  // hides or repairs an entry. The caller must call `restart` before it can go on writing.
  await close()
  const storage = await openStorage(() => undefined)
  const entries = await storage.read(0, Number.MAX_SAFE_INTEGER)
  await storage.close()
  return entries
}

async function fill(realm: Database, ...newAmounts: number[]) {
  // Deleting and creating happen in one write, so the old records are replaced as a unit.
  // `fill(realm, 3, 1, 2)` leaves the amounts 3, 1 and 2, in this order.
  await realm.write(() => {
    realm.deleteAll()
    for (const amount of newAmounts) realm.create(TransactionsCollection, newTransaction(amount))
  })
}

/** Replaces all exchange rates three times, so that the log becomes long enough to be compacted. */
async function fillLog(realm: Database) {
  await fill(realm, 1, 2)
  // Writes 900 rates, of which only the last 300 remain. Their values are 3 to 302, because the
  // last round adds 3 to 0 to 299.
  for (const day of [1, 2, 3]) {
    await realm.write(() => {
      for (const { _id } of realm.all(ExchangeRateCollection)) {
        realm.delete(ExchangeRateCollection, _id)
      }
      for (let value = 0; value < 300; value++) {
        realm.create(
          ExchangeRateCollection,
          ExchangeRateCollection.generate({ code: 'USD', value: value + day }),
        )
      }
    })
  }
}

afterEach(async () => {
  // The real commit functions must be back before closing, which could otherwise run into a
  // simulated failure.
  jest.restoreAllMocks()
  await close()
})

/** Runs a function instead of the statement that commits a SQLite transaction. */
function replaceCommit(act: (database: SQLiteDatabase) => Promise<void>) {
  // Taken before the spy is installed. Calling `execAsync` through the prototype later would call
  // the replacement again without end.
  const { execAsync } = SQLiteDatabase.prototype
  // A regular function instead of an arrow function, because the database on which the statement
  // runs arrives as `this`.
  jest.spyOn(SQLiteDatabase.prototype, 'execAsync').mockImplementation(async function (
    this: SQLiteDatabase,
    source,
  ) {
    // Only a statement that is exactly `COMMIT` is replaced. The statements before it still run,
    // so the failure comes after the changes were made but before they are permanent.
    await (source === 'COMMIT' ? act(this) : execAsync.call(this, source))
  })
}

function abortCommits() {
  jest.spyOn(IDBTransaction.prototype, 'commit').mockImplementation(function (
    this: IDBTransaction,
  ) {
    // Aborting discards the changes of the transaction and reports this through its abort event,
    // as a browser does when it cannot save.
    this.abort()
  })
}

/**
 * Each disk can fail in two ways. After `refuseCommits` the connection can still be used, while
 * `dieInCommit` stands for an app that ends before the commit. For IndexedDB, an aborted
 * transaction serves for both.
 */
const disks = [
  {
    disk: 'SQLite',
    openStorage: phone.openStorage,
    refuseCommits: () => replaceCommit(() => Promise.reject(new Error('disk full'))),
    dieInCommit: () =>
      replaceCommit(async (database) => {
        // Closing the connection with the transaction still open means that nothing can be
        // committed or cleaned up through it afterwards.
        await database.closeAsync()
        throw new Error('gone')
      }),
  },
  {
    disk: 'IndexedDB',
    openStorage: browser.openStorage,
    refuseCommits: abortCommits,
    dieInCommit: abortCommits,
  },
]

describe.each(disks)('on $disk', ({ openStorage, refuseCommits, dieInCommit }) => {
  it('restores the records in their order after a restart', async () => {
    const before = await restart(openStorage)
    await fill(before, 3, 1, 2)
    const [first, second] = before.all(TransactionsCollection)
    // Creates, changes and deletes in a single write. The amounts 3, 1, 2 become 5, 2: the changed
    // record keeps its place.
    await before.write(() => {
      before.create(PinPagesCollection, newPin())
      before.update(TransactionsCollection, first?._id ?? '', { amount: 5, tags: [] })
      before.delete(TransactionsCollection, second?._id ?? '')
    })

    const after = await restart(openStorage)
    expect(amounts(after)).toEqual([5, 2])
    // `before` is already closed, but its records are still in memory, so they can be compared
    // with those read from the disk.
    expect(after.all(TransactionsCollection)).toEqual(before.all(TransactionsCollection))
    // `newPin` generates new values on each call, so the id and the dates are only checked by
    // type. The expected filter has no `to`, because the null is not kept.
    expect(after.all(PinPagesCollection)).toEqual([
      {
        ...newPin(),
        _id: expect.any(String),
        createdAt: expect.any(Date),
        modifiedAt: expect.any(Date),
        screen: { name: 'REPORT', path: '/report', params: {} },
        filters: [{ type: 'date-range', codes: [], from: new Date(1_700_000_000_000) }],
        sort: {},
        isNew: true,
      },
    ])
  })

  it('undoes all changes of a write that throws', async () => {
    const realm = await restart(openStorage)
    await fill(realm, 1, 2, 3)
    const before = realm.all(TransactionsCollection)
    const write = realm.write(() => {
      for (const { _id } of before.slice(0, 2)) realm.delete(TransactionsCollection, _id)
      realm.create(TransactionsCollection, newTransaction(4))
      // Reads inside a write already see its changes: 1 and 2 are gone, and 4 is added.
      expect(amounts(realm)).toEqual([3, 4])
      throw new Error('no rate')
    })
    // Checked before waiting for the promise, because the memory must be restored as soon as the
    // callback throws, including the order of the deleted records.
    expect(realm.all(TransactionsCollection)).toEqual(before)
    await expect(write).rejects.toThrow('no rate')
    expect((await restart(openStorage)).all(TransactionsCollection)).toEqual(before)
  })

  it('undoes a write that cannot be saved, and the writes that depend on it', async () => {
    const realm = await restart(openStorage)
    await fill(realm, 1)
    const [{ _id } = { _id: '' }] = realm.all(TransactionsCollection)
    refuseCommits()
    // Both writes start before the first one is saved, so the second builds on an amount of 2 that
    // never reaches the disk.
    const writes = [2, 3].map((amount) =>
      realm.write(() => realm.update(TransactionsCollection, _id, { amount })),
    )
    // The callbacks have already run, so the memory shows the last amount although nothing is
    // saved yet.
    expect(amounts(realm)).toEqual([3])
    const outcomes = await Promise.allSettled(writes)
    expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected'])
    expect(amounts(realm)).toEqual([1])

    jest.restoreAllMocks()
    // Changes only the description. An amount of 1 after the restart shows that nothing of the
    // rejected writes was saved along with it.
    await realm.write(() => realm.update(TransactionsCollection, _id, { description: 'Phở' }))
    const [transaction] = (await restart(openStorage)).all(TransactionsCollection)
    expect(transaction).toMatchObject({ amount: 1, description: 'Phở' })
  })

  it('saves concurrent writes in the order in which they were made', async () => {
    const realm = await restart(openStorage)
    await fill(realm, 0)
    const [{ _id } = { _id: '' }] = realm.all(TransactionsCollection)
    // All three writes are started without waiting for each other. If they were saved out of
    // order, the disk would end with 1 or 2.
    await Promise.all(
      [1, 2, 3].map((amount) =>
        realm.write(() => realm.update(TransactionsCollection, _id, { amount })),
      ),
    )
    expect(amounts(await restart(openStorage))).toEqual([3])
  })

  it('keeps all records when the app dies while deleting them', async () => {
    const realm = await restart(openStorage)
    await fill(realm, 1, 2)
    dieInCommit()
    // Not awaited, so that closing begins while the write is still pending. The rejection is
    // caught here, because an unhandled one could fail the test run.
    realm.write(() => realm.deleteAll()).catch(() => undefined)
    await close()
    jest.restoreAllMocks()
    expect(amounts(await restart(openStorage))).toEqual([1, 2])
  })

  it('removes deleted records from the disk when everything is deleted', async () => {
    const realm = await restart(openStorage)
    await fill(realm, 1, 2)
    await realm.write(() => realm.deleteAll())
    // Searches the log itself, because an empty list of records would not show whether their text
    // is still stored.
    expect(JSON.stringify(await readDisk(openStorage))).not.toContain('lunch')
  })

  it('compacts a long log, even if the app dies between the steps', async () => {
    await fillLog(await restart(openStorage))
    const long = await readDisk(openStorage)
    let hasMore = true
    // `compactLog` does one step and returns whether more remain. Restarting before each step
    // discards the memory, as if the app had died there, and the records must be complete each
    // time.
    for (let start = 0; hasMore; start++) {
      // Ends the test with an error if compacting never finishes.
      expect(start).toBeLessThan(5)
      const realm = await restart(openStorage)
      expect(amounts(realm)).toEqual([1, 2])
      expect(realm.all(ExchangeRateCollection).map(({ value }) => value)).toEqual(
        Array.from({ length: 300 }, (_, value) => value + 3),
      )
      hasMore = await realm.compactLog()
    }
    expect(JSON.stringify(await readDisk(openStorage)).length).toBeLessThan(
      JSON.stringify(long).length / 2,
    )
  })

  it('stops compacting the log when a write arrives', async () => {
    await fillLog(await restart(openStorage))
    const realm = await restart(openStorage)
    // Not awaited, so that the write below arrives while compacting is under way. The result true
    // means that work is left for a later call.
    const compacting = realm.compactLog()
    const write = realm.write(() => realm.create(TransactionsCollection, newTransaction(3)))
    expect(await compacting).toBe(true)
    await write
    expect(amounts(await restart(openStorage))).toEqual([1, 2, 3])
  })

  /** Opens the storage with entries that were changed by `read`, or are missing if it returns undefined. */
  const changeEntries =
    (read: (entry: unknown) => unknown): OpenStorage =>
    async (onLogChanged) => {
      const storage = await openStorage(onLogChanged)
      // Only `read` is replaced. Writes go to the real storage, so the damage exists only in what
      // is read, and the entries on the disk stay as they were.
      return {
        ...storage,
        async read(first, last) {
          const entries = await storage.read(first, last)
          // An error thrown by the callback rejects the whole call, including the intact entries
          // in the same range.
          return entries
            .map(({ position, entry }) => ({ position, entry: read(entry) }))
            .filter(({ entry }) => entry !== undefined)
        },
      }
    }

  it('skips a record with a flipped bit, reports it once and keeps the damaged data', async () => {
    // The digits 2 and 3 differ in one bit. The entry remains valid JSON with a valid amount, so
    // parsing alone would not notice the change.
    const flipBit = changeEntries((entry) => String(entry).replace('"amount":22', '"amount":32'))
    await fill(await restart(openStorage), 11, 22, 33)
    // The second start finds the same damage, which no longer counts as unreported. The log is
    // compacted in between, and this must not make the damage look new.
    for (const hasNewDamage of [true, false]) {
      const realm = await restart(flipBit)
      expect(amounts(realm)).toEqual([11, 33])
      expect(realm.hasUnreportedDamage).toBe(hasNewDamage)
      while (await realm.compactLog()) {}
    }
    // The disk still holds 22, because only reads turned it into 32. The backslashes are there
    // because the entries are strings, whose quotes are escaped by `JSON.stringify`.
    expect(JSON.stringify(await readDisk(openStorage))).toContain('\\"amount\\":22')
  })

  it('reads the records of an entry whose head is damaged, and reports the damage', async () => {
    await fill(await restart(openStorage), 1, 2)
    // Again a single bit, as "h" and "i" are neighbours. It damages a key at the start of the
    // entry and leaves the records behind it intact.
    const flipBit = changeEntries((entry) => String(entry).replace('{"schema', '{"sciema'))
    const realm = await restart(flipBit)
    expect([amounts(realm), realm.hasUnreportedDamage]).toEqual([[1, 2], true])
  })

  it.each([
    [
      'cannot read',
      () => {
        throw new Error('unreadable')
      },
    ],
    ['lists but does not return', () => undefined],
  ])(
    'opens without an entry that the disk %s, reports it once and reads it again later',
    async (_case, fail) => {
      // Fails for each entry that contains one of the amounts. The search would also match longer
      // numbers, such as 22 for 2, so the test uses single digits only.
      const withUnreadable = (...lost: number[]) =>
        changeEntries((entry) =>
          lost.some((amount) => String(entry).includes(`"amount":${amount}`)) ? fail() : entry,
        )
      const before = await restart(openStorage)
      await fill(before, 1)
      // One write per amount puts each record into its own entry, so losing the entry with 2
      // leaves 1 and 3.
      for (const amount of [2, 3]) {
        await before.write(() => before.create(TransactionsCollection, newTransaction(amount)))
      }
      // Each start has a storage, the amounts that are left and whether the damage is new. The
      // third start reports again because 3 is lost for the first time. The last one can read
      // everything, so no earlier compaction may have dropped an unreadable entry.
      const starts: [OpenStorage, number[], boolean][] = [
        [withUnreadable(2), [1, 3], true],
        [withUnreadable(2), [1, 3], false],
        [withUnreadable(2, 3), [1], true],
        [openStorage, [1, 2, 3], false],
      ]
      for (const [storage, left, isNew] of starts) {
        const realm = await restart(storage)
        expect([amounts(realm), realm.hasUnreportedDamage]).toEqual([left, isNew])
        expect(await realm.compactLog()).toBe(false)
      }
    },
  )
})

describe('writing', () => {
  const valid = newTransaction(1)

  // The messages name the collection and the field. For an embedded record they also name its own
  // field, as in `transactions.tags: tag.tagId`.
  it.each([
    [
      'a missing field',
      { ...valid, currency: undefined },
      'transactions.currency: a text is needed',
    ],
    [
      'an invalid number',
      { ...valid, amount: Number.NaN },
      'transactions.amount: a number is needed',
    ],
    ['an invalid date', { ...valid, date: 'soon' }, 'transactions.date: a date is needed'],
    ['an invalid id', { ...valid, _id: '-1' }, 'transactions._id: an object id is needed'],
    [
      'an invalid embedded record',
      { ...valid, tags: [{ tag: 'lunch' }] },
      'transactions.tags: tag.tagId: a text is needed',
    ],
  ])('rejects %s', async (_case, values, message) => {
    const realm = await restart(phone.openStorage)
    // The cast lets invalid values past the compiler, so that the check at run time is what
    // rejects them.
    const write = realm.write(() => realm.create(TransactionsCollection, values as typeof valid))
    await expect(write).rejects.toThrow(message)
  })

  it('rejects changes outside a write, asynchronous writes and duplicate ids', async () => {
    const realm = await restart(phone.openStorage)
    await fill(realm, 1)
    const [record] = realm.all(TransactionsCollection)
    // Records cannot be assigned to, not even outside a write. If there were no record, the
    // assignment to the empty object would succeed and the test would fail.
    expect(() => Object.assign(record ?? {}, { amount: 2 })).toThrow()
    expect(() => realm.deleteAll()).toThrow('inside a write')
    // An async callback runs up to its first `await` at once, so `deleteAll` has taken effect
    // before the write sees the promise. The last check of this test shows that it is undone.
    await expect(realm.write(async () => realm.deleteAll())).rejects.toThrow('cannot wait')
    await expect(
      realm.write(() => realm.create(TransactionsCollection, { ...valid, _id: record?._id ?? '' })),
    ).rejects.toThrow('the id is taken')
    expect(amounts(realm)).toEqual([1])
  })
})

describe('in a browser', () => {
  const addTransaction = (realm: Database, amount: number) =>
    realm.write(() => realm.create(TransactionsCollection, newTransaction(amount)))

  it('reconnects after the browser has closed the connection', async () => {
    // A spy without a replacement still calls the real method. It is used to record the connection
    // on which each transaction was started.
    const transactions = jest.spyOn(IDBDatabase.prototype, 'transaction')
    const realm = await restart(browser.openStorage)
    await fill(realm, 1)
    // The last recorded connection is the one in use. Closing it from outside means that the next
    // write has to open a new one.
    forceCloseDatabase(transactions.mock.contexts.at(-1))
    await addTransaction(realm, 2)
    expect(amounts(await restart(browser.openStorage))).toEqual([1, 2])
  })

  it('writes all records again after the browser has deleted them', async () => {
    jest.spyOn(console, 'log').mockReturnValue()
    const realm = await restart(browser.openStorage)
    await fill(realm, 1, 2)
    // Deleting waits until all connections to the database are closed. The storage must therefore
    // give up its connection when asked, or this promise never resolves.
    await new Promise((resolve) => {
      indexedDB.deleteDatabase('tavi-ro-records').onsuccess = resolve
    })
    // The records 1 and 2 now exist only in memory. Saving just the new record would lose them at
    // the next start.
    await addTransaction(realm, 3)
    expect(amounts(await restart(browser.openStorage))).toEqual([1, 2, 3])
  })

  it('reads entries that were stored as objects, and converts them to the current format', async () => {
    // The round trip through JSON turns the records into plain data, with dates as text.
    const stored = JSON.parse(JSON.stringify([newTransaction(1), newTransaction(2)]))
    const changes = { transactions: { put: stored, deleted: [] } }
    // Called for its side effects: it closes the shared instance, and opening the storage makes
    // sure that the object store `log` exists before it is used directly below.
    await readDisk(browser.openStorage)
    await new Promise((resolve) => {
      indexedDB.open('tavi-ro-records').onsuccess = ({ target }) => {
        const database: IDBDatabase = (target as IDBOpenDBRequest).result
        const transaction = database.transaction('log', 'readwrite')
        transaction.objectStore('log').clear()
        transaction
          .objectStore('log')
          .add({ position: 1, schemaVersion: 17, startsAnew: true, changes })
        transaction.oncomplete = resolve
        // The connection closes only after the transaction has finished, so the entry is still
        // written.
        database.close()
      }
    })
    const realm = await restart(browser.openStorage)
    expect(amounts(realm)).toEqual([1, 2])
    // Compacting also converts: the object at position 1 is replaced by a string at position 2.
    while (await realm.compactLog()) {}
    expect(await readDisk(browser.openStorage)).toEqual([
      { position: 2, entry: expect.any(String) },
    ])
    expect(amounts(await restart(browser.openStorage))).toEqual([1, 2])
  })
})

// Each tab is a separate `Database` on the same IndexedDB storage, so the tabs share the disk but
// not their memory.
describe('in two browser tabs', () => {
  let tabs: Database[]

  const amountsOfTabs = () => tabs.map(amounts)

  beforeEach(async () => {
    await fill(await restart(browser.openStorage), 1)
    await close()
    tabs = [
      await Database.open(realmConfig, browser.openStorage),
      await Database.open(realmConfig, browser.openStorage),
    ]
  })

  afterEach(() => Promise.all(tabs.map((tab) => tab.close())))

  it('updates each tab when the other one writes', async () => {
    for (const [index, tab] of tabs.entries()) {
      await tab.write(() => tab.create(TransactionsCollection, newTransaction(index + 2)))
      // The first tab adds 2 and the second adds 3, so the expected amounts are 1, 2 and then 1,
      // 2, 3. The other tab learns of a write with a delay, hence the wait.
      const written = [1, 2, 3].slice(0, index + 2)
      await waitFor(() => expect(amountsOfTabs()).toEqual([written, written]))
    }
  })

  it('runs a write again when the other tab has written first', async () => {
    const outcomes = await Promise.all(
      tabs.map((tab, index) =>
        tab.write(() => {
          // Both callbacks first read 1. The first tab saves 1 + 1 = 2. The second has computed 1
          // + 2 = 3, but runs again on the new amount and gets 2 + 2 = 4. A result of 3 would mean
          // that the first write was lost.
          const [{ _id, amount } = { _id: '', amount: 0 }] = tab.all(TransactionsCollection)
          return tab.update(TransactionsCollection, _id, { amount: amount + index + 1 })?.amount
        }),
      ),
    )
    expect(outcomes).toEqual([2, 4])
    await waitFor(() => expect(amountsOfTabs()).toEqual([[4], [4]]))
  })

  it('rejects a write that throws when it runs again', async () => {
    const [quick, late] = tabs
    const deleting = quick?.write(() => quick.deleteAll())
    const changing = late?.write(() => {
      // The first run still finds a record and passes. Only the second run, after the other tab's
      // deletion has arrived, finds none and throws, and the caller must receive that error.
      if (amounts(late).length === 0) throw new Error('nothing to change')
      late.create(TransactionsCollection, newTransaction(2))
    })
    await expect(changing).rejects.toThrow('nothing to change')
    await deleting
    expect(amountsOfTabs()).toEqual([[], []])
  })

  it('keeps all tabs in sync when one of them compacts the log', async () => {
    await Promise.all(tabs.map((tab) => tab.close()))
    await fillLog(await restart(browser.openStorage))
    await close()
    const connectedStorage = browser.openStorage
    // Ignores the callback that `Database` passes and supplies an empty one, so this tab is never
    // told about the writes of others.
    const disconnectedStorage = () => browser.openStorage(() => undefined)
    tabs = []
    for (const openStorage of [connectedStorage, connectedStorage, disconnectedStorage]) {
      tabs.push(await Database.open(realmConfig, openStorage))
    }
    const [active, listening, disconnected] = tabs as [Database, Database, Database]

    const [first, second] = active.all(TransactionsCollection)
    await active.write(() => {
      active.update(TransactionsCollection, first?._id ?? '', { amount: 5 })
      active.delete(TransactionsCollection, second?._id ?? '')
    })
    await waitFor(() => expect(amounts(listening)).toEqual([5]))
    const recordsBefore = listening.all(TransactionsCollection)
    while (await active.compactLog()) {}
    // Messages arrive in order: a tab that has received this one has also received the earlier ones.
    await active.write(() => active.create(PinPagesCollection, newPin()))
    await waitFor(() => expect(listening.all(PinPagesCollection)).toHaveLength(1))
    // `toBe` compares the array itself: compacting changes no record, so the listening tab must
    // not rebuild its list.
    expect(listening.all(TransactionsCollection)).toBe(recordsBefore)
    expect(amountsOfTabs()).toEqual([[5], [5], [1, 2]])

    // This tab still shows 1 and 2, and the entries it missed have been compacted meanwhile. Its
    // write must first catch up with the log, which gives 5 and 6 instead of bringing back the old
    // records.
    await disconnected.write(() => disconnected.create(TransactionsCollection, newTransaction(6)))
    const all = [5, 6]
    await waitFor(() => expect(amountsOfTabs()).toEqual([all, all, all]))
  })
})
