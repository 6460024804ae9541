/*
 * Checks findTransactions in two ways: against the answers of a server double that holds the same
 * records, and against queryStoredTransactions, which reads the stored records from scratch. The
 * first block fills the device and the server side by side, then sends both the same query and
 * compares sections, order and totals. The second block covers what happens on the device alone:
 * missing exchange rates, search, week numbers, and results that are kept or updated between
 * calls. All tests write to one database that is opened once, so the account profile id is what
 * keeps their records apart. Some tests build on records that earlier ones have left in the same
 * profile.
 */
import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { Database } from '@/core/database/Database'
import { openStorage } from '@/core/database/openStorage'
import { realmConfig } from '@/core/database/realmConfig'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import type { TransactionSection, TransactionSort } from '@/core/types/transaction'
import { getTimeZoneOffset } from '@/core/utils/date'
import { ADD_PREMIUM_ACCOUNT_PROFILE } from '@/data/accountProfile/documents'
import { GET_EXCHANGE_RATE_LIST } from '@/data/exchangeRate/documents'
import { storeExchangeRates } from '@/data/exchangeRate/exchangeRates'
import { createSampleTransactionData } from '@/test/samples'
import { startServer } from '@/test/serverDouble'
import { CREATE_TRANSACTION, DELETE_TRANSACTION, GET_TRANSACTIONS } from './documents'
import { findTransactions } from './findTransactions'
import {
  type LedgerQuery,
  queryStoredTransactions,
  type TransactionQuery,
} from './queryStoredTransactions'
import { toTransactionPage } from './serverTransaction'
import {
  createTransactionRealm,
  deleteTransactionRealm,
  updateTransactionRealm,
} from './transactionsOnDevice'

// Jest hoists this call above the imports, so modules that import the client get the double as
// well, and requests made while preparing the data reach the same server as the queries.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

/**
 * The cases below show how the codes combine: sortBy 1 goes by date, with orderBy 11 for newest
 * first and 10 for oldest first. groupBy 1, 2 and 3 stand for day, week and month.
 */
const newestFirst: TransactionSort = { sortBy: 1, orderBy: 11, groupBy: 1 }
const highestFirst: TransactionSort = { sortBy: 2, orderBy: 21, groupBy: 1 }

let realm: Database
beforeAll(async () => {
  realm = await Database.open(realmConfig, openStorage)
})
afterAll(() => realm.close())

/**
 * The query is spread last, so a test names only what differs from these defaults. The collections
 * are fetched anew on each call.
 */
const find = (query: Partial<LedgerQuery>) =>
  findTransactions(
    { userId: 'an', accountProfileId: 'home', sort: newestFirst, currency: 'VND', ...query },
    realm.all(TransactionsCollection),
    realm.all(ExchangeRateCollection),
  )

/**
 * Records share one date unless a test sets another, so by day they land in a single section.
 */
const record = (description: string, changes: object = {}) =>
  createTransactionRealm(
    realm,
    createSampleTransactionData({
      category: 'play',
      amount: 10,
      description,
      date: new Date(2025, 0, 1),
      ...changes,
    }),
  )

type Sections = readonly TransactionSection<{ description: string }>[]

/**
 * Keeps one inner list for each section, so a comparison covers the grouping as well as the order.
 */
const names = (sections: Sections) =>
  sections.map(({ transactions }) => transactions.map(({ description }) => description))

const figures = (sections: Sections) =>
  sections.map(({ groupId, totalIncome, totalExpense }) => ({ groupId, totalIncome, totalExpense }))

describe('compared with the server', () => {
  // Takes the month from 1, whereas Date counts from 0: at(1, 2) is noon on 2 January in local
  // time.
  const at = (month: number, day: number, hour = 12) =>
    new Date(2025, month - 1, day, hour).getTime()
  // The dates lie on both sides of group borders. 5 January 2025 is a Sunday and 6 January a
  // Monday, so records 2 and 3 fall into different weeks but the same month.
  const records = [
    {
      amount: 1_250_000.55,
      currency: 'VND',
      type: 'INCOME',
      category: 'active-income',
      date: at(1, 2),
    },
    {
      amount: 0.15,
      currency: 'USD',
      type: 'EXPENSE',
      category: 'play',
      date: at(1, 2, 13),
      tags: ['trip'],
    },
    { amount: 99.99, currency: 'EUR', type: 'EXPENSE', category: 'give', date: at(1, 5) },
    {
      amount: 3333,
      currency: 'JPY',
      type: 'EXPENSE',
      category: 'play',
      date: at(1, 6),
      tags: ['trip', 'food'],
    },
    { amount: 0.07, currency: 'EUR', type: 'INCOME', category: 'passive-income', date: at(2, 1) },
    { amount: 8, currency: 'VND', type: 'EXPENSE', category: 'education', date: at(1, 2) },
    { amount: 500, currency: 'VND', type: 'EXPENSE', category: 'necessities', date: at(1, 2, 9) },
  ] as const

  // Known only once beforeAll has run. The table of test.each is evaluated before that, so the
  // cases can't contain it and the test adds it to each query.
  let accountProfileId: string
  beforeAll(async () => {
    startServer()
    const person = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
    client.setHeader('authorization', (await meteorCore.signUpWithEmail(person)).token)
    const { addPremiumAccountProfile: profile } = await client.request(
      ADD_PREMIUM_ACCOUNT_PROFILE,
      {
        accountProfile: {
          profileType: 'PERSONAL_PREMIUM',
          name: 'An',
          currencies: [{ code: 'VND', type: 'DEFAULT' }],
        },
      },
    )
    accountProfileId = profile?._id ?? ''
    const { getCurrencies } = await client.request(GET_EXCHANGE_RATE_LIST)
    // The device gets the server's own rates. With other rates, the converted totals would differ
    // even if both sides calculated alike.
    await storeExchangeRates(
      realm,
      new Map(getCurrencies?.map((rate) => [rate?.code ?? '', rate?.value ?? 0])),
    )

    // Each record is awaited on both sides before the next one, so both receive them in the same
    // order.
    for (const [index, values] of records.entries()) {
      // The two sides keep separate ids, so the description is what identifies a record in the
      // comparison.
      const description = `record ${index}`
      const onDevice = await record(description, { ...values, accountProfileId })
      const { createTransaction: onServer } = await client.request(CREATE_TRANSACTION, {
        transaction: {
          description,
          ...values,
          tags: [...('tags' in values ? values.tags : [])],
          accountProfileId,
        },
      })
      // Only record 5 goes on to be deleted, on both sides. The case for deleted transactions
      // needs it, and the other cases check that it is left out.
      if (values.category !== 'education') continue
      await deleteTransactionRealm(realm, onDevice?._id ?? '')
      await client.request(DELETE_TRANSACTION, { id: onServer?._id ?? '' })
    }
  })

  test.each<[string, Partial<TransactionQuery>]>([
    ['by day', {}],
    ['by week, in dollars', { sort: { ...newestFirst, groupBy: 2 }, currency: 'USD' }],
    [
      'by month, oldest first, in bitcoins',
      { sort: { sortBy: 1, orderBy: 10, groupBy: 3 }, currency: 'BTC' },
    ],
    ['by amount', { sort: highestFirst }],
    ['of a category with a tag', { categories: ['play'], tags: ['trip'], currency: 'EUR' }],
    ['that were deleted', { isDeleted: true }],
    ['of a period', { range: { from: at(1, 2), to: at(1, 5) } }],
  ])('returns the same sections and totals: %s', async (_, query) => {
    // These defaults must match those of `find`, or the two sides would answer different queries.
    const {
      sort = newestFirst,
      currency = 'VND',
      categories = [],
      tags = [],
      range,
      isDeleted,
    } = query
    const { filterTransactions } = await client.request(GET_TRANSACTIONS, {
      filterSortParams: {
        currency,
        utcOffset: getTimeZoneOffset(),
        sortGroup: sort,
        filter: {
          accountProfileId,
          expense: [...categories],
          tags: [...tags],
          showDeletedTransaction: isDeleted,
          from: range && Number(range.from),
          to: range && Number(range.to),
        },
      },
      pagination: { page: 1, limit: 20 },
    })
    // Brings the server's answer into the form whose totals and groups are compared below.
    const onServer = toTransactionPage(filterTransactions)
    const onDevice = find({ ...query, accountProfileId })
    // Two empty results would also be equal, so this makes sure that the case finds something.
    expect(onDevice.transactions.length).toBeGreaterThan(0)
    expect(onDevice).toMatchObject({
      totalIncome: onServer.totalIncome,
      totalExpense: onServer.totalExpense,
    })
    expect(names(onDevice.transactions)).toEqual(names(onServer.transactionGroups))
    expect(figures(onDevice.transactions)).toEqual(figures(onServer.transactionGroups))
  })
})

describe('on the device', () => {
  // The tests with this profile depend on their order: 'tea' and 'rice' from the first one are
  // still expected in later ones.
  const tokyo = (description: string, changes: object = {}) =>
    record(description, { accountProfileId: 'tokyo', ...changes })
  const findInTokyo = (query: Partial<LedgerQuery> = {}) =>
    find({ accountProfileId: 'tokyo', ...query })

  test('ignores amounts without an exchange rate, unless they are in the requested currency', async () => {
    await tokyo('tea', { currency: 'XYZ', amount: 7 })
    await tokyo('rice', { currency: 'VND', amount: 3 })
    expect(findInTokyo()).toMatchObject({ totalExpense: 3 })
    expect(findInTokyo({ currency: 'XYZ' })).toMatchObject({ totalExpense: 7 })
    expect(findInTokyo({ currency: '' })).toMatchObject({ totalExpense: 0 })
  })

  test('sorts amounts without an exchange rate last', async () => {
    // Hides the helper `names` within this test, which is why `order` reads the descriptions
    // itself.
    const names = ['unknown', 'much', 'little']
    for (const [index, amount] of [5, 90, 1].entries()) {
      const currency = index === 0 ? 'XYZ' : 'VND'
      await record(names[index] ?? '', { accountProfileId: 'rates', amount, currency })
    }
    // Without grouping, the first section holds the whole list.
    const order = (orderBy: number) =>
      find({
        accountProfileId: 'rates',
        sort: { sortBy: 2, orderBy, groupBy: null },
      }).transactions[0]?.transactions.map(({ description }) => description)
    // The unknown amount is 5, which would stand between 1 and 90 if its currency were ignored.
    // Taken as zero, it would come first in ascending order. It is last in both directions
    // instead.
    expect(order(21)).toEqual(['much', 'little', 'unknown'])
    expect(order(20)).toEqual(['little', 'much', 'unknown'])
  })

  test('excludes deleted transactions from lists and totals, and lists them separately', async () => {
    const wrong = await tokyo('mistake', { amount: 1000 })
    await deleteTransactionRealm(realm, wrong?._id ?? '')
    expect(names(findInTokyo().transactions)).toEqual([['tea', 'rice']])
    const deleted = findInTokyo({ isDeleted: true })
    expect(names(deleted.transactions)).toEqual([['mistake']])
    // The deleted 1000 is listed but counts neither in the overall total nor in that of its
    // section.
    expect(deleted).toMatchObject({ totalExpense: 0, transactions: [{ totalExpense: 0 }] })
  })

  test('searches notes and tags without accents, and does not change the totals', async () => {
    await tokyo('Phở bò', { amount: 20, category: 'give' })
    await tokyo('xxxxx', { amount: 30, category: 'give', tags: ['phở'] })
    // Has the letters of 'pho' in another order, so the exact search must not find it although its
    // amount still counts.
    await tokyo('pốh', { amount: 50, category: 'give' })
    const search = (searchText: string) => findInTokyo({ searchText, categories: ['give'] })
    const { totalExpense, transactions } = search('pho')
    // 20 + 30 + 50: the category limits the total, the search text does not.
    expect(totalExpense).toBe(100)
    // One record matches by its note and the other by its tag. Sorting the names leaves their
    // order out of this check.
    expect(names(transactions)[0]?.toSorted()).toEqual(['Phở bò', 'xxxxx'])
    // No record contains this text, so similar ones are found.
    expect(names(search('phoo').transactions)[0]?.toSorted()).toEqual(['Phở bò', 'pốh', 'xxxxx'])
  })

  test('assigns each week to the year of its Thursday, and keeps the order of equal times', async () => {
    for (const [name, date] of [
      ['monday', new Date(2024, 11, 30)],
      ['thursday', new Date(2025, 0, 2, 8, 0, 0, 900)],
      ['thursday too', new Date(2025, 0, 2, 8, 0, 0, 100)],
      ['a year before', new Date(2024, 0, 2)],
    ] as const) {
      await record(name, { accountProfileId: 'weeks', date })
    }
    const { transactions } = find({
      accountProfileId: 'weeks',
      sort: { ...newestFirst, groupBy: 2 },
    })
    // 30 December 2024 belongs to the week of Thursday, 2 January 2025. Both groups have week
    // number 1, so only the year keeps them apart.
    expect(transactions.map(({ groupId }) => [groupId.year, groupId.week])).toEqual([
      [2025, 1],
      [2024, 1],
    ])
    expect(names(transactions)[0]).toEqual(['thursday', 'thursday too', 'monday'])
  })

  test('returns the same object until a record changes', async () => {
    const before = findInTokyo()
    // `toBe` compares identity: an equal copy would fail here.
    expect(findInTokyo()).toBe(before)
    await tokyo('soup')
    const after = findInTokyo()
    expect(after.transactionGroups).toHaveLength(before.transactionGroups.length + 1)
    // Only what the new record touches may be rebuilt. The group that was there first stays the
    // identical object.
    expect(after.transactionGroups[0]).toBe(before.transactionGroups[0])
  })

  test('groups the transactions again when the device has moved to another time zone', () => {
    const before = findInTokyo()
    // 480 minutes means eight hours behind UTC. Query and records stay the same, so only the
    // offset can be the reason for a new result.
    const offset = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(480)
    expect(findInTokyo()).not.toBe(before)
    // Later tests would otherwise go on with the mocked offset.
    offset.mockRestore()
  })

  test.each<[string, Partial<TransactionQuery>]>([
    ['by day, newest first', {}],
    ['by week, oldest first', { sort: { sortBy: 1, orderBy: 10, groupBy: 2 } }],
    [
      'by month, up to the middle of one',
      { sort: { ...newestFirst, groupBy: 3 }, range: { from: 0, to: new Date(2025, 4, 9) } },
    ],
    ['by amount', { sort: highestFirst }],
  ])(
    'updates the previous result to match one that is read from scratch: %s',
    async (name, changes) => {
      // The name of the case is also its profile id, so the cases don't see each other's records.
      const ledger = { userId: 'an', accountProfileId: name }
      const query = { ...ledger, sort: newestFirst, currency: 'VND', ...changes }
      // Runs after every single change, so findTransactions can start from its previous result,
      // while queryStoredTransactions supplies the expected one.
      const expectSame = () => {
        const stored = realm.all(TransactionsCollection)
        const storedRates = realm.all(ExchangeRateCollection)
        const [found, expected] = [findTransactions, queryStoredTransactions].map((read) => {
          const { transactions, ...answer } = read(query, stored, storedRates)
          return { ...answer, names: names(transactions), figures: figures(transactions) }
        })
        expect(found).toEqual(expected)
      }
      const ids: string[] = []
      // The days are out of order, so records have to be inserted before, between and after
      // existing ones. 5 May occurs twice and joins an existing day, and 4 May is the Sunday
      // before it, in another week.
      for (const day of ['05-05', '03-08', '05-12', '04-28', '05-09', '05-05', '05-04']) {
        const date = `2025-${day}T12:00:00`
        // Taken before the id is added, so the amounts are 0, 10.15, 20.3 and so on. They differ
        // for each record.
        const amount = ids.length * 10.15
        ids.push((await record(day, { ...ledger, date, amount }))?._id ?? '')
        expectSame()
      }
      // Picks the first id, of 5 May, and the fifth, of 9 May.
      const [moved = '', , , , deleted = ''] = ids
      // Moves the record to 8 March, which already has one. 5 May keeps its second record, so one
      // day shrinks while another grows.
      await updateTransactionRealm(realm, { id: moved, changes: { date: new Date(2025, 2, 8, 9) } })
      expectSame()
      // This was the only record of 9 May, so by day its whole section has to disappear.
      await deleteTransactionRealm(realm, deleted)
      expectSame()
    },
  )
})
