/*
 * Runs the write functions for transactions on the device together with the hooks that read them
 * back, so that a test sees both what a call returns and what a screen would show afterwards.
 * `open` renders the API, the detail and the list in one hook under the app's providers. The
 * detail follows the module variable `shownId`, which a test assigns before it rerenders. Failures
 * surface as calls of the mocked `showToast`, while the user and the selected profile come from
 * the shared Redux store.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { createSampleTransactionData } from '@/test/samples'
import type { LocalTransactionUpdate } from './transactionsOnDevice'
import { useLocalTransaction } from './useLocalTransaction'
import { useLocalTransactions } from './useLocalTransactions'
import { useTransactionsAPI } from './useTransactionsAPI'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/components/ToastMessage/showToast')

const lunch = createSampleTransactionData({
  date: '2025-05-01T05:00:00.000Z',
  tags: ['food', 'friends'],
})

/** The id of the transaction that the screen shows. */
let shownId = ''

/**
 * The callback reads `shownId` on every render, so assigning it changes nothing until `rerender`
 * is called. `api` is taken from the first render, whereas `result.current` has to be read again
 * after each change.
 */
async function open() {
  const { result, rerender } = await renderHook(
    () => ({
      api: useTransactionsAPI(),
      detail: useLocalTransaction(shownId),
      list: useLocalTransactions({
        sort: { sortBy: 1, orderBy: 11, groupBy: 1 },
        currency: lunch.currency,
      }),
    }),
    { wrapper: Providers },
  )
  // `result.current` is null until the wrapper has rendered its children, and reading `api` before
  // that would throw.
  await waitFor(() => expect(result.current).not.toBeNull())
  return { result, api: result.current.api, rerender }
}

/** Returns the texts of all toasts. There are none if everything succeeded. */
const getToastTexts = () => jest.mocked(showToast).mock.calls.map(([{ text1 }]) => text1)

// The store outlives a test, and one test switches the profile to 'away', so the user and profile
// are set again each time. Clearing the mocks lets `getToastTexts` count from zero.
beforeEach(() => {
  jest.clearAllMocks()
  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
  store.dispatch(setSelectedAccountProfileId('home'))
})

test('records, edits and deletes a transaction, and adds the edits to its history', async () => {
  const { result, api, rerender } = await open()
  const created = await act(() => api.createTransactionRealm(lunch))
  // The date goes in as ISO text but comes back as a timestamp in milliseconds.
  expect(created).toMatchObject({ ...lunch, date: Date.parse('2025-05-01T05:00:00Z') })

  shownId = created?._id ?? ''
  await rerender(undefined)
  // The last edit has no `editTransactionType`, so it changes the record without leaving a trace
  // in the history.
  const edits: Omit<LocalTransactionUpdate, 'id'>[] = [
    { editTransactionType: 'info', changes: { amount: 50_000, description: '' } },
    { editTransactionType: 'category', changes: { category: 'play' } },
    { editTransactionType: 'tags', changes: { tags: ['friends', 'trip'] } },
    { changes: { type: 'INCOME', category: 'active-income' } },
  ]
  for (const edit of edits) {
    await act(() => api.updateTransactionRealm({ id: shownId, ...edit }))
  }
  // The history is newest first, and `toMatchObject` also compares the length of arrays: four
  // edits leave three entries on top of the 'new' one. An 'info' entry holds the amount,
  // description and date together, even though the date was not edited.
  expect(result.current.detail).toMatchObject({
    amount: 50_000,
    type: 'INCOME',
    tags: ['friends', 'trip'],
    editHistory: [
      { editDetail: { tags: { before: ['food', 'friends'], added: ['trip'], removed: ['food'] } } },
      { editDetail: { category: { before: 'necessities', after: 'play' } } },
      {
        type: 'info',
        editDetail: {
          info: {
            before: { amount: 45_000, description: 'Phở', date: lunch.date },
            after: { amount: 50_000, description: '', date: lunch.date },
          },
        },
      },
      { type: 'new', userProfileName: 'An', editDetail: null },
    ],
  })

  expect(result.current.list).toMatchObject({ totalIncome: 50_000, totalExpense: 0 })
  // `toBe` requires the very same object, so a direct read with an equal query has to share the
  // result that the hook shows.
  expect(
    api.getTransactionRealm({ sort: { sortBy: 1, orderBy: 11, groupBy: 1 }, currency: 'VND' }),
  ).toBe(result.current.list)

  // Deleting only sets a flag: the list drops the transaction, but its detail can still be read.
  expect(await act(() => api.deleteTransactionRealm(shownId))).toBe(true)
  expect(result.current.list.transactions).toEqual([])
  expect(result.current.detail).toMatchObject({ isDeleted: true })
  expect(getToastTexts()).toEqual([])
})

test('records a transaction once when it is sent again with the same id, even after it was deleted', async () => {
  const { result, api, rerender } = await open()
  const dinner = { ...lunch, _id: 'd'.repeat(24), accountProfileId: 'away' }
  // The list shows the selected profile only, so this has to match the `accountProfileId` of
  // `dinner`.
  store.dispatch(setSelectedAccountProfileId('away'))
  shownId = dinner._id
  await rerender(undefined)
  await act(() => api.createTransactionRealm(dinner))
  await act(() => api.updateTransactionRealm({ id: shownId, changes: { amount: 1 } }))
  await act(() => api.createTransactionRealm(dinner))
  await act(() => api.deleteTransactionRealm(shownId))
  // Recording it again clears the deleted flag but keeps the edited amount of 1. Neither the
  // repeats nor the edit without a type add to the history, which leaves the single 'new' entry.
  expect(await act(() => api.createTransactionRealm(dinner))).toMatchObject({ amount: 1 })
  expect(result.current.list.transactions).toHaveLength(1)
  expect(result.current.detail?.editHistory).toHaveLength(1)
})

test('keeps tags that were added in another tab, and does not edit a deleted transaction', async () => {
  const { result, api, rerender } = await open()
  const read = await act(() => api.createTransactionRealm(lunch))
  shownId = read?._id ?? ''
  await rerender(undefined)
  // `read` stays at the first version, with 'food' and 'friends', as in a tab that has not noticed
  // later edits.
  const tag = (...tags: string[]) =>
    act(() => api.updateTransactionRealm({ id: shownId, read, changes: { tags } }))
  await tag('food', 'friends', 'trip')
  // Compared with `read`, this edit removes 'friends' and adds 'work'. Applied to the stored
  // 'food', 'friends' and 'trip', that keeps 'trip'.
  expect(await tag('food', 'work')).toMatchObject({ tags: ['food', 'trip', 'work'] })

  await act(() => api.deleteTransactionRealm(shownId))
  expect(await tag('late')).toBeUndefined()
  expect(await act(() => api.deleteTransactionRealm(shownId))).toBe(false)
  // One toast is for the late edit and one for the second deletion; the first deletion succeeds
  // silently.
  expect(getToastTexts()).toEqual(Array(2).fill('This transaction has already been deleted'))
  expect(result.current.detail?.tags).toEqual(['food', 'trip', 'work'])
})

test('reports a failure when a change cannot be saved', async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  const { api } = await open()
  const noAmount = { ...lunch, amount: Number.NaN }
  expect(await act(() => api.createTransactionRealm(noAmount))).toBeUndefined()
  // No transaction has this id, so the write throws inside `writeRecords`, and the caller gets
  // undefined, or false for a deletion.
  const change = { id: 'gone', changes: { amount: 1 } }
  expect(await act(() => api.updateTransactionRealm(change))).toBeUndefined()
  expect(await act(() => api.deleteTransactionRealm('gone'))).toBe(false)
  expect(getToastTexts()).toEqual(Array(3).fill('Something went wrong, please try again'))
})
