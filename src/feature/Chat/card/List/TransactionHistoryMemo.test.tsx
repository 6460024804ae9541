/*
 * Renders the transaction list card with the real store and database, while navigation is mocked
 * so that its calls can be inspected. The first test creates stored transactions, loads a list
 * from them, changes the data and then checks what the card makes of the outdated message. The
 * other two pass a hand-made payload and check where the card leads, by button and by text. The
 * store outlives a test, so `beforeEach` opens the chat again after a test that closed it.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { useLocalTransactionList } from '@/chat/act/useLocalTransactionList'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { navigate } from '@/core/navigation/navigationRef'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { CHAT_MODAL_STATUS, updateChatModalStatus } from '@/core/store/slices/chat'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import { runTextAction } from '@/feature/Chat/card/textActions'
import { handleChatStatusChange } from '@/feature/Chat/handleChatStatusChange'
import { cardThread as thread } from '@/test/cardThread'
import { Providers } from '@/test/Providers'
import {
  createSampleLocalTransaction,
  createSampleMessage,
  createSampleProfile,
  createSampleTransaction,
} from '@/test/samples'
import { TransactionHistoryMemo } from './TransactionHistoryMemo'

jest.mock('@/core/navigation/navigationRef')

/**
 * Never reset between tests, so the mocked clock only moves forwards.
 */
let now = 0

beforeEach(() => {
  // Forgets earlier `navigate` calls. The last test compares the complete list of calls and would
  // fail if one were left over.
  jest.clearAllMocks()
  // Let a second pass between presses. Buttons ignore a press that follows the previous one too quickly.
  jest.spyOn(performance, 'now').mockImplementation(() => (now += 1000))
  TranslateService.apply('en')
  store.dispatch(updateUserInfo({ _id: 'an' }))
  store.dispatch(updateChatModalStatus(CHAT_MODAL_STATUS.OPEN))
})

const press = (name: string) => act(() => fireEvent.press(screen.getByRole('button', { name })))

/** Returns the names of the visible rows. Each transaction is named after its position in the list. */
const getRowNames = () => screen.queryAllByText(/^(\d+|renamed)$/).map((row) => row.props.children)

/**
 * The payload needs at least one transaction, because an empty list has no "View all" button and
 * the wait at the end would time out.
 */
async function renderList(
  profileType: 'PERSONAL' | 'GROUP',
  payload: ChatPayloads['transactionList'],
) {
  store.dispatch(setAccountProfiles([createSampleProfile('home', { profileType })]))
  store.dispatch(setSelectedAccountProfileId('home'))
  const message = { ...createSampleMessage('1'), type: 'LIST_TRANSACTION', payload } as const
  await render(<TransactionHistoryMemo message={message} thread={thread} />, { wrapper: Providers })
  await screen.findByText('View all')
}

const ALL = { label: 'all-the-time', key: 'all-the-time', from: '', to: '' }
const listType = { transactionTitle: 'chat.transactionHistory', transactionType: 'BOTH' } as const

test('shows all rows and the current total of a long list, although the message contains only the first rows', async () => {
  store.dispatch(setAccountProfiles([createSampleProfile('home')]))
  store.dispatch(setSelectedAccountProfileId('home'))
  const { result, unmount } = await renderHook(
    () => ({ ...useLocalTransactionList(), realm: useRealm() }),
    { wrapper: Providers },
  )
  // `result.current` is null until the hook has rendered inside the providers.
  await waitFor(() => expect(result.current).not.toBeNull())
  const { realm } = result.current
  /** Records a transaction for a position in the list. The latest one is first. */
  const recordTransaction = (place: number) => {
    // A higher place gives an earlier date, and days beyond the end of January roll over: place 1
    // is 18 February, place 26 is 24 January, and place 0 is 19 February, newer than the rest.
    const date = new Date(2026, 0, 50 - place)
    const row = { ...createSampleLocalTransaction('an', 'home'), date, description: `${place}` }
    realm.create(TransactionsCollection, row)
  }
  await realm.write(() => {
    realm.deleteAll()
    for (let place = 1; place <= 26; place++) recordTransaction(place)
  })
  // The message gets 20 of the 26 stored transactions. The card has to load the other 6 from the
  // database itself.
  const transactionGroups = result.current.loadList(ALL, 'BOTH')
  expect(transactionGroups.transactions).toHaveLength(20)
  // Recorded after the list was created, so it must not appear in it.
  await realm.write(() => recordTransaction(0))
  // Changes the first row behind the back of the list. The message still holds the old name and
  // amount, so the card can show the new ones only by reading the stored transaction.
  const [latest] = transactionGroups.transactions
  const id = latest?._id ?? ''
  await realm.write(() =>
    realm.update(TransactionsCollection, id, { description: 'renamed', amount: 0 }),
  )
  await unmount()

  // The transaction has a newer card in the thread, so its row is disabled.
  const transactions = transactionGroups.transactions.map((transaction) => ({
    ...transaction,
    isDisabled: transaction._id === id,
  }))
  const list = { ...transactionGroups, transactions }
  // The renamed row now counts as 0 and place 0 is not part of the list. The expected total of
  // 1,125,000 therefore comes from the other 25 transactions, an average of 45,000 each.
  await renderList('PERSONAL', { ...listType, period: ALL, transactionGroups: list })
  expect(getRowNames()).toEqual(['renamed', '2', '3'])
  expect(screen.getByText(/^1,125,000/)).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: /renamed/, disabled: true })).toBeOnTheScreen()
  // Each press adds two rows to the first three. The ninth press goes from 19 to 21 rows and has
  // to load the rest, and the twelfth reaches the end of the list.
  while (screen.queryByText('Show more')) await press('Show more')
  const names = Array.from({ length: 26 }, (_, place) => `${place + 1}`)
  expect(getRowNames()).toEqual(['renamed', ...names.slice(1)])

  // Keeps the rows while the user edits one of them.
  await act(() => fireEvent.press(screen.getByText('2')))
  // The pressed row has opened a screen from the chat, so this close keeps the rows. The second
  // close below follows a plain reopening and returns the list to three rows.
  await act(() => handleChatStatusChange(CHAT_MODAL_STATUS.CLOSE))
  expect(getRowNames()).toHaveLength(26)
  await act(() => handleChatStatusChange(CHAT_MODAL_STATUS.OPEN))
  await act(() => handleChatStatusChange(CHAT_MODAL_STATUS.CLOSE))
  expect(getRowNames()).toHaveLength(3)
})

const an = { memberId: 'an', userProfileName: 'An' }
const bill = createSampleTransaction('1', { type: 'GROUP_EXPENSE', paidBy: an, splitFor: [an] })

test("opens the history with the members and dates of a group's list", async () => {
  // Months count from zero, so 5 is June, as the expected heading shows.
  const [from, to] = [new Date(2026, 5, 1).getTime(), new Date(2026, 5, 30).getTime()]
  // The null among the payers must be dropped on the way to the filter.
  await renderList('GROUP', {
    ...listType,
    period: { code: 'last-month', name: 'last-month', from, to },
    transactionGroups: { transactions: [bill], paidBy: ['an', null, 'binh'] },
  })
  expect(screen.getByText('Last month (06/01/2026 - 06/30/2026)')).toBeOnTheScreen()
  expect(screen.queryByText('Total Expense')).toBeNull()
  await press('View all')
  // The card passes the navigation on as a callback, so it may not have run yet when the press
  // returns.
  await waitFor(() => expect(navigate).toHaveBeenCalled())
  const [, params] = jest.mocked(navigate).mock.lastCall ?? []
  // `toMatchObject` compares the length of arrays, so exactly eight filters are required. The
  // three empty objects stand for the remaining member filters and accept any content.
  expect(params).toMatchObject({
    chatScreenParams: {
      filters: [
        { codes: ['last-month'], from: new Date(from).toISOString() },
        { type: 'income', codes: [] },
        { type: 'expense', codes: [] },
        { type: 'tags' },
        { type: 'paid-by', codes: ['an', 'binh'] },
        {},
        {},
        {},
      ],
    },
  })
})

// The amounts follow the positions: taxi 1, lunch 2, bus 3 and tea 4. Only three rows are visible
// at first, which hides tea.
test('opens a visible row by its name and amount while the list is the newest message', async () => {
  const names = ['taxi', 'lunch', 'bus', 'tea']
  const transactions = names.map((name, place) =>
    createSampleTransaction(name, {
      description: name,
      amount: place + 1,
      isDeleted: name === 'bus',
    }),
  )
  const payload = { ...listType, transactionGroups: { transactions } }
  const list = { ...createSampleMessage('1'), type: 'LIST_TRANSACTION', payload } as const
  const createCard = (action: string | undefined, isOldMessage: boolean) => (
    <TransactionHistoryMemo message={{ ...list, action }} thread={{ ...thread, isOldMessage }} />
  )
  const { rerender } = await render(createCard('DELETE', false), { wrapper: Providers })
  await screen.findByText('taxi')
  // A deleted row, a hidden row, a wrong amount, and a text without a name.
  for (const text of ['bus 3', 'tea 4', 'lunch 9', '2']) expect(runTextAction(text)).toBe(false)
  await act(() => expect(runTextAction('lunch 2')).toBe(true))
  // One single call also proves that none of the rejected texts opened anything.
  expect(jest.mocked(navigate).mock.calls).toEqual([
    [expect.anything(), { id: 'lunch', isChat: true }],
  ])

  // First the message becomes old, then it is the newest again but has no action. Either condition
  // alone must remove the rows from the text actions.
  await rerender(createCard('DELETE', true))
  expect(runTextAction('lunch 2')).toBe(false)
  await rerender(createCard(undefined, false))
  expect(runTextAction('lunch 2')).toBe(false)
})
