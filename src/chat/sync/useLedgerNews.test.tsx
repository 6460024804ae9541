/*
 * Checks when `useLedgerNews` marks the dashboard figures as old. The live collection is mocked,
 * so each step decides which threads the hook sees, and the result is read from the store. The
 * steps build on each other, because the hook compares each list with what it has seen before.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useLiveCollection } from '@/core/server/useLiveCollection'
import { getChangedTransaction } from '@/core/store/selectors/dashboard'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { sampleProfile } from '@/test/samples'
import { useLedgerNews } from './useLedgerNews'

jest.mock('@/core/server/useLiveCollection')
jest.mock('@/core/server/useSubscription', () => ({ useSubscription: () => true }))

/** The first message of a thread, as somebody's every device gets it. */
const thread = (accountProfileId: string, _id: string, more: object = {}) => ({
  _id,
  userId: 'an',
  accountProfileId,
  payload: [{ payloadType: 'TEXT' }],
  ...more,
})
const recorded = { processedTransactions: [{ _id: 'lunch', transactionEdit: null }] }
/**
 * Two edits of the same transaction differ only in their time: `edited(1)` is January 1 and
 * `edited(2)` is January 2.
 */
const edited = (day: number) => ({
  processedTransactions: [{ _id: 'lunch', transactionEdit: { createdAt: new Date(2026, 0, day) } }],
})

test('what is recorded and changed on another device makes the figures here old, and nothing else does', async () => {
  store.dispatch(updateUserInfo({ _id: 'an' }))
  store.dispatch(setAccountProfiles(['home', 'trip', 'club'].map((id) => sampleProfile(id))))
  store.dispatch(setSelectedAccountProfileId('home'))
  jest.mocked(useLiveCollection).mockReturnValue([])
  const { rerender } = await renderHook(useLedgerNews, { wrapper: Providers })

  // The mark is cleared first, so that a true result can only come from the threads of this step.
  const isOldAfter = async (...threads: object[]) => {
    await act(() => store.dispatch(onChangeTransaction(false)))
    jest.mocked(useLiveCollection).mockReturnValue(threads as never)
    await rerender(undefined)
    return getChangedTransaction(store.getState())
  }
  expect(await isOldAfter(thread('home', 'hello'))).toBe(false)
  expect(await isOldAfter(thread('home', 'hello', recorded))).toBe(true)
  // A later message alone changes the thread but not its transactions, so the figures stay valid.
  expect(await isOldAfter(thread('home', 'hello', { ...recorded, lastMessageAt: 1 }))).toBe(false)
  expect(await isOldAfter(thread('home', 'hello', edited(1)))).toBe(true)
  expect(await isOldAfter(thread('home', 'hello', edited(2)))).toBe(true)
  const jars = thread('home', 'jars', { payload: [{ payloadType: 'CHANGE_BUDGET_AMOUNT' }] })
  // The lunch is the same as in the step before, so the new budget message must be the cause.
  expect(await isOldAfter(jars, thread('home', 'hello', edited(2)))).toBe(true)
  // The budget message is known by now, and the taxi belongs to a profile that is not selected.
  expect(await isOldAfter(jars, thread('trip', 'taxi', recorded))).toBe(false)

  // A screen of another profile has just been loaded with what its chat begins with.
  await act(() => store.dispatch(setSelectedAccountProfileId('trip')))
  expect(await isOldAfter(thread('trip', 'taxi', recorded))).toBe(false)
  expect(await isOldAfter(thread('trip', 'taxi', edited(3)))).toBe(true)

  // It was recorded while the screen asked for its figures, a moment before the chat was there.
  const late = { ...recorded, lastMessageAt: new Date(Date.now() - 1000) }
  // The trip is still selected here, so this only puts the thread in place. Selecting the club
  // then has to set the mark, because the thread is just one second old.
  await isOldAfter(thread('club', 'dues', late))
  await act(() => store.dispatch(setSelectedAccountProfileId('club')))
  expect(getChangedTransaction(store.getState())).toBe(true)
})
