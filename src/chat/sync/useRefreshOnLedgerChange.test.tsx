import { act, renderHook } from '@testing-library/react-native'
import { useLiveCollection } from '@/core/server/useLiveCollection'
import { getChangedTransaction } from '@/core/store/selectors/dashboard'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { createSampleProfile } from '@/test/samples'
import { useRefreshOnLedgerChange } from './useRefreshOnLedgerChange'

jest.mock('@/core/server/useLiveCollection')
jest.mock('@/core/server/useSubscription', () => ({ useSubscription: () => true }))

/** Creates the first message of a thread, as the server sends it to all devices of the user. */
const createThread = (accountProfileId: string, _id: string, more: object = {}) => ({
  _id,
  userId: 'an',
  accountProfileId,
  payload: [{ payloadType: 'TEXT' }],
  ...more,
})
const recorded = { processedTransactions: [{ _id: 'lunch', transactionEdit: null }] }
const edited = (day: number) => ({
  processedTransactions: [{ _id: 'lunch', transactionEdit: { createdAt: new Date(2026, 0, day) } }],
})

test('refreshes totals only after a transaction or the jars changed on another device', async () => {
  store.dispatch(updateUserInfo({ _id: 'an' }))
  store.dispatch(setAccountProfiles(['home', 'trip', 'club'].map((id) => createSampleProfile(id))))
  store.dispatch(setSelectedAccountProfileId('home'))
  jest.mocked(useLiveCollection).mockReturnValue([])
  const { rerender } = await renderHook(useRefreshOnLedgerChange, { wrapper: Providers })

  const isRefreshedAfter = async (...threads: object[]) => {
    await act(() => store.dispatch(onChangeTransaction(false)))
    jest.mocked(useLiveCollection).mockReturnValue(threads as never)
    await rerender(undefined)
    return getChangedTransaction(store.getState())
  }
  expect(await isRefreshedAfter(createThread('home', 'hello'))).toBe(false)
  expect(await isRefreshedAfter(createThread('home', 'hello', recorded))).toBe(true)
  expect(
    await isRefreshedAfter(createThread('home', 'hello', { ...recorded, lastMessageAt: 1 })),
  ).toBe(false)
  expect(await isRefreshedAfter(createThread('home', 'hello', edited(1)))).toBe(true)
  expect(await isRefreshedAfter(createThread('home', 'hello', edited(2)))).toBe(true)
  const jars = createThread('home', 'jars', { payload: [{ payloadType: 'CHANGE_BUDGET_AMOUNT' }] })
  expect(await isRefreshedAfter(jars, createThread('home', 'hello', edited(2)))).toBe(true)
  expect(await isRefreshedAfter(jars, createThread('trip', 'taxi', recorded))).toBe(false)

  // After a switch, the screens already show what the first list of the other profile contains.
  await act(() => store.dispatch(setSelectedAccountProfileId('trip')))
  expect(await isRefreshedAfter(createThread('trip', 'taxi', recorded))).toBe(false)
  expect(await isRefreshedAfter(createThread('trip', 'taxi', edited(3)))).toBe(true)

  // A transaction recorded while the screen was loading may be missing there.
  const justRecorded = { ...recorded, lastMessageAt: new Date(Date.now() - 1000) }
  await isRefreshedAfter(createThread('club', 'dues', justRecorded))
  await act(() => store.dispatch(setSelectedAccountProfileId('club')))
  expect(getChangedTransaction(store.getState())).toBe(true)
})
