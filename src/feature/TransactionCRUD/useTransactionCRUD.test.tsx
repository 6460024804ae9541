/*
 * Drives `useTransactionCRUD` as a user would: `open()` renders it inside `Providers`, and the
 * tests type keys, fill in fields and press the next button through the returned helpers. Results
 * are read back from the rendered form, the database, the Redux store and the calls to the mocked
 * toast and navigation modules. The store is one object shared by all tests, so `beforeEach` sets
 * the user, profiles, messages and home flag again before each of them. Tests about groups then
 * select the `trip` profile before they open the form.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import {
  ChatProviderService,
  TransactionCRUDProviderService,
} from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { DeviceScale } from '@/core/constants'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { Database } from '@/core/database/Database'
import { useRealm } from '@/core/database/RealmProvider'
import { goBack, navigationRef, returnToMainChat } from '@/core/navigation/navigationRef'
import type { TransactionFormParams } from '@/core/navigation/routeParams'
import { client } from '@/core/server/client'
import { getMessages } from '@/core/store/selectors/caching'
import {
  setAccountProfiles,
  setGroupMembers,
  setSelectedAccountProfileId,
} from '@/core/store/slices/accountProfile'
import { deleteAllMessages } from '@/core/store/slices/caching'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { dayjs } from '@/core/utils/dayjs'
import { Providers } from '@/test/Providers'
import {
  createSampleLocalTransaction,
  createSampleProfile,
  createSampleTransaction,
} from '@/test/samples'
import { useTransactionCRUD } from './useTransactionCRUD'

// Babel's Jest plugin hoists these calls above the imports, so the hook and the assertions receive
// the same mocked `goBack`, `returnToMainChat` and `showToast`.
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/components/ToastMessage/showToast')

/**
 * Renders the form hook together with `useRealm`, so that `recorded()` reads the database that the
 * providers supply. `form` is a function because each render returns a new object: a stored copy
 * would keep the handlers and values of an old render.
 */
async function open(params: TransactionFormParams) {
  const { result, unmount } = await renderHook(
    () => ({ form: useTransactionCRUD(params), realm: useRealm() }),
    { wrapper: Providers },
  )
  // The result stays null until the wrapper renders its children, so the helpers would fail if
  // they were used earlier.
  await waitFor(() => expect(result.current).not.toBeNull())
  const form = () => result.current.form
  return {
    form,
    unmount,
    recorded: () => result.current.realm.all(TransactionsCollection),
    async type(keys: string) {
      // Each key gets its own `act`, and `form()` is read again for it, so the handler has already
      // seen the previous key.
      for (const key of keys) await act(() => form().handleInput(key))
    },
    next: () => act(async () => form().onNextStep()),
  }
}

/**
 * Lists the titles of the toasts in the order they were shown since the mocks were last cleared.
 */
const toasts = () => jest.mocked(showToast).mock.calls.map(([{ text1 }]) => text1)
const messages = () => getMessages(store.getState())
const isHomeNotified = () => store.getState().dashboard.isTransactionChanged

beforeEach(() => {
  // Empties the recorded calls that `toasts()` and the call counts rely on. Implementations set by
  // a spy are not removed by this.
  jest.clearAllMocks()
  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
  store.dispatch(
    setAccountProfiles([
      createSampleProfile('home', { profileType: 'PERSONAL' }),
      createSampleProfile('trip', { profileType: 'GROUP' }),
    ]),
  )
  // A personal profile is the default here, so the expense forms have no step for splitting a bill
  // unless a test selects `trip`.
  store.dispatch(setSelectedAccountProfileId('home'))
  store.dispatch(deleteAllMessages())
  store.dispatch(onChangeTransaction(false))
})

test('records an expense once, and shows no success while saving fails', async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  const { form, recorded, type, next } = await open({ isIncome: false })
  // No amount has been typed yet, so the first press must stay on step 0 and show the error.
  await next()
  expect(form()).toMatchObject({ currentStep: 0, errorAmount: 'Please fill in amount' })

  await act(() => form().onShowCalc())
  // The sum is still open in the calculator when the next button is pressed. `onNextStep` closes
  // the calculator first, which turns "12+3" into "15".
  await type('12+3')
  await act(() => form().setNote('  Coffee '))
  await next()
  expect(form()).toMatchObject({ typedAmount: '15', labelNextButton: 'Next: Add Tag' })

  await next()
  // Only the first write fails. The form is on its last step by now, so this press tries to save,
  // and the later presses can succeed with the same input.
  jest.spyOn(Database.prototype, 'write').mockRejectedValueOnce(new Error('The disk is full'))
  await next()
  expect(toasts()).toEqual(['Something went wrong, please try again'])
  // A failed write must leave no trace: no transaction, no chat message, and no signal to the home
  // screen.
  expect([recorded(), messages(), isHomeNotified()]).toEqual([[], [], false])

  // Typed, but not confirmed as a tag.
  await act(() => form().onTypeTag('#bar'))
  // Pressing the button on the last step checks the typed text as a tag, so "#bar" stops the save.
  // Typing "Bar" then clears the error, and the tag is recorded as "bar".
  await next()
  expect(form().errorText).toBe('Tags must be start, end with a letter or number')
  await act(() => form().onTypeTag('Bar'))

  // Both presses happen before a new render, so they use the same handler and the same draft. A
  // third press follows once the first two have been handled. All three together may record only
  // one transaction.
  await act(async () => {
    form().onNextStep()
    form().onNextStep()
  })
  await next()
  // The note "  Coffee " is stored without its outer spaces. The category was never chosen, so it
  // is the default for an expense.
  const values = { amount: 15, description: 'Coffee', category: 'necessities' }
  expect(recorded()).toMatchObject([{ ...values, tags: [{ tag: 'bar' }] }])
  // Skips the toast of the failed attempt, which comes first in the list.
  expect(toasts().slice(1)).toEqual(['Transaction added successfully'])
  expect([messages().length, isHomeNotified()]).toEqual([1, true])
  await waitFor(() => expect(goBack).toHaveBeenCalledTimes(1))
})

test('opens the chat with the transaction that was recorded from it', async () => {
  const showChat = jest.spyOn(ChatProviderService, 'show')
  const { type, next } = await open({ isIncome: false, isChat: true })
  await type('5')
  // The names only show which step each press completes. The third press completes the last step
  // and saves.
  for (const _ of ['info', 'category', 'tags']) await next()
  await waitFor(() => expect(showChat).toHaveBeenCalledTimes(1))
  expect(returnToMainChat).toHaveBeenCalledTimes(1)
  expect(messages()).toMatchObject([{ processedTransactions: [{ amount: 5 }] }])
})

test.each([
  ['leaves the form on a phone', { isTablet: false, hasLeft: false }, [1, 0]],
  ['closes the dialog on a tablet', { isTablet: true, hasLeft: false }, [0, 1]],
  [
    'does not go back if the user has left a phone’s form',
    { isTablet: false, hasLeft: true },
    [0, 0],
  ],
  ['keeps the next dialog of a tablet open', { isTablet: true, hasLeft: true }, [0, 0]],
])('confirms a saved change with a toast, and %s', async (_, { isTablet, hasLeft }, exits) => {
  // The last column of the table holds the expected number of calls to `goBack` and to `close`, in
  // that order. A phone leaves the screen, a tablet closes the dialog, and neither may happen once
  // the user has moved on.
  jest.spyOn(DeviceScale, 'isTablet').mockReturnValue(isTablet)
  const screen = jest.spyOn(navigationRef, 'getCurrentRoute')
  screen.mockReturnValue({ key: 'form', name: 'TRANSACTION_CRUD', params: {} })
  const close = jest.spyOn(TransactionCRUDProviderService, 'close')
  const lunch = createSampleTransaction('lunch')
  const { form, next, unmount } = await open({
    id: lunch._id,
    transactionParams: lunch,
    editTransactionType: 'category',
  })
  await act(() => form().setCategory('play'))
  // Keeps the write pending until the test resolves it, which leaves time for the user to leave
  // the form during the save.
  const disk = Promise.withResolvers<unknown>()
  jest.spyOn(Database.prototype, 'write').mockReturnValueOnce(disk.promise)
  await next()
  if (hasLeft) {
    // Unmounts the form and reports another route, as if the user had opened the details before
    // the write finished.
    await unmount()
    screen.mockReturnValue({ key: 'detail', name: 'TRANSACTION_DETAIL', params: { id: 'lunch' } })
  }
  // Fake timers start only now, so that rendering and the press above run in real time, while
  // timers started after the write can be advanced. One second is then skipped, so that a late
  // exit would be counted in the cases that expect none.
  jest.useFakeTimers()
  await act(async () => disk.resolve(createSampleLocalTransaction('an', 'home')))
  await act(() => jest.advanceTimersByTimeAsync(1000))
  jest.useRealTimers()
  expect(toasts()).toEqual(['Transaction updated successfully!'])
  expect([jest.mocked(goBack), close].map(({ mock }) => mock.calls.length)).toEqual(exits)
})

test('uses the currency of the selected profile until an amount is typed', async () => {
  const { form, type } = await open({ isIncome: false })
  // No amount has been typed, so the form first follows the newly selected profile to USD. Typing
  // "5" fixes that currency, and returning to `home` no longer changes it.
  const inDollars = createSampleProfile('work', { currencies: [{ code: 'USD', type: 'DEFAULT' }] })
  await act(() => store.dispatch(setAccountProfiles([createSampleProfile('home'), inDollars])))
  await act(() => store.dispatch(setSelectedAccountProfileId('work')))
  expect(form().currency).toBe('USD')
  await type('5')
  await act(() => store.dispatch(setSelectedAccountProfileId('home')))
  expect(form().currency).toBe('USD')
})

test('hides the error of a split that becomes correct when a member leaves the group', async () => {
  store.dispatch(setSelectedAccountProfileId('trip'))
  const members = ['an', 'binh', 'chi'].map((userId) => ({ userId }))
  store.dispatch(setGroupMembers(members))
  const { form, type, next } = await open({ isIncome: false, isExpenseGroup: true })
  await type('9')
  for (const _ of ['tags', 'split']) await next()
  // The bill of 9 starts as 3 for each of the three members. Raising the share of `chi` to 9 makes
  // the sum 15, which is the error expected below.
  const typed = form().members.map((member) =>
    member.userId === 'chi' ? { ...member, amount: '9', isEdit: true } : member,
  )
  await act(async () => form().setMembers(typed))
  await next()
  expect(form().errorText).toBe('Incorrect amount')
  // Nobody edits the split or presses a button here. The error disappears because the hook checks
  // the split again on each render.
  await act(async () => store.dispatch(setGroupMembers(members.slice(0, 2))))
  expect(form().errorText).toBe('')
})

test.each([
  ['a member send money to others, and to former members with an open balance', false, 'dung chi'],
  ['a former member send money only to members they owe', true, 'chi'],
])('lets %s', async (_, isUserNotInProfile, recipients) => {
  const trip = createSampleProfile('trip', { profileType: 'GROUP', isUserNotInProfile })
  store.dispatch(setAccountProfiles([trip]))
  store.dispatch(setSelectedAccountProfileId('trip'))
  // `an` is the user and is never listed. `binh` has left and has no open balance, so is left out
  // too. `chi` is a former member whom the user owes 5, and `dung` is a current member who owes
  // the user.
  store.dispatch(
    setGroupMembers([
      { userId: 'an', state: isUserNotInProfile ? 'Leaved' : 'Accepted' },
      { userId: 'binh', state: 'Leaved' },
      { userId: 'chi', state: 'RemovedFormer' },
      { userId: 'dung' },
    ]),
  )
  const reportFilter = [
    { _id: 'chi', debt: 5, receivable: 0 },
    { _id: 'dung', debt: 0, receivable: 5 },
  ]
  const request = jest.spyOn(client, 'request')
  // Answers each request with the same report. The balances arrive after the first render, which
  // is why the list of recipients is awaited.
  request.mockResolvedValue({ transactionReport: { reportFilter } })
  const { form } = await open({ isSendMoney: true })
  const listIds = () => form().members.map(({ userId }) => userId)
  await waitFor(() => expect(listIds().join(' ')).toBe(recipients))
  // Restores the real method, since clearing the mocks before the next test would keep the fake
  // answer.
  request.mockRestore()
})

test('keeps the input when the members load late or the main currency changes', async () => {
  store.dispatch(setSelectedAccountProfileId('trip'))
  const { form, type, next } = await open({ isSendMoney: true })
  await next()
  expect(form()).toMatchObject({
    errorAmount: 'Please fill in amount',
    errorMemberSelected: 'Please select recipient',
  })

  // The amount is typed while the main currency is still VND, so the later switch of the profile
  // to USD must not change the form.
  await type('9')
  await act(() => form().setNote('Taxi'))
  await act(() =>
    store.dispatch(setGroupMembers([{ userId: 'an' }, { userId: 'binh' }, { userId: 'chi' }])),
  )
  const inDollars = createSampleProfile('trip', {
    profileType: 'GROUP',
    currencies: [{ code: 'USD', type: 'DEFAULT' }],
  })
  await act(() => store.dispatch(setAccountProfiles([inDollars])))
  expect(form()).toMatchObject({ note: 'Taxi', value: '9', currency: 'VND', currentStep: 0 })
  expect(form().members.map(({ userId }) => userId)).toEqual(['binh', 'chi'])

  // With both the amount and the recipient present, the same press that failed at the start now
  // reaches step 1.
  await act(() => form().setMemberSendTo({ userId: 'binh' }))
  await next()
  expect(form().currentStep).toBe(1)
})

test('keeps an excluded member out of a bill when the amount changes', async () => {
  store.dispatch(setSelectedAccountProfileId('trip'))
  store.dispatch(setGroupMembers([{ userId: 'an' }, { userId: 'binh' }, { userId: 'chi' }]))
  const shares = (form: ReturnType<typeof useTransactionCRUD>) =>
    form.members.map(({ amount }) => Number(amount))

  const added = await open({ isExpenseGroup: true, isIncome: false })
  await added.type('9')
  const [an, binh, chi] = added.form().members
  if (!an || !binh || !chi) throw new Error('Somebody is missing')
  // The shares 8, 0 and 1 add up to the amount of 9, and `binh` is excluded.
  const typed = [
    { ...an, amount: '8', isEdit: true },
    { ...binh, amount: '0', isSelected: false },
    { ...chi, amount: '1' },
  ]
  await act(() => added.form().setMembers(typed))
  expect(shares(added.form())).toEqual([8, 0, 1])
  // The key turns 9 into 90. The edited shares belong to 9, so 90 is divided evenly between the
  // two selected members, 45 each.
  await added.type('0')
  expect(shares(added.form())).toEqual([45, 0, 45])
  // Deleting the zero returns to the amount for which the shares were edited, so 8, 0 and 1 apply
  // again.
  await added.type('⌫')
  expect(shares(added.form())).toEqual([8, 0, 1])

  const bill = createSampleTransaction('bill', {
    type: 'GROUP_EXPENSE',
    amount: 9,
    splitFor: ['an', 'chi'].map((memberId) => ({ memberId, amount: 4.5 })),
  })
  const corrected = await open({
    id: bill._id,
    transactionParams: bill,
    editTransactionType: 'info',
    isExpenseGroup: true,
  })
  // The recorded bill of 9 names only `an` and `chi`. Changing it to 90 divides it between these
  // two, and `binh` stays at 0 without any edit in this form.
  await corrected.type('0')
  expect(shares(corrected.form())).toEqual([45, 0, 45])
})

test("uses today's date in a form that was open overnight, unless it was filled in the day before", async () => {
  // The clock starts at 22:00 on the 1st, and three hours later it is 01:00 on the 2nd. Only the
  // untouched form moves to the new day: the second has a chosen date, and the third fixed its
  // date when "5" was typed.
  jest.useFakeTimers({ now: new Date(2025, 4, 1, 22) })
  const untouched = await open({ isIncome: false })
  const dated = await open({ isIncome: false })
  const typed = await open({ isIncome: false })
  await act(() => dated.form().setCreatedAt(new Date(2025, 4, 1)))
  await typed.type('5')
  await act(async () => void jest.advanceTimersByTime(3 * 60 * 60 * 1000))
  const forms = [untouched, dated, typed]
  expect(forms.map(({ form }) => dayjs(form().createdAt).date())).toEqual([2, 1, 1])
  jest.useRealTimers()
})
