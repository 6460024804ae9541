/*
 * Checks the replies and the server requests of `useEditTransaction` for local and server ledgers.
 * `open` signs in the user 'an', selects a profile of the given type and renders the hook together
 * with its database. The returned helpers run each edit inside `act`. Local edits are checked by
 * their replies, while most server edits are checked by the variables of the last mocked request.
 * The store is shared by the tests, so each one calls `open` to set its own profile.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import type { ProfileType } from '@/core/types/accountProfile'
import type { Transaction } from '@/core/types/transaction'
import { Providers } from '@/test/Providers'
import {
  createSampleLocalTransaction,
  createSampleProfile,
  createSampleTransaction,
} from '@/test/samples'
import { type CardChange, useEditTransaction } from './useEditTransaction'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client')
jest.mock('@/components/ToastMessage/showToast')

const request = jest.mocked(client.request)
const getToasts = () => jest.mocked(showToast).mock.calls.map(([{ text1 }]) => text1)

async function open(profileType: ProfileType) {
  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
  store.dispatch(setAccountProfiles([createSampleProfile('home', { profileType })]))
  store.dispatch(setSelectedAccountProfileId('home'))
  // The realm comes from the same render as the hook, so a record that a test writes is in the
  // database that the hook edits.
  const { result } = await renderHook(() => ({ ...useEditTransaction(), realm: useRealm() }), {
    wrapper: Providers,
  })
  // The hook's result can be missing at first, because the providers may render their children
  // later. Reading the functions before this wait could fail.
  await waitFor(() => expect(result.current).not.toBeNull())
  const { realm, updateTransaction, changeTransactionType, changeAmount } = result.current
  return {
    realm,
    // `act` passes on the callback's result, so a test receives the reply after the state updates
    // have been applied.
    changeAmount: (transaction: Transaction, amount: number) =>
      act(() => changeAmount({ transaction, amount, currency: 'VND', chatHistoryId: 't' })),
    change: (currentTransaction: Transaction, change: CardChange) =>
      act(() => updateTransaction({ ...change, currentTransaction, chatHistoryId: 't' })),
    changeType: (id: string, type: 'INCOME' | 'EXPENSE') =>
      act(() => changeTransactionType(id, type, 't')),
  }
}

// `clearAllMocks` forgets calls but keeps mocked answers. `request` therefore also needs
// `mockReset`, or the answer of one test would serve the next.
beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(meteorCore.client, 'isAlive').mockResolvedValue(true)
  request.mockReset()
})

test('returns the edited transaction after each change in a local ledger', async () => {
  const { realm, change, changeType } = await open('PERSONAL')
  const { _id } = await realm.write(() =>
    realm.create(TransactionsCollection, createSampleLocalTransaction('an', 'home')),
  )
  // This is the transaction as the card shows it. It shares only its id with the stored record,
  // which is how the edit finds that record.
  const soup = createSampleTransaction(_id)
  expect(await change(soup, { updateType: 'tags', value: ['food'] })).toMatchObject([
    {
      type: 'EDIT_TRANSACTION',
      payload: {
        chatLabel: 'messagesReply.addedTagsSuccess',
        messageType: 'EDIT_TRANSACTION_TAGS',
        newValue: [{ _id, tags: ['food'] }],
        oldValue: [soup],
      },
    },
  ])
  // The reply's label depends on the card's version, so the second edit must start from the tagged
  // one. Going from ['food'] to no tags counts as a change, not as an addition.
  const tagged = { ...soup, tags: ['food'] }
  expect(await change(tagged, { updateType: 'tags', value: [] })).toMatchObject([
    { payload: { chatLabel: 'messagesReply.changeTagsSuccess', newValue: [{ tags: [] }] } },
  ])
  // Only the id and the type are passed in. The hook supplies the default category 'active-income'
  // and sets `isChangedType` itself.
  expect(await changeType(_id, 'INCOME')).toMatchObject([
    {
      text: 'messagesReply.updatedIncomeType',
      payload: { newValue: [{ type: 'INCOME', category: 'active-income', isChangedType: true }] },
    },
  ])
})

test('splits an amount between the jars when it becomes income, and removes the split for an expense', async () => {
  const { changeType } = await open('FAMILY')
  // The mock gives every request the same answer, so this one object has the fields for the
  // detail, the jars and the update.
  request.mockResolvedValue({
    transactionDetail: { amount: 100 },
    incomeJarBudgeting: [{ type: 'play', initialAmount: 5, addAmount: 100 }],
    updateTransaction: { _id: 'soup' },
  })
  await changeType('soup', 'INCOME')
  // The detail and the jars are requested before the update, so the last call is the update. The
  // jar's share is its `addAmount` of 100, not its `initialAmount` of 5.
  expect(request.mock.lastCall?.[1]).toMatchObject({
    transaction: { category: 'active-income', budgets: [{ type: 'play', amount: 100 }] },
  })
  await changeType('soup', 'EXPENSE')
  // An expense still sends `budgets`, as an empty list, so that the update replaces the earlier
  // split.
  expect(request.mock.lastCall?.[1]).toMatchObject({
    transaction: { category: 'necessities', budgets: [] },
  })
})

test('keeps the current recipient of a transfer when its note changes', async () => {
  const { change } = await open('GROUP')
  const toBinh = { memberId: 'binh', memberAvatar: '', amount: 5, userProfileName: 'Bình' }
  const toChi = { ...toBinh, memberId: 'chi', amount: 7 }
  const sent = createSampleTransaction('sent', {
    type: 'SEND_MONEY',
    description: '',
    recipient: toBinh,
  })
  // The recipient was changed on another device, but the card still shows the old one.
  const transactionDetail = { ...sent, recipient: toChi }
  request.mockResolvedValue({ transactionDetail, updateTransaction: { _id: 'sent' } })
  expect(await change(sent, { updateType: 'description', value: 'Taxi' })).toMatchObject([
    { payload: { chatLabel: 'messagesReply.addedDescriptionSuccess' } },
  ])
  // `toEqual` also rejects additional keys, so a member name left in the recipient would fail
  // here. The recipient is 'chi' with 7 from the server's detail, although the edit was given
  // 'binh' with 5.
  expect(request.mock.lastCall?.[1]).toEqual({
    id: 'sent',
    chatHistoryId: 't',
    isFromChat: true,
    // The server accepts no member name.
    transaction: {
      description: 'Taxi',
      recipient: { memberId: 'chi', memberAvatar: '', amount: 7 },
    },
  })
})

test('splits a bill evenly between its members after a new amount', async () => {
  const { changeAmount } = await open('GROUP')
  const members = ['an', 'binh', 'chi'].map((userId) => ({ userId }))
  await act(() =>
    store.dispatch(
      setAccountProfiles([createSampleProfile('home', { profileType: 'GROUP', members })]),
    ),
  )
  const share = (memberId: string, amount: number) => ({ memberId, memberAvatar: '', amount })
  // The old shares are uneven and leave out 'binh'. The new amount of 75 is divided by the two
  // people on the bill, which gives 37.5 each. Keeping the old ratio would give 52.5 and 22.5, and
  // including all three members would give 25 each.
  const splitFor = [share('an', 70), share('chi', 30)]
  const bill = createSampleTransaction('bill', { type: 'GROUP_EXPENSE', amount: 100, splitFor })
  request.mockResolvedValue({ transactionDetail: bill, updateTransaction: { _id: 'bill' } })
  await changeAmount(bill, 75)
  expect(request.mock.lastCall?.[1]).toMatchObject({
    transaction: {
      amount: 75,
      splitFor: [
        { memberId: 'an', amount: 37.5 },
        { memberId: 'chi', amount: 37.5 },
      ],
    },
  })
})

// The two profile types fail in different ways. This test stores no transaction 'gone' for the
// local ledger to find, and the server ledger gets a rejected request.
test.each<[ProfileType, string]>([
  ['PERSONAL', 'Something went wrong, please try again'],
  ['FAMILY', 'No Internet Connection'],
])('returns no card and shows an error when a change fails: %s', async (profileType, message) => {
  jest.spyOn(console, 'log').mockReturnValue()
  request.mockRejectedValue(new Error('No network'))
  const { change, changeType } = await open(profileType)
  const transaction = createSampleTransaction('gone')
  expect(await change(transaction, { updateType: 'category', value: 'play' })).toEqual([])
  expect(await changeType('gone', 'INCOME')).toEqual([])
  // Two edits fail, so exactly two messages are expected: each failure is shown once, not again by
  // the hook.
  expect(getToasts()).toEqual([message, message])
})
