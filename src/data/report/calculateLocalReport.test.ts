/*
 * Checks the report calculated on the device in two ways. The first group stores the same
 * transactions on the device and in a server double, then expects equal reports for each
 * predefined period. The second group works on the device alone, with small sets of records whose
 * sums can be checked by hand. All tests share one database, and different account profiles keep
 * their records apart.
 */
import { TIME_LIST } from '@/core/constants/dateRanges'
import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { Database } from '@/core/database/Database'
import { openStorage } from '@/core/database/openStorage'
import { realmConfig } from '@/core/database/realmConfig'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import TranslateService from '@/core/translation/TranslateService'
import { dateToTimestamp, getTimeZoneOffset } from '@/core/utils/date'
import { ADD_PREMIUM_ACCOUNT_PROFILE } from '@/data/accountProfile/documents'
import { GET_EXCHANGE_RATE_LIST } from '@/data/exchangeRate/documents'
import { storeExchangeRates } from '@/data/exchangeRate/exchangeRates'
import { CREATE_TRANSACTION } from '@/data/transaction/documents'
import { createTransactionRealm } from '@/data/transaction/transactionsOnDevice'
import { createSampleTransactionData } from '@/test/samples'
import { startServer } from '@/test/serverDouble'
import { calculateLocalReport, type ReportQuery } from './calculateLocalReport'
import { calculateTransactionReport } from './calculateTransactionReport'
import { requestReport } from './requestReport'

// Jest moves this call above the imports, so modules that import the client get the one from the
// server double.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

const DAY = 86_400_000

let realm: Database
beforeAll(async () => {
  realm = await Database.open(realmConfig, openStorage)
})
afterAll(() => realm.close())

/**
 * The defaults select everything, and query overrides them field by field. The collections are
 * read at each call, so records must be stored before it.
 */
const createReport = (accountProfileId: string, query: Partial<ReportQuery>, currency?: string) =>
  calculateLocalReport(
    { expenseTypes: [], incomeTypes: [], tags: [], fromTo: { key: 'all-the-time' }, ...query },
    {
      userId: 'an',
      accountProfileId,
      currency,
      stored: realm.all(TransactionsCollection),
      storedRates: realm.all(ExchangeRateCollection),
    },
  )

describe('compared with the server', () => {
  let accountProfileId: string

  // The order matters: the clock is set before any dates are derived from it, and the
  // authorization header is in place before the profile is created. The transactions come last
  // because they need the profile's id.
  beforeAll(async () => {
    // February has 28 days, and the first quarter 90.
    const now = new Date(2026, 2, 15, 9)
    // advanceTimers lets the fake clock move on with real time, so code that waits for a timer
    // still finishes.
    jest.useFakeTimers({ now, advanceTimers: true })
    startServer()
    const person = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
    client.setHeader('authorization', (await meteorCore.signUpWithEmail(person)).token)
    const currencies = [{ code: 'VND', type: 'DEFAULT' }]
    const { addPremiumAccountProfile: profile } = await client.request(
      ADD_PREMIUM_ACCOUNT_PROFILE,
      { accountProfile: { profileType: 'PERSONAL_PREMIUM', name: 'An', currencies } },
    )
    accountProfileId = profile?._id ?? ''
    // The device takes its rates from the server double, so both sides convert EUR to VND with the
    // same numbers.
    const { getCurrencies } = await client.request(GET_EXCHANGE_RATE_LIST)
    await storeExchangeRates(
      realm,
      new Map(getCurrencies?.map((rate) => [rate?.code ?? '', rate?.value ?? 0])),
    )

    // Every third record is an income and every fourth is in EUR, so both types occur in both
    // currencies. The square term widens the gaps: index 14 lies 28 days back, and index 89 about
    // 655 days.
    for (let index = 0; index < 90; index++) {
      const values = {
        description: '',
        amount: 0.15 + index,
        currency: index % 4 ? 'VND' : 'EUR',
        // One transaction a day at first, then fewer and fewer, over two years.
        date: now.getTime() - DAY * (index + index ** 2 / 14),
        tags: [],
        accountProfileId,
        ...(index % 3
          ? ({ type: 'EXPENSE', category: index % 2 ? 'play' : 'give' } as const)
          : ({ type: 'INCOME', category: 'active-income' } as const)),
      }
      await createTransactionRealm(realm, createSampleTransactionData(values))
      await client.request(CREATE_TRANSACTION, { transaction: values })
    }
  })
  // The tests on the device below run with the real clock again.
  afterAll(() => jest.useRealTimers())

  // The custom period is left out here; a test on the device covers it with its own dates.
  test.each(TIME_LIST.filter(({ key }) => key !== 'custom'))(
    'returns the same report for the same records: $key',
    async ({ key, startDate, endDate }) => {
      const onDevice = createReport(
        accountProfileId,
        { fromTo: { key, from: startDate, to: endDate } },
        'VND',
      )
      // For all time the server gets null for both ends. On the device, the key alone makes
      // calculateLocalReport ignore the dates.
      const isBounded = key !== 'all-the-time'
      const filter = {
        accountProfileId,
        from: isBounded ? dateToTimestamp(startDate) : null,
        to: isBounded ? dateToTimestamp(endDate) : null,
      }
      // The device assigns transactions to local days, so the server needs the UTC offset to draw
      // the same boundaries.
      const params = { filter, currency: 'VND', utcOffset: getTimeZoneOffset() }
      const { transactionReport: onServer } = await requestReport({ params })
      // The server's report may have more fields than the local one, but arrays must agree in
      // length and order.
      expect(onServer).toMatchObject(onDevice)

      const bars = calculateTransactionReport(
        onDevice,
        false,
        key,
        TranslateService.getTranslation(),
      )
      // Two empty reports would match as well, so this makes sure that the period contains amounts
      // and that they reach the chart.
      expect(bars?.data.filter(({ value }) => value > 0).length).toBeGreaterThan(0)
    },
  )
})

describe('on the device', () => {
  // The default date, 5 January 2026, is a Monday. The tests on weeks and on custom periods rely
  // on it.
  const record = (changes: object = {}) =>
    createTransactionRealm(
      realm,
      createSampleTransactionData({
        category: 'play',
        amount: 500,
        date: new Date(2026, 0, 5),
        accountProfileId: 'offline',
        ...changes,
      }),
    )

  test('ignores amounts without an exchange rate, except those in the main currency', async () => {
    await record()
    await record({ currency: 'XYZ', amount: 7 })
    const { amountsByType, amountsByCategory } = createReport('offline', {}, 'VND')
    // The 7 XYZ count as 0, so the total stays at 500 instead of 507.
    expect(amountsByType?.[0]).toMatchObject({ totalAmount: 500, amountsByTime: [{ amount: 500 }] })
    // The query selects all categories, but those without transactions don't appear in the result.
    expect(amountsByCategory).toEqual([{ type: 'EXPENSE', category: 'play', amount: 500 }])
  })

  test('starts each week on Monday', async () => {
    const accountProfileId = 'weekly'
    // 4 January is a Sunday, and the next two dates are the Monday and Sunday of the following
    // week. The amounts 1, 2 and 4 have a different sum for every combination, so a total shows
    // which records it includes.
    await record({ accountProfileId, amount: 1, date: new Date(2026, 0, 4) })
    await record({ accountProfileId, amount: 2, date: new Date(2026, 0, 5) })
    await record({ accountProfileId, amount: 4, date: new Date(2026, 0, 11) })
    const fromTo = {
      key: 'this-month',
      from: new Date(2026, 0, 1),
      to: new Date(2026, 0, 31),
    } as const
    const [expense] = createReport(accountProfileId, { fromTo }, 'VND').amountsByType ?? []
    // The latest week comes first, with 2 + 4 = 6. The week field is one less than the ISO week
    // number: 4 January 2026 is in ISO week 1, which is week 0 here.
    expect(expense?.amountsByTime).toMatchObject([
      { week: 1, amount: 6 },
      { week: 0, amount: 1 },
    ])
  })

  test('includes only the selected categories, tags and days', async () => {
    const accountProfileId = 'chosen'
    await record({ accountProfileId, tags: ['trip'], amount: 1 })
    await record({ accountProfileId, tags: ['trip'], amount: 2, date: new Date(2026, 0, 6) })
    await record({ accountProfileId, tags: ['trip'], amount: 4, category: 'give' })
    await record({ accountProfileId, amount: 8 })
    await record({ accountProfileId, tags: ['trip'], type: 'INCOME', category: 'active-income' })
    // The first record is dated exactly at the start of this period, so the test also covers the
    // inclusive start.
    const fromTo = {
      key: 'custom',
      from: new Date(2026, 0, 5),
      to: new Date(2026, 0, 5, 23),
    } as const
    const report = createReport(
      accountProfileId,
      { expenseTypes: ['play'], tags: ['trip'], fromTo },
      'VND',
    )
    // Only the first record passes. The others fail on the day (2), the category (4), the tag (8)
    // and, for the income, the category again. If the day were ignored, the total would be 3.
    expect(report.amountsByType).toMatchObject([{ totalAmount: 1 }, { totalAmount: 0 }])
  })
})
