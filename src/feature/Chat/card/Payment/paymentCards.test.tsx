import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { client } from '@/core/server/client'
import {
  setAccountProfiles,
  setGroupMembers,
  setSelectedAccountProfileId,
} from '@/core/store/slices/accountProfile'
import { CHAT_MODAL_STATUS, updateChatModalStatus } from '@/core/store/slices/chat'
import { notePayment } from '@/core/store/slices/outbox'
import { updateUserInfo } from '@/core/store/slices/user'
import { persistor, store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { AccountProfile, SharedMember } from '@/core/types/accountProfile'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import { toMillisecond, toOwnDate } from '@/core/utils/ownDate'
import { splitAnew } from '@/data/transaction/splitMembers'
import { pressByWords } from '@/feature/Chat/card/pressByWords'
import { SelectRecipientMemo } from '@/feature/Chat/card/SendMoney/SelectRecipientMemo'
import { SplitBillMemo } from '@/feature/Chat/card/SplitBill/SplitBillMemo'
import { cardThread as thread } from '@/test/cardThread'
import { chat } from '@/test/openChat'
import { Providers } from '@/test/Providers'
import { sampleMessage, sampleProfile } from '@/test/samples'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client')

const people = ['an', 'binh', 'chi'].map((userId) => ({ userId, userProfileName: userId }))

const YESTERDAY = Date.now() - 86_400_000

const payload: ChatPayloads['splitBill'] = {
  transactionParams: { amount: '100', description: 'Pizza', currency: 'USD', date: YESTERDAY },
  // The server does not keep who the user is.
  transactionMembers: splitAnew(people, 'an', 100).map(({ isYou: _, ...member }) => member),
}
const bill = (
  _id: string,
  isOldMessage = false,
  transactionMembers = payload.transactionMembers,
) => (
  <SplitBillMemo
    message={{
      ...sampleMessage(_id),
      type: 'SELECT_MEMBERS_SPLIT_BILL',
      payload: { ...payload, transactionMembers },
    }}
    thread={{ ...thread, isOldMessage }}
  />
)
const transfer = (_id: string, isOldMessage = false) => (
  <SelectRecipientMemo
    message={{ ...sampleMessage(_id), type: 'SELECT_RECIPIENT_SEND_MONEY', payload }}
    thread={{ ...thread, isOldMessage }}
  />
)

async function open(card: ReactElement, group: Partial<AccountProfile> = {}) {
  store.dispatch(setAccountProfiles([sampleProfile('trip', { profileType: 'GROUP', ...group })]))
  store.dispatch(setSelectedAccountProfileId('trip'))
  const { unmount } = await render(card, { wrapper: Providers })
  await screen.findByText('100$')
  return unmount
}

const press = (name: string) => act(() => fireEvent.press(screen.getByRole('button', { name })))
const showChat = (status: keyof typeof CHAT_MODAL_STATUS) =>
  act(async () => store.dispatch(updateChatModalStatus(CHAT_MODAL_STATUS[status])))
const choose = (name: string) => act(() => fireEvent.press(screen.getByRole('radio', { name })))

/** What the server was asked to record. */
const recorded = () =>
  jest
    .mocked(client.request)
    .mock.calls.map(([, variables]) => variables as { transaction?: object })
    .flatMap(({ transaction }) => transaction ?? [])

let now = 0

beforeEach(async () => {
  jest.clearAllMocks()
  await showChat('OPEN')
  // No press follows another one so soon that a button takes both for one.
  jest.spyOn(performance, 'now').mockImplementation(() => (now += 1000))
  jest.spyOn(console, 'log').mockReturnValue()
  TranslateService.apply('en')
  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
})

test('a bill is recorded once, however often and wherever it is pressed', async () => {
  const server = Promise.withResolvers<unknown>()
  jest.mocked(client.request).mockReturnValueOnce(server.promise)
  const leave = await open(bill('1'))
  // Whoever types what is on the button has pressed it.
  expect(await act(() => pressByWords('split expense'))).toBe(true)
  await press('Split expense')
  await leave()
  await open(bill('1'))
  screen.getByRole('checkbox', { name: 'an (you)' })
  await press('Split expense')
  await act(async () => server.resolve({ createTransaction: null }))
  await press('Split expense')
  expect(recorded()).toMatchObject([
    {
      type: 'GROUP_EXPENSE',
      amount: 100,
      currency: 'USD',
      date: toOwnDate(YESTERDAY, toMillisecond('1')),
      splitFor: [{}, {}, { amount: 33.34 }],
    },
  ])
})

test('a bill that got no answer can be tried again, and is not called cancelled', async () => {
  jest.mocked(client.request).mockRejectedValue(new Error('Offline'))
  await open(bill('2'))
  await press('Split expense')
  await waitFor(() => expect(thread.setTyping).toHaveBeenLastCalledWith(false))
  expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull()
  jest.mocked(client.request).mockResolvedValue({ createTransaction: null })
  const before = recorded().length
  await press('Split expense')
  expect(recorded()).toHaveLength(before + 1)
})

test('a divided bill is so again after a restart, and as another device has recorded it', async () => {
  await open(bill('8'))
  await act(() => fireEvent.press(screen.getByRole('checkbox', { name: 'binh' })))
  await persistor.flush()
  await chat.restart()
  await open(bill('8'))
  // Also once it is cancelled.
  await screen.rerender(bill('8', true))
  expect(screen.getAllByText('50 $')).toHaveLength(2)
  const elsewhere = people.map((member, index) => ({ ...member, amount: [10, 20, 70][index] }))
  await screen.rerender(bill('8', true, elsewhere))
  expect(screen.getByText('70 $')).toBeOnTheScreen()
})

test('who leaves the group while the card is open pays no part of the bill', async () => {
  jest.mocked(client.request).mockResolvedValue({ createTransaction: null })
  store.dispatch(setGroupMembers(people))
  await open(bill('9'))
  const [an, binh, chi] = people
  await act(() =>
    store.dispatch(setGroupMembers([an, binh, { ...chi, state: 'Leaved' }] as SharedMember[])),
  )
  expect(screen.queryByRole('checkbox', { name: 'chi' })).toBeNull()
  await press('Split expense')
  expect(recorded()).toMatchObject([{ splitFor: [{ amount: 50 }, { amount: 50 }] }])
  expect(screen.queryByRole('checkbox', { name: 'chi' })).toBeNull()
})

test('money goes to the chosen member, also while the list of the group is not there', async () => {
  store.dispatch(setGroupMembers([]))
  jest.mocked(client.request).mockResolvedValue({ createTransaction: null })
  await open(transfer('3'))
  await choose('binh')
  await choose('chi')
  await press('Select Recipient')
  expect(thread.onSend).toHaveBeenCalledWith('chi', { isUserProfileName: true })
  expect(recorded()).toMatchObject([{ type: 'SEND_MONEY', recipient: { memberId: 'chi' } }])
})

test('money that could not be sent gives the composer back, and can be sent later above its recipient', async () => {
  jest.mocked(client.request).mockRejectedValue(new Error('Refused'))
  const leave = await open(transfer('7'))
  await choose('binh')
  await press('Select Recipient')
  await screen.rerender(transfer('7', true))
  await waitFor(() => expect(thread.takeBack).toHaveBeenCalled())
  expect(store.getState().chat.isDisableChatInput).toBe(false)

  await leave()
  await open(transfer('7', true))
  jest.mocked(client.request).mockResolvedValue({ createTransaction: null })
  const before = recorded().length
  await press('Select Recipient')
  await press('Select Recipient')
  expect(recorded()).toHaveLength(before + 1)
})

test('money that was on its way when the app ended can be sent again from its card', async () => {
  jest.mocked(client.request).mockResolvedValue({ createTransaction: null })
  store.dispatch(notePayment({ _id: '8', transaction: { amount: 100 } }))
  await open(transfer('8', true))
  await choose('binh')
  await press('Select Recipient')
  expect(recorded()).toMatchObject([{ recipient: { memberId: 'binh' } }])
})

test('a question for the recipient waits in an opened chat, and gives the composer back when nobody answers', async () => {
  await open(transfer('4'))
  await showChat('CLOSE')
  expect(store.getState().chat.isDisableChatInput).toBe(false)
  await showChat('OPEN')
  jest.useFakeTimers()
  await choose('binh')
  expect(store.getState().chat.isDisableChatInput).toBe(true)
  await act(async () => jest.advanceTimersByTime(120_000))
  jest.useRealTimers()
  expect(store.getState().chat.isDisableChatInput).toBe(false)
  expect(thread.setMessages).toHaveBeenCalledTimes(1)
  expect(thread.onSend).not.toHaveBeenCalled()
})

test.each([
  ['shares no bill', bill('5'), 'Split expense'],
  ['sends no money', transfer('6'), 'Select Recipient'],
])('who has left the group is told so, and %s', async (_, card, button) => {
  await open(card, { isUserNotInProfile: true })
  if (button === 'Select Recipient') await choose('binh')
  await press(button)
  expect(thread.setMessages).toHaveBeenCalledWith([
    expect.objectContaining({ type: 'USER_PROFILE_DEACTIVATED' }),
  ])
  expect(recorded()).toEqual([])
})
