/*
 * Runs useTransactionDetail inside the app's Providers, with the shared Redux store and a
 * database, while navigation and toasts are mocked. The tests of a device transaction keep the
 * profile 'home' and write a record first; those of a server transaction switch to 'family' and
 * decide what client.request answers. The route is one shared object that is not reset between
 * tests, so each test sets its params before it opens the detail it checks. Deletions go through
 * the dialog's own callback, and the results are read from the hook, the store, the database and
 * the mocks.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { ModalProviderService } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { PinPagesCollection } from '@/core/database/collections/PinPagesCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { Database } from '@/core/database/Database'
import { useRealm } from '@/core/database/RealmProvider'
import { goBack } from '@/core/navigation/navigationRef'
import { client } from '@/core/server/client'
import { ServerError } from '@/core/server/ServerError'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import {
  createSampleLocalTransaction,
  createSampleProfile,
  createSampleTransaction,
} from '@/test/samples'
import { useTransactionDetail } from './useTransactionDetail'

/**
 * Jest lifts jest.mock above the other statements and lets its factory use outer variables only if
 * their names start with "mock". Tests replace params on this object, so the next render of the
 * hook sees the new route.
 */
const mockRoute = { name: 'TRANSACTION_DETAIL', params: {} }
/**
 * Separate from useIsFocused below: the hook calls this isFocused only when the delayed closing is
 * due, so a test can let the user leave without a new render.
 */
const mockNavigation = { setParams: jest.fn(), isFocused: jest.fn(() => true) }
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => mockRoute,
  useNavigation: () => mockNavigation,
  // With a constant focus, the effect that loads a server transaction on focus runs as soon as the
  // hook mounts.
  useIsFocused: () => true,
}))
// Without a factory, Jest replaces the exports with recording functions, so goBack can be counted
// and navigates nowhere.
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/components/ToastMessage/showToast')

/**
 * A selectedId stands for the detail beside a list; without one, the id comes from the route. The
 * realm is returned from the same render, so a test writes to and reads from the database that the
 * hook uses.
 */
async function open(selectedId?: string) {
  const { result } = await renderHook(
    () => ({ detail: useTransactionDetail(selectedId), realm: useRealm() }),
    { wrapper: Providers },
  )
  // result.current is null until the hook has rendered for the first time.
  await waitFor(() => expect(result.current).not.toBeNull())
  return result
}

/** Records a transaction on the device. */
async function recordLocally() {
  // This hook is opened only to get at the realm; the detail under test is opened afterwards, once
  // the id is known.
  const { realm } = (await open()).current
  const lunch = createSampleLocalTransaction('an', 'home')
  await act(() => realm.write(() => void realm.create(TransactionsCollection, lunch)))
  return { realm, id: lunch._id }
}

/** Presses "Delete", and then confirms the dialog. */
async function confirmDeletion(detail: ReturnType<typeof useTransactionDetail>) {
  // The spy gives access to the dialog's options, and lastCall picks the newest dialog when a test
  // deletes twice. The async act waits for onPressYes, so the outcome of the deletion can be
  // checked right after this helper.
  const ask = jest.spyOn(ModalProviderService, 'show')
  detail.onConfirmDelete()
  await act(async () => ask.mock.lastCall?.[0]?.onPressYes?.())
}

/**
 * First lines of the toasts since the last beforeEach, oldest first.
 */
const toasts = () => jest.mocked(showToast).mock.calls.map(([{ text1 }]) => text1)
const isHomeNotified = () => store.getState().dashboard.isTransactionChanged

// The store outlives a single test, so the user, the profiles, the selection and the change flag
// are set anew here. Otherwise the 'family' selection or a raised flag would leak into the next
// test.
beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(console, 'log').mockReturnValue()
  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
  store.dispatch(
    setAccountProfiles([
      createSampleProfile('home', { profileType: 'PERSONAL' }),
      createSampleProfile('family'),
    ]),
  )
  // Matches the profile that recordLocally gives its transaction.
  store.dispatch(setSelectedAccountProfileId('home'))
  store.dispatch(onChangeTransaction(false))
})
afterEach(() => jest.restoreAllMocks())

test('closes the detail only after the transaction has been deleted', async () => {
  const { id } = await recordLocally()
  mockRoute.params = { id }
  const result = await open()

  // Rejects a single write: the first deletion below fails, and the second one succeeds.
  jest.spyOn(Database.prototype, 'write').mockRejectedValueOnce(new Error('The disk is full'))
  await confirmDeletion(result.current.detail)
  expect(toasts()).toEqual(['Something went wrong, please try again'])
  expect(result.current.detail).toMatchObject({ isAllowEdit: true })
  expect([isHomeNotified(), jest.mocked(goBack).mock.calls.length]).toEqual([false, 0])

  await confirmDeletion(result.current.detail)
  // Skips the toast of the failed attempt.
  expect(toasts().slice(1)).toEqual(['Transaction deleted successfully!'])
  // The record is marked as deleted and not removed, so the detail still shows it, but read-only.
  expect(result.current.detail).toMatchObject({
    isAllowEdit: false,
    transactionDetail: { isDeleted: true },
  })
  expect(isHomeNotified()).toBe(true)
  // The hook goes back CLOSE_DELAY (500 ms) after the deletion, which fits into waitFor's default
  // timeout of 1000 ms. A delay beyond that would fail here.
  await waitFor(() => expect(goBack).toHaveBeenCalledTimes(1))
})

test('does not go back after a deletion if the user has already left the detail', async () => {
  // Must come before the deletion, so that the closing delay is a fake timer that runAllTimers can
  // finish at once.
  jest.useFakeTimers()
  mockRoute.params = { id: (await recordLocally()).id }
  const result = await open()
  mockNavigation.isFocused.mockReturnValueOnce(false)
  await confirmDeletion(result.current.detail)
  jest.runAllTimers()
  jest.useRealTimers()
  // Proves that the delayed callback did run and asked for the focus. Without this, the next line
  // would also pass if the closing had never been scheduled.
  expect(mockNavigation.isFocused).toHaveBeenCalled()
  expect(goBack).not.toHaveBeenCalled()
})

test('stays open beside a list after a deletion, and removes the pin of the transaction but not of the list', async () => {
  const { realm, id } = await recordLocally()
  const pin = PinPagesCollection.generate({
    accountProfileId: 'home',
    type: 'CUSTOM',
    title: 'Lunch',
    titleEN: 'Lunch',
    titleVI: 'Lunch',
    iconName: 'report',
    color: 'INFO50',
    screen: { name: 'TRANSACTION_HISTORY', params: {} },
    filters: [],
  })
  await act(() => realm.write(() => void realm.create(PinPagesCollection, pin)))
  mockRoute.params = { pinPageId: pin._id, pinPageData: pin }
  // The pin's screen params hold no id, so they differ from the selected id: the pin counts as the
  // list's, and the detail reports none.
  const ofList = await open(id)
  expect(ofList.current.detail.pinPageId).toBe('')

  // With the transaction's id in the pin's screen params, the same pin now belongs to the detail.
  mockRoute.params = {
    pinPageId: pin._id,
    pinPageData: { ...pin, screen: { ...pin.screen, params: { id } } },
  }
  const ofDetail = await open(id)
  expect(ofDetail.current.detail.pinPageId).toBe(pin._id)
  await confirmDeletion(ofDetail.current.detail)
  expect(ofDetail.current.realm.all(PinPagesCollection)).toEqual([])
  expect(mockNavigation.setParams).toHaveBeenCalledWith({ pinPageId: '' })
  // With a pin or a selected id, the hook reloads instead of closing.
  expect(goBack).not.toHaveBeenCalled()
})

test('lets the user retry, keeps the loaded transaction after an error, and hides it when access is denied', async () => {
  store.dispatch(setSelectedAccountProfileId('family'))
  mockRoute.params = { id: 'dinner' }
  // A plain Error stands for a missing answer, and a ServerError further down for a refusal. The
  // hook treats them differently: only the first, with no data yet, sets hasFailed.
  const request = jest.spyOn(client, 'request').mockRejectedValue(new Error('No answer'))
  const result = await open()
  await waitFor(() => expect(result.current.detail).toMatchObject({ loading: false }))
  expect(result.current.detail).toMatchObject({ transactionDetail: undefined, hasFailed: true })

  const read = () => act(async () => result.current.detail.onRetry())
  request.mockResolvedValue({ transactionDetail: createSampleTransaction('dinner') })
  await read()
  expect(result.current.detail).toMatchObject({ transactionDetail: { _id: 'dinner' } })

  // The data of the earlier answer is still held, so a lost connection leaves 'dinner' on the
  // screen.
  request.mockRejectedValue(new Error('No answer'))
  await read()
  expect(result.current.detail).toMatchObject({ transactionDetail: { _id: 'dinner' } })

  // A refusal hides the transaction even though it was loaded before, and offers no retry.
  request.mockRejectedValue(new ServerError('Not allowed'))
  await read()
  await waitFor(() => expect(result.current.detail.transactionDetail).toBeUndefined())
  expect(result.current.detail).toMatchObject({ hasFailed: false, isAllowEdit: false })
})

test("updates the open detail after another member's change", async () => {
  store.dispatch(setSelectedAccountProfileId('family'))
  mockRoute.params = { id: 'dinner' }
  const request = jest.spyOn(client, 'request')
  request.mockResolvedValue({ transactionDetail: createSampleTransaction('dinner') })
  const result = await open()
  await waitFor(() => expect(result.current.detail.isAllowEdit).toBe(true))

  request.mockResolvedValue({ transactionDetail: createSampleTransaction('dinner', { amount: 7 }) })
  // Raising the store's flag is the only signal of the change; the test never calls onRetry. The
  // amount 7 marks the second answer.
  await act(async () => store.dispatch(onChangeTransaction(true)))
  await waitFor(() => expect(result.current.detail.transactionDetail?.amount).toBe(7))
})
