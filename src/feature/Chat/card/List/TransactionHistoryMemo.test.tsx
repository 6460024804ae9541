import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { useListOnDevice } from '@/chat/act/useListOnDevice'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { navigate } from '@/core/navigation/navigationRef'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { CHAT_MODAL_STATUS, updateChatModalStatus } from '@/core/store/slices/chat'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import { pressByWords } from '@/feature/Chat/card/pressByWords'
import { cardThread as thread } from '@/test/cardThread'
import { Providers } from '@/test/Providers'
import { localTransaction, sampleMessage, sampleProfile, sampleTransaction } from '@/test/samples'
import { TransactionHistoryMemo } from './TransactionHistoryMemo'

jest.mock('@/core/navigation/navigationRef')

let now = 0

beforeEach(() => {
  jest.clearAllMocks()
  // No press follows another one so soon that a button takes both for one.
  jest.spyOn(performance, 'now').mockImplementation(() => (now += 1000))
  TranslateService.apply('en')
  store.dispatch(updateUserInfo({ _id: 'an' }))
  store.dispatch(updateChatModalStatus(CHAT_MODAL_STATUS.OPEN))
})

const press = (name: string) => act(() => fireEvent.press(screen.getByRole('button', { name })))

/** Each is called after its place in the list. */
const rows = () => screen.queryAllByText(/^(\d+|renamed)$/).map((row) => row.props.children)

async function open(profileType: 'PERSONAL' | 'GROUP', payload: ChatPayloads['transactionList']) {
  store.dispatch(setAccountProfiles([sampleProfile('home', { profileType })]))
  store.dispatch(setSelectedAccountProfileId('home'))
  const message = { ...sampleMessage('1'), type: 'LIST_TRANSACTION', payload } as const
  await render(<TransactionHistoryMemo message={message} thread={thread} />, { wrapper: Providers })
  await screen.findByText('View all')
}

const ALL = { label: 'all-the-time', key: 'all-the-time', from: '', to: '' }
const kind = { transactionTitle: 'chat.transactionHistory', transactionType: 'BOTH' } as const

test('a message holds the beginning of a long list, and its card shows the list to the end', async () => {
  store.dispatch(setSelectedAccountProfileId('home'))
  const { result, unmount } = await renderHook(
    () => ({ ...useListOnDevice(), realm: useRealm() }),
    { wrapper: Providers },
  )
  await waitFor(() => expect(result.current).not.toBeNull())
  const { realm } = result.current
  /** The first place is that of the latest. */
  const record = (place: number) => {
    const date = new Date(2026, 0, 50 - place)
    const row = { ...localTransaction('an', 'home'), date, description: `${place}` }
    realm.create(TransactionsCollection, row)
  }
  await realm.write(() => {
    realm.deleteAll()
    for (let place = 1; place <= 26; place++) record(place)
  })
  const transactionGroups = result.current.readList(ALL, 'BOTH')
  expect(transactionGroups.transactions).toHaveLength(20)
  // Recorded since: it is no part of the answer.
  await realm.write(() => record(0))
  const [latest] = transactionGroups.transactions
  const id = latest?._id ?? ''
  await realm.write(() => realm.update(TransactionsCollection, id, { description: 'renamed' }))
  await unmount()

  // A later card of the thread has taken its place.
  const transactions = transactionGroups.transactions.map((one) => ({
    ...one,
    isDisabled: one._id === id,
  }))
  const list = { ...transactionGroups, transactions }
  await open('PERSONAL', { ...kind, period: ALL, transactionGroups: list })
  expect(rows()).toEqual(['renamed', '2', '3'])
  expect(screen.getByRole('button', { name: /renamed/, disabled: true })).toBeOnTheScreen()
  while (screen.queryByText('Show more')) await press('Show more')
  const names = Array.from({ length: 26 }, (_, place) => `${place + 1}`)
  expect(rows()).toEqual(['renamed', ...names.slice(1)])

  await act(() => store.dispatch(updateChatModalStatus(CHAT_MODAL_STATUS.CLOSE)))
  expect(rows()).toHaveLength(3)
})

const an = { memberId: 'an', userProfileName: 'An' }
const bill = sampleTransaction('1', { type: 'GROUP_EXPENSE', paidBy: an, splitFor: [an] })

test('the list of a group leads to the history of the same members and days', async () => {
  const [from, to] = [new Date(2026, 5, 1).getTime(), new Date(2026, 5, 30).getTime()]
  await open('GROUP', {
    ...kind,
    period: { code: 'last-month', name: 'last-month', from, to },
    transactionGroups: { transactions: [bill], paidBy: ['an', null, 'binh'] },
  })
  expect(screen.getByText('Last month (06/01/2026 - 06/30/2026)')).toBeOnTheScreen()
  expect(screen.queryByText('Total Expense')).toBeNull()
  await press('View all')
  await waitFor(() => expect(navigate).toHaveBeenCalled())
  const [, params] = jest.mocked(navigate).mock.lastCall ?? []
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

test('a visible row of a list to choose from is opened by its name and amount, until something else is said', async () => {
  const names = ['taxi', 'lunch', 'bus', 'tea']
  const transactions = names.map((name, place) =>
    sampleTransaction(name, { description: name, amount: place + 1, isDeleted: name === 'bus' }),
  )
  const payload = { ...kind, transactionGroups: { transactions } }
  const list = { ...sampleMessage('1'), type: 'LIST_TRANSACTION', payload } as const
  const draw = (action: string | undefined, isOldMessage: boolean) => (
    <TransactionHistoryMemo message={{ ...list, action }} thread={{ ...thread, isOldMessage }} />
  )
  const { rerender } = await render(draw('DELETE', false), { wrapper: Providers })
  await screen.findByText('taxi')
  // A deleted row, one that is not shown yet, another amount, and no name.
  for (const text of ['bus 3', 'tea 4', 'lunch 9', '2']) expect(pressByWords(text)).toBe(false)
  expect(pressByWords('lunch 2')).toBe(true)
  expect(jest.mocked(navigate).mock.calls).toEqual([
    [expect.anything(), { id: 'lunch', isChat: true }],
  ])

  await rerender(draw('DELETE', true))
  expect(pressByWords('lunch 2')).toBe(false)
  await rerender(draw(undefined, false))
  expect(pressByWords('lunch 2')).toBe(false)
})
