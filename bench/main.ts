/*
 * Fills a database with sample transactions, then times the app's own queries, writes and
 * scrolling on it. The functions are put on the global object at the end, so that code in the page
 * can call them by name. `bench.fill` has to run first, because `bench.measure` and
 * `scrollHistory` open the same stored database and work with what it holds. Each of these three
 * opens the database for itself and closes it when done.
 */
import { type PeriodKey, TIME_OBJECT } from '@/core/constants/dateRanges'
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { Database } from '@/core/database/Database'
import { openStorage } from '@/core/database/openStorage'
import { realmConfig } from '@/core/database/realmConfig'
import { storeExchangeRates } from '@/data/exchangeRate/exchangeRates'
import { calculateLocalReport } from '@/data/report/calculateLocalReport'
import { findTransactions } from '@/data/transaction/findTransactions'
import type { TransactionQuery } from '@/data/transaction/queryStoredTransactions'
import { createSampleLocalTransaction } from '@/test/samples'
import { blockingTimes } from './blockingTimes'
import { chat } from './chat'
import { renderHistoryList } from './renderHistoryList'
import { sumExpensesByCategory } from './sumExpensesByCategory'

const USER_ID = 'trial-user'
const PROFILE_ID = '65e6f0a1b2c3d4e5f6071829'
/**
 * The positions matter: `newTransaction` marks whatever stands at index 4 as INCOME and the rest
 * as EXPENSE.
 */
const CATEGORIES = ['necessities', 'play', 'education', 'give', 'active-income']
/**
 * Transaction 27 takes the note at 27 % 4 = 3 and becomes "Bus ticket home 27", which has both
 * words of the search "ticket 27".
 */
const NOTES = ['Ăn trưa với đồng nghiệp', 'Tiền điện tháng này', 'Coffee', 'Bus ticket home']
const HOUR = 3_600_000

/** Creates about eight transactions a day, going back from now. */
const newTransaction = (index: number) =>
  createSampleLocalTransaction(USER_ID, PROFILE_ID, {
    amount: (index % 997) * 500,
    // Some amounts are in another currency, so that the sums have to convert them.
    currency: index % 10 ? 'VND' : 'USD',
    description: `${NOTES[index % NOTES.length]} ${index}`,
    date: Date.now() - index * 3 * HOUR,
    category: CATEGORIES[index % CATEGORIES.length] ?? '',
    tags: [{ tagId: 'lunch', tag: 'lunch' }],
    type: index % CATEGORIES.length === 4 ? 'INCOME' : 'EXPENSE',
  })

/**
 * The fixed id comes after the spread, so it replaces a generated one. The sample transactions and
 * the queries refer to the profile by this id.
 */
const newProfile = () => ({
  ...AccountProfilesCollection.generate({
    profileType: 'PERSONAL',
    members: [{ userId: USER_ID }],
    name: 'Personal Profile',
    currencies: [{ code: 'VND', type: 'DEFAULT' }],
  }),
  _id: PROFILE_ID,
})

/** Returns what the history screen shows: the transactions by day, newest first, with all sums. */
const readHistory = (realm: Database, options: Partial<TransactionQuery> = {}) =>
  findTransactions(
    {
      userId: USER_ID,
      accountProfileId: PROFILE_ID,
      sort: { sortBy: 1, orderBy: 11, groupBy: 1 },
      currency: 'VND',
      ...options,
    },
    realm.all(TransactionsCollection),
    realm.all(ExchangeRateCollection),
  )

/** Filters and sort orders that a user may choose when searching for a transaction. */
const FILTERS: Partial<TransactionQuery>[] = [
  { categories: ['play'] },
  { categories: ['play', 'give'], tags: ['lunch'] },
  { range: { from: Date.now() - 8760 * HOUR, to: Date.now() } },
  { sort: { sortBy: 2, orderBy: 21, groupBy: null } },
  { sort: { sortBy: 2, orderBy: 20, groupBy: 3 } },
]
/**
 * The first three grow like a word that is being typed, and "trua dong nghiep" leaves out the
 * accents that its note has.
 */
const SEARCHES = ['c', 'cof', 'coffee', 'tiền điện', 'trua dong nghiep', 'ticket 27']

/** Calculates the report for a period, as the report screen does. */
const calculateReport = (realm: Database, key: PeriodKey) =>
  calculateLocalReport(
    {
      expenseTypes: [],
      incomeTypes: [],
      tags: [],
      fromTo: { key, from: TIME_OBJECT[key].startDate, to: TIME_OBJECT[key].endDate },
    },
    {
      userId: USER_ID,
      accountProfileId: PROFILE_ID,
      currency: 'VND',
      stored: realm.all(TransactionsCollection),
      storedRates: realm.all(ExchangeRateCollection),
    },
  )

/**
 * Awaits the result, so an action that returns a promise is timed until the promise settles. An
 * error in the action reaches the caller.
 */
async function measureTime(action: () => unknown) {
  const start = performance.now()
  await action()
  return performance.now() - start
}

/**
 * Sorts the given array in place. For an even count, it takes the upper of the two middle values,
 * so 20 times give the 11th smallest. An empty array gives NaN.
 */
const median = (values: number[]) =>
  values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN

const bench = {
  async fill(count: number) {
    const realm = await Database.open(realmConfig, openStorage)
    await realm.write(() => {
      // Removes the records of earlier runs, so that the database holds exactly `count`
      // transactions and one profile.
      realm.deleteAll()
      realm.create(AccountProfilesCollection, newProfile())
      // Counts down, so that the oldest transaction is written first. With a count of 8,000, that
      // one lies 24,000 hours, or 1,000 days, back.
      for (let index = count; index > 0; index--) {
        realm.create(TransactionsCollection, newTransaction(index))
      }
    })
    // Every tenth transaction is in USD, and the queries ask for sums in VND.
    await storeExchangeRates(realm, new Map(Object.entries({ USD: 1, VND: 25_400 })))
    await realm.close()
  },

  /** Measures the app's queries and writes after a start, in milliseconds. */
  async measure() {
    // Does not use `measureTime`, because that returns only the duration, and the opened database
    // is needed below.
    const start = performance.now()
    const realm = await Database.open(realmConfig, openStorage)
    const open = performance.now() - start
    // This is the first read after opening, so it also bears the cost of anything that is prepared
    // only once. Moving it down would change what it measures.
    const history = await measureTime(() => readHistory(realm))
    const month = await measureTime(() => sumExpensesByCategory(realm, PROFILE_ID, new Date()))
    const filters: number[] = []
    for (const options of FILTERS)
      filters.push(await measureTime(() => readHistory(realm, options)))
    const searches: number[] = []
    for (const searchText of SEARCHES) {
      searches.push(await measureTime(() => readHistory(realm, { searchText })))
    }
    const report = await measureTime(() => calculateReport(realm, 'all-the-time'))
    const period = await measureTime(() => calculateReport(realm, 'this-year'))
    const add = (index: number) =>
      realm.write(() => realm.create(TransactionsCollection, newTransaction(index)))
    const commits: number[] = []
    const refreshes: number[] = []
    // Each round writes twice, so a run adds 40 writes. They stay until `fill` clears the
    // database.
    for (let index = 0; index < 20; index++) {
      commits.push(await measureTime(() => add(index)))
      let saving: Promise<unknown> | undefined
      // The screen only waits for this part, not for the disk.
      refreshes.push(
        await measureTime(() => {
          // The promise is kept in a variable and not returned, because `measureTime` would wait
          // for it.
          saving = add(index)
          readHistory(realm)
        }),
      )
      // Lets the write finish before the next round, whose commit time could otherwise include it,
      // and before the database is closed.
      await saving
    }
    await realm.close()
    return {
      open,
      history,
      month,
      filter: median(filters),
      search: median(searches),
      report,
      period,
      commit: median(commits),
      refresh: median(refreshes),
    }
  },
}

const FRAMES = 100

/**
 * Returns the longest frame while scrolling at the speed of a finger, and while scrolling through the whole
 * list in 100 frames.
 */
async function scrollHistory() {
  const realm = await Database.open(realmConfig, openStorage)
  const scroll = await renderHistoryList(readHistory(realm).transactions)
  // Does not move the list. One frame is enough to learn its full height.
  const { height } = await scroll(0, 1)
  const slow = await scroll(60, FRAMES)
  // A list of 64,000 pixels moves by 640 in each frame. The browser stops at the end of the list
  // by itself.
  const fast = await scroll(height / FRAMES, FRAMES)
  await realm.close()
  return { slow: Math.max(...slow.times), fast: Math.max(...fast.times) }
}

export type Bench = typeof bench

Object.assign(globalThis, { bench, blockingTimes, chat, scrollHistory })
