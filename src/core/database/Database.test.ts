import 'fake-indexeddb/auto'
import { SQLiteDatabase } from 'expo-sqlite'
import { forceCloseDatabase } from 'fake-indexeddb'
import { ExchangeRateCollection } from './collections/ExchangeRateCollection'
import { PinPagesCollection } from './collections/PinPagesCollection'
import { TransactionsCollection } from './collections/TransactionsCollection'
import { Database } from './Database'
import type { OpenStorage } from './log'
import { realmConfig } from './realmConfig'
import * as phone from './storage'
import * as browser from './storage.web'

const profileId = '65e6f0a1b2c3d4e5f6071829'

const newTransaction = (amount: number) =>
  TransactionsCollection.generate({
    amount,
    currency: 'VND',
    description: 'Ăn TRƯA',
    date: '2024-03-05T05:30:00.000Z',
    category: 'necessities',
    tags: [{ tagId: 'lunch', tag: 'lunch' }],
    type: 'EXPENSE',
    userId: 'trial-user',
    accountProfileId: profileId,
  })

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

let opened: Database | undefined

/** Closes the database, as far as it is still open, and opens it again. */
async function restart(openStorage: OpenStorage) {
  await close()
  opened = await Database.open(realmConfig, openStorage)
  return opened
}

async function close() {
  const closing = opened
  opened = undefined
  await closing?.close().catch(() => undefined)
}

const amounts = (realm: Database) => realm.all(TransactionsCollection).map(({ amount }) => amount)

async function fill(realm: Database, ...newAmounts: number[]) {
  await realm.write(() => {
    realm.deleteAll()
    for (const amount of newAmounts) realm.create(TransactionsCollection, newTransaction(amount))
  })
}

afterEach(async () => {
  jest.restoreAllMocks()
  await close()
})

/** Runs something in place of the statement that makes a SQLite transaction last. */
function replaceCommit(act: (database: SQLiteDatabase) => Promise<void>) {
  const { execAsync } = SQLiteDatabase.prototype
  jest.spyOn(SQLiteDatabase.prototype, 'execAsync').mockImplementation(async function (
    this: SQLiteDatabase,
    source,
  ) {
    await (source === 'COMMIT' ? act(this) : execAsync.call(this, source))
  })
}

function abortCommits() {
  jest.spyOn(IDBTransaction.prototype, 'commit').mockImplementation(function (
    this: IDBTransaction,
  ) {
    this.abort()
  })
}

const disks = [
  {
    disk: 'SQLite',
    openStorage: phone.openStorage,
    refuseCommits: () => replaceCommit(() => Promise.reject(new Error('disk full'))),
    dieInCommit: () => replaceCommit((database) => database.closeAsync()),
  },
  {
    disk: 'IndexedDB',
    openStorage: browser.openStorage,
    refuseCommits: abortCommits,
    dieInCommit: abortCommits,
  },
]

describe.each(disks)('on $disk', ({ openStorage, refuseCommits, dieInCommit }) => {
  it('has the same records in the same order after a restart', async () => {
    const before = await restart(openStorage)
    await fill(before, 3, 1, 2)
    const [first, second] = before.all(TransactionsCollection)
    await before.write(() => {
      before.create(PinPagesCollection, newPin())
      before.update(TransactionsCollection, first?._id ?? '', { amount: 5, tags: [] })
      before.delete(TransactionsCollection, second?._id ?? '')
    })

    const after = await restart(openStorage)
    expect(amounts(after)).toEqual([5, 2])
    expect(after.all(TransactionsCollection)).toEqual(before.all(TransactionsCollection))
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

  it('undoes all of a write that fails', async () => {
    const realm = await restart(openStorage)
    await fill(realm, 1, 2, 3)
    const before = realm.all(TransactionsCollection)
    const write = realm.write(() => {
      for (const { _id } of before.slice(0, 2)) realm.delete(TransactionsCollection, _id)
      realm.create(TransactionsCollection, newTransaction(4))
      expect(amounts(realm)).toEqual([3, 4])
      throw new Error('no rate')
    })
    expect(realm.all(TransactionsCollection)).toEqual(before)
    await expect(write).rejects.toThrow('no rate')
    expect((await restart(openStorage)).all(TransactionsCollection)).toEqual(before)
  })

  it('takes back what the disk refuses, and the writes that built on it', async () => {
    const realm = await restart(openStorage)
    await fill(realm, 1)
    const [{ _id } = { _id: '' }] = realm.all(TransactionsCollection)
    refuseCommits()
    const writes = [2, 3].map((amount) =>
      realm.write(() => realm.update(TransactionsCollection, _id, { amount })),
    )
    expect(amounts(realm)).toEqual([3])
    const outcomes = await Promise.allSettled(writes)
    expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected'])
    expect(amounts(realm)).toEqual([1])

    jest.restoreAllMocks()
    await realm.write(() => realm.update(TransactionsCollection, _id, { description: 'Phở' }))
    const [transaction] = (await restart(openStorage)).all(TransactionsCollection)
    expect(transaction).toMatchObject({ amount: 1, description: 'Phở' })
  })

  it('commits quick writes in the order in which they were made', async () => {
    const realm = await restart(openStorage)
    await fill(realm, 0)
    const [{ _id } = { _id: '' }] = realm.all(TransactionsCollection)
    await Promise.all(
      [1, 2, 3].map((amount) =>
        realm.write(() => realm.update(TransactionsCollection, _id, { amount })),
      ),
    )
    expect(amounts(await restart(openStorage))).toEqual([3])
  })

  it('has all records after it died while it was deleting them', async () => {
    const realm = await restart(openStorage)
    await fill(realm, 1, 2)
    dieInCommit()
    realm.write(() => realm.deleteAll()).catch(() => undefined)
    await close()
    jest.restoreAllMocks()
    expect(amounts(await restart(openStorage))).toEqual([1, 2])
  })

  it('leaves nothing of deleted records on the disk once everything is deleted', async () => {
    const realm = await restart(openStorage)
    await fill(realm, 1, 2)
    await realm.write(() => realm.deleteAll())
    await close()
    const storage = await openStorage(() => undefined)
    expect(JSON.stringify(await storage.read())).not.toContain('lunch')
    await storage.close()
  })

  it('shortens a long log when it opens', async () => {
    const realm = await restart(openStorage)
    await fill(realm, 1)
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
    await restart(openStorage)
    await close()
    const storage = await openStorage(() => undefined)
    expect(await storage.read()).toHaveLength(1)
    await storage.close()
    const reopened = await restart(openStorage)
    expect(amounts(reopened)).toEqual([1])
    expect(reopened.all(ExchangeRateCollection)).toEqual(realm.all(ExchangeRateCollection))
  })
})

describe('a write', () => {
  const valid = newTransaction(1)

  it.each([
    [
      'a missing field',
      { ...valid, currency: undefined },
      'transactions.currency: a text is needed',
    ],
    ['no number', { ...valid, amount: Number.NaN }, 'transactions.amount: a number is needed'],
    ['no date', { ...valid, date: 'soon' }, 'transactions.date: a date is needed'],
    ['no object id', { ...valid, _id: '-1' }, 'transactions._id: an object id is needed'],
    [
      'a wrong embedded record',
      { ...valid, tags: [{ tag: 'lunch' }] },
      'transactions.tags: tag.tagId: a text is needed',
    ],
  ])('refuses %s', async (_case, values, message) => {
    const realm = await restart(phone.openStorage)
    const write = realm.write(() => realm.create(TransactionsCollection, values as typeof valid))
    await expect(write).rejects.toThrow(message)
  })

  it('is the only way to change a record, and runs alone', async () => {
    const realm = await restart(phone.openStorage)
    await fill(realm, 1)
    const [record] = realm.all(TransactionsCollection)
    expect(() => Object.assign(record ?? {}, { amount: 2 })).toThrow()
    expect(() => realm.deleteAll()).toThrow('inside a write')
    await expect(realm.write(async () => realm.deleteAll())).rejects.toThrow('cannot wait')
    await expect(
      realm.write(() => realm.create(TransactionsCollection, { ...valid, _id: record?._id ?? '' })),
    ).rejects.toThrow('the id is taken')
    expect(amounts(realm)).toEqual([1])
  })
})

/** Long enough for tabs to hear of each other. */
const settled = () => new Promise((resolve) => setTimeout(resolve, 50))

describe('in a browser', () => {
  const addTransaction = (realm: Database, amount: number) =>
    realm.write(() => realm.create(TransactionsCollection, newTransaction(amount)))

  it('goes on when the browser has cut the connection', async () => {
    const transactions = jest.spyOn(IDBDatabase.prototype, 'transaction')
    const realm = await restart(browser.openStorage)
    await fill(realm, 1)
    forceCloseDatabase(transactions.mock.contexts.at(-1))
    await addTransaction(realm, 2)
    expect(amounts(await restart(browser.openStorage))).toEqual([1, 2])
  })

  it('writes all records anew when the browser has thrown them away', async () => {
    jest.spyOn(console, 'log').mockReturnValue()
    const realm = await restart(browser.openStorage)
    await fill(realm, 1, 2)
    await new Promise((resolve) => {
      indexedDB.deleteDatabase('tavi-ro-records').onsuccess = resolve
    })
    await expect(addTransaction(realm, 3)).rejects.toThrow('changed elsewhere')
    await settled()
    await addTransaction(realm, 4)
    expect(amounts(await restart(browser.openStorage))).toEqual([1, 2, 4])
  })
})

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

  it('shows each tab what the other one writes', async () => {
    for (const [index, tab] of tabs.entries()) {
      await tab.write(() => tab.create(TransactionsCollection, newTransaction(index + 2)))
      await settled()
    }
    expect(amountsOfTabs()).toEqual([
      [1, 2, 3],
      [1, 2, 3],
    ])
  })

  it('lets one of two writes win that both build on the same records', async () => {
    const outcomes = await Promise.allSettled(
      tabs.map((tab, index) =>
        tab.write(() => {
          for (const { _id, amount } of tab.all(TransactionsCollection)) {
            tab.update(TransactionsCollection, _id, { amount: amount + index + 1 })
          }
        }),
      ),
    )
    expect(outcomes.map(({ status }) => status)).toEqual(['fulfilled', 'rejected'])
    await settled()
    expect(amountsOfTabs()).toEqual([[2], [2]])
  })
})
