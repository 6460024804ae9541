/*
 * Tests the cards for splitting a bill and for sending money, using the app's store and a mocked
 * server client. A test renders a card through renderCard, presses controls by their accessible
 * names, and then checks the recorded requests, the thread's mocks or the composer's lock in the
 * store. The store is shared by the tests, and beforeEach sets just a part of it again, so the
 * message id given to a card matters: state saved under an id can still be there when a card with
 * that id is rendered later.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { client } from '@/core/server/client'
import {
  setAccountProfiles,
  setGroupMembers,
  setSelectedAccountProfileId,
} from '@/core/store/slices/accountProfile'
import { CHAT_MODAL_STATUS, updateChatModalStatus } from '@/core/store/slices/chat'
import { saveSentPayment } from '@/core/store/slices/outbox'
import { updateUserInfo } from '@/core/store/slices/user'
import { persistor, store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { AccountProfile, SharedMember } from '@/core/types/accountProfile'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import { getPaymentMillisecond, setMillisecond } from '@/core/utils/dateMilliseconds'
import { createEvenSplit } from '@/data/transaction/splitMembers'
import { SelectRecipientMemo } from '@/feature/Chat/card/SendMoney/SelectRecipientMemo'
import { SplitBillMemo } from '@/feature/Chat/card/SplitBill/SplitBillMemo'
import { runTextAction } from '@/feature/Chat/card/textActions'
import { cardThread as thread } from '@/test/cardThread'
import { chatDriver } from '@/test/chatDriver'
import { Providers } from '@/test/Providers'
import { createSampleMessage, createSampleProfile } from '@/test/samples'

jest.mock('@/core/navigation/navigationRef')
// Keeps requests off the network and lets a test choose the reply. getSentTransactions reads the
// calls recorded here.
jest.mock('@/core/server/client')

/**
 * The id doubles as the name, so a test can find a member's control by the id.
 */
const members = ['an', 'binh', 'chi'].map((userId) => ({ userId, userProfileName: userId }))

/**
 * Computed once, so the payload and the date expected in the first test agree.
 */
const YESTERDAY = Date.now() - 86_400_000

const payload: ChatPayloads['splitBill'] = {
  transactionParams: { amount: '100', description: 'Pizza', currency: 'USD', date: YESTERDAY },
  // The server does not store which member is the user.
  transactionMembers: createEvenSplit(members, 'an', 100).map(({ isYou: _, ...member }) => member),
}
/**
 * The defaults describe a current message with an even split. Rendering the same id with other
 * arguments imitates the message growing old or its members being updated.
 */
const createBillCard = (
  _id: string,
  isOldMessage = false,
  transactionMembers = payload.transactionMembers,
) => (
  <SplitBillMemo
    message={{
      ...createSampleMessage(_id),
      type: 'SELECT_MEMBERS_SPLIT_BILL',
      payload: { ...payload, transactionMembers },
    }}
    thread={{ ...thread, isOldMessage }}
  />
)
/**
 * The members come with the message's payload here too, so this card can list recipients without
 * the group's members in the store.
 */
const createTransferCard = (_id: string, isOldMessage = false) => (
  <SelectRecipientMemo
    message={{ ...createSampleMessage(_id), type: 'SELECT_RECIPIENT_SEND_MONEY', payload }}
    thread={{ ...thread, isOldMessage }}
  />
)

/**
 * Selects a group profile before rendering, and returns unmount so that a test can leave the card
 * and open it again.
 */
async function renderCard(card: ReactElement, profile: Partial<AccountProfile> = {}) {
  store.dispatch(
    setAccountProfiles([createSampleProfile('trip', { profileType: 'GROUP', ...profile })]),
  )
  store.dispatch(setSelectedAccountProfileId('trip'))
  const { unmount } = await render(card, { wrapper: Providers })
  // Waits for the amount, because the getBy queries that follow do not wait.
  await screen.findByText('100$')
  return unmount
}

const press = (name: string) => act(() => fireEvent.press(screen.getByRole('button', { name })))
const setChatStatus = (status: keyof typeof CHAT_MODAL_STATUS) =>
  act(async () => store.dispatch(updateChatModalStatus(CHAT_MODAL_STATUS[status])))
const selectMember = (name: string) =>
  act(() => fireEvent.press(screen.getByRole('radio', { name })))

/** Returns the transactions that were sent to the server. */
const getSentTransactions = () =>
  jest
    .mocked(client.request)
    .mock.calls.map(([, variables]) => variables as { transaction?: object })
    .flatMap(({ transaction }) => transaction ?? [])

/**
 * Never reset, so the mocked clock keeps moving forward from one test to the next.
 */
let now = 0

beforeEach(async () => {
  // Clears the recorded calls but not the implementations, so a reply set with mockResolvedValue
  // or mockRejectedValue stays until it is replaced.
  jest.clearAllMocks()
  await setChatStatus('OPEN')
  // Let a second pass between presses. Buttons ignore a press that follows the previous one too quickly.
  jest.spyOn(performance, 'now').mockImplementation(() => (now += 1000))
  jest.spyOn(console, 'log').mockReturnValue()
  TranslateService.apply('en')
  // Makes the user the member "an", whose row then reads "an (you)".
  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
})

test('records a bill once, even if the user reopens the card and presses the button again', async () => {
  // Left pending so that presses can arrive before the answer. The typed label starts the payment,
  // and the three presses below come during the request, after reopening the card, and after the
  // answer.
  const response = Promise.withResolvers<unknown>()
  jest.mocked(client.request).mockReturnValueOnce(response.promise)
  const unmount = await renderCard(createBillCard('1'))
  // Typing the label of the button has the same effect as pressing it.
  expect(await act(() => runTextAction('split expense'))).toBe(true)
  await press('Split expense')
  await unmount()
  await renderCard(createBillCard('1'))
  // Serves as a check without expect, since getByRole throws if the row is missing.
  screen.getByRole('checkbox', { name: 'an (you)' })
  await press('Split expense')
  await act(async () => response.resolve({ createTransaction: null }))
  await press('Split expense')
  // toMatchObject also compares the length of arrays, so this proves that there was a single
  // transaction. Its date takes the milliseconds derived from the message id.
  expect(getSentTransactions()).toMatchObject([
    {
      type: 'GROUP_EXPENSE',
      amount: 100,
      currency: 'USD',
      date: setMillisecond(YESTERDAY, getPaymentMillisecond('1')),
      splitFor: [{}, {}, { amount: 33.34 }],
    },
  ])
})

test('offers a retry but no cancellation if the server did not answer', async () => {
  jest.mocked(client.request).mockRejectedValue(new Error('Offline'))
  await renderCard(createBillCard('2'))
  await press('Split expense')
  // The end of typing shows that the failure was handled. Without this wait, the next query could
  // run too early.
  await waitFor(() => expect(thread.setTyping).toHaveBeenLastCalledWith(false))
  expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull()
  jest.mocked(client.request).mockResolvedValue({ createTransaction: null })
  // The failed request is in the list as well, so count from here.
  const before = getSentTransactions().length
  await press('Split expense')
  expect(getSentTransactions()).toHaveLength(before + 1)
})

test('restores the shares of a bill after a restart, and shows shares that another device has recorded', async () => {
  await renderCard(createBillCard('8'))
  // Without binh, two members share 100, which gives the two shares of 50 expected below.
  await act(() => fireEvent.press(screen.getByRole('checkbox', { name: 'binh' })))
  // Writes pending state to storage first, or the restart could lose the new shares.
  await persistor.flush()
  await chatDriver.restart()
  await renderCard(createBillCard('8'))
  // The shares also stay when the card is no longer the newest message.
  await screen.rerender(createBillCard('8', true))
  expect(screen.getAllByText('50 $')).toHaveLength(2)
  const recordedMembers = members.map((member, index) => ({
    ...member,
    amount: [10, 20, 70][index],
  }))
  // These amounts differ from the 50 and 50 on the device, so seeing 70 proves that the recorded
  // shares win.
  await screen.rerender(createBillCard('8', true, recordedMembers))
  expect(screen.getByText('70 $')).toBeOnTheScreen()
})

test('excludes a member who leaves the group while the card is open', async () => {
  jest.mocked(client.request).mockResolvedValue({ createTransaction: null })
  store.dispatch(setGroupMembers(members))
  await renderCard(createBillCard('9'))
  const [an, binh, chi] = members
  // A pattern is needed because the button's name continues after "chi".
  await act(() => fireEvent.press(screen.getByRole('button', { name: /^chi/ })))
  // Changes chi's share so that the shares no longer add up to 100.
  for (const key of ['Backspace', 'Backspace', 'Backspace', '9', 'Done']) await press(key)
  expect(screen.getByText('Incorrect amount')).toBeOnTheScreen()
  // chi stays in the list with another state, so the card has to look at the state and not just at
  // who is listed.
  await act(() =>
    store.dispatch(setGroupMembers([an, binh, { ...chi, state: 'Leaved' }] as SharedMember[])),
  )
  expect(screen.queryByRole('checkbox', { name: 'chi' })).toBeNull()
  expect(screen.queryByText('Incorrect amount')).toBeNull()
  await press('Split expense')
  // The 100 is split again between the two who remain, and chi's edited share is dropped.
  expect(getSentTransactions()).toMatchObject([{ splitFor: [{ amount: 50 }, { amount: 50 }] }])
  expect(screen.queryByRole('checkbox', { name: 'chi' })).toBeNull()
})

test("sends money to the selected member, even if the group's members have not loaded", async () => {
  store.dispatch(setGroupMembers([]))
  jest.mocked(client.request).mockResolvedValue({ createTransaction: null })
  await renderCard(createTransferCard('3'))
  await selectMember('binh')
  // The second selection replaces the first, so chi is the recipient.
  await selectMember('chi')
  await press('Select Recipient')
  expect(thread.onSend).toHaveBeenCalledWith('chi', { isUserProfileName: true })
  expect(getSentTransactions()).toMatchObject([
    { type: 'SEND_MONEY', recipient: { memberId: 'chi' } },
  ])
})

test('unlocks the composer when sending money fails, and lets the user retry later', async () => {
  jest.mocked(client.request).mockRejectedValue(new Error('Refused'))
  const unmount = await renderCard(createTransferCard('7'))
  await selectMember('binh')
  await press('Select Recipient')
  // The card becomes an old message while the failure is being handled, and the composer must
  // still be unlocked.
  await screen.rerender(createTransferCard('7', true))
  await waitFor(() => expect(thread.retractMessage).toHaveBeenCalled())
  expect(store.getState().chat.isDisableChatInput).toBe(false)

  await unmount()
  await renderCard(createTransferCard('7', true))
  jest.mocked(client.request).mockResolvedValue({ createTransaction: null })
  const before = getSentTransactions().length
  // No recipient is selected again after reopening, so the earlier choice of binh has to survive.
  // The second press must not send another payment.
  await press('Select Recipient')
  await press('Select Recipient')
  expect(getSentTransactions()).toHaveLength(before + 1)
})

test('lets the user send money again if the app was closed during the request', async () => {
  jest.mocked(client.request).mockResolvedValue({ createTransaction: null })
  // Leaves a sent payment without an answer in the store, as if the app had closed during the
  // request.
  store.dispatch(saveSentPayment({ _id: '8', transaction: { amount: 100 } }))
  await renderCard(createTransferCard('8', true))
  await selectMember('binh')
  await press('Select Recipient')
  expect(getSentTransactions()).toMatchObject([{ recipient: { memberId: 'binh' } }])
})

test('unlocks the composer when the chat closes, and when the user does not select a recipient', async () => {
  await renderCard(createTransferCard('4'))
  await setChatStatus('CLOSE')
  expect(store.getState().chat.isDisableChatInput).toBe(false)
  await setChatStatus('OPEN')
  // Switched on before the selection, so that a timer started by it runs on the fake clock.
  jest.useFakeTimers()
  await selectMember('binh')
  expect(store.getState().chat.isDisableChatInput).toBe(true)
  // Two minutes pass with a recipient selected but not confirmed. That must release the lock and
  // set messages once, without sending anything.
  await act(async () => jest.advanceTimersByTime(120_000))
  jest.useRealTimers()
  expect(store.getState().chat.isDisableChatInput).toBe(false)
  expect(thread.setMessages).toHaveBeenCalledTimes(1)
  expect(thread.onSend).not.toHaveBeenCalled()
})

test.each([
  ['split a bill', createBillCard('5'), 'Split expense'],
  ['send money', createTransferCard('6'), 'Select Recipient'],
])('does not let a former member %s', async (_, card, button) => {
  await renderCard(card, { isUserNotInProfile: true })
  // Selects a recipient first, so that a missing selection cannot be what stops the payment.
  if (button === 'Select Recipient') await selectMember('binh')
  await press(button)
  expect(thread.setMessages).toHaveBeenCalledWith([
    expect.objectContaining({ type: 'USER_PROFILE_DEACTIVATED' }),
  ])
  expect(getSentTransactions()).toEqual([])
})
