/*
 * Checks how `useTransactionSearch` delivers the results of a search that takes several time
 * slices. Fake timers hold back the later slices, so a test can look at the list after the first
 * one and again after `finish` has run the rest.
 */
import { act, renderHook } from '@testing-library/react-native'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { createSampleLocalTransaction } from '@/test/samples'
import { queryStoredTransactions } from './queryStoredTransactions'
import { useTransactionSearch } from './useTransactionSearch'

const query = {
  userId: 'an',
  accountProfileId: 'home',
  currency: 'VND',
  sort: { sortBy: 1, orderBy: 11, groupBy: null },
}

/**
 * Each record is one second older than the one before, so the array is already newest first. Odd
 * indexes are 'tea', which gives 500 matches among 1000 records.
 */
const records = Array.from({ length: 1000 }, (_, index) =>
  TransactionsCollection.schema.accept(
    createSampleLocalTransaction('an', 'home', {
      date: new Date(2025, 0, 1, 0, 0, -index),
      description: index % 2 ? 'tea' : 'zzzzzz',
    }),
  ),
)

beforeAll(() => {
  // `performance` is left out of the fake timers because its clock is replaced by hand below.
  jest.useFakeTimers({ doNotFake: ['performance'] })
  // Every call moves the clock past the end of a time slice.
  let now = 0
  jest.spyOn(performance, 'now').mockImplementation(() => {
    now += 10
    return now
  })
})

const finish = () => act(() => jest.runAllTimersAsync())

test('shows the first results of a long search immediately, then all, and keeps them while records change', async () => {
  let found = queryStoredTransactions(query, records, [])
  const { result, rerender } = await renderHook(
    (searchText: string) => useTransactionSearch(found, { ...query, searchText }, []),
    { initialProps: '' },
  )
  const count = () => result.current.transactions.flatMap(({ transactions }) => transactions).length
  expect(count()).toBe(1000)

  await rerender('tea')
  const first = count()
  expect(first).toBeGreaterThan(0)
  expect(first).toBeLessThan(500)
  await finish()
  expect(count()).toBe(500)

  // A record was deleted. The old list stays until the search has finished, so that the scroll position is kept.
  found = queryStoredTransactions(query, records.slice(0, -1), [])
  await rerender('tea')
  expect(count()).toBe(500)
  await finish()
  expect(count()).toBe(499)

  // Clearing the text abandons the search for 'zz'. Its remaining slices must not replace the full
  // list of 999 records.
  await rerender('zz')
  await rerender('')
  await finish()
  expect(count()).toBe(999)
})

test('does not show the whole list before the results when a screen opens with a search', async () => {
  const found = queryStoredTransactions(query, records, [])
  const { result } = await renderHook(() =>
    useTransactionSearch(found, { ...query, searchText: 'xxxx' }, []),
  )
  // `isLoading` tells an unfinished search from one without matches, since the list is empty in
  // both cases.
  expect(result.current).toMatchObject({ transactions: [], isLoading: true })
  await finish()
  expect(result.current).toMatchObject({ transactions: [], isLoading: false })
})
