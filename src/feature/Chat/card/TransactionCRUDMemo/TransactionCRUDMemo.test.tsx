/*
 * Tests the transaction card from the outside: it presses chips or runs typed text, then checks
 * what reaches the thread, the bottom sheet and the server client. The store is the real one and
 * is shared by the tests, so each test sets the profile it needs before it renders. The thread is
 * a set of mocks shared in the same way, and its calls are cleared before each test.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { BottomSheetProviderService } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { client } from '@/core/server/client'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { CHAT_MODAL_STATUS, updateChatModalStatus } from '@/core/store/slices/chat'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { AccountProfile } from '@/core/types/accountProfile'
import type { Transaction } from '@/core/types/transaction'
import type { CardThread } from '@/feature/Chat/card/CardProps'
import { runTextAction } from '@/feature/Chat/card/textActions'
import { cardThread as thread } from '@/test/cardThread'
import { Providers } from '@/test/Providers'
import { createSampleMessage, createSampleProfile, createSampleTransaction } from '@/test/samples'
import { TransactionCRUDMemo } from './TransactionCRUDMemo'

// Jest moves these calls above the imports, so the card already gets the mocked modules when it is
// loaded.
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client')
jest.mock('@/components/ToastMessage/showToast')

/**
 * Without a replacement, the spy records the calls and still runs the real `show`.
 */
const showSheet = jest.spyOn(BottomSheetProviderService, 'show')

/** Renders the card of an expense as the newest message in a thread. */
async function renderCard(
  profile: Partial<AccountProfile>,
  transaction: Partial<Transaction> = {},
  threadProps: Partial<CardThread> = {},
) {
  // The tests look up chips by their English labels, so the language is set before rendering.
  TranslateService.apply('en')
  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
  store.dispatch(setAccountProfiles([createSampleProfile('home', profile)]))
  store.dispatch(setSelectedAccountProfileId('home'))
  // Values in `transaction` override those of the sample, so a test names only what matters to it.
  const newValue = [createSampleTransaction('soup', transaction)]
  const message = {
    ...createSampleMessage('1'),
    type: 'ADD_EXPENSE',
    payload: { newValue },
  } as const
  await render(<TransactionCRUDMemo message={message} thread={{ ...thread, ...threadProps }} />, {
    wrapper: Providers,
  })
  // Waits until the transaction is visible, so that no test acts on an unfinished card.
  await screen.findByText('Phở')
}

/**
 * Finds a chip by its accessibility label. `act` lets the resulting state updates finish before
 * the test goes on.
 */
const press = (name: string) => act(() => fireEvent.press(screen.getByLabelText(name)))

// Clears the recorded calls but keeps the implementations, so the spy on `show` stays in place.
// Without this, the exact call counts below would include calls from earlier tests.
beforeEach(() => jest.clearAllMocks())

test('shows an error and keeps the card if a change fails', async () => {
  // Keeps the log of the expected failure out of the test output.
  jest.spyOn(console, 'log').mockReturnValue()
  await renderCard({ profileType: 'PERSONAL' })
  await press('No, this is an income')
  expect(thread.onSend).toHaveBeenCalledWith('No, this is an income', { isDoneByCard: true })
  // The typing indicator is switched off last, so this waits until the failed change is over.
  await waitFor(() => expect(thread.setTyping).toHaveBeenLastCalledWith(false))
  expect(jest.mocked(showToast)).toHaveBeenCalledTimes(1)
  // A disabled transaction would lose its chips, and the user could not try again.
  expect(thread.handleDisableTransaction).not.toHaveBeenCalled()
})

// An undefined title means that the text must not be taken as an action. "coffee 5; change
// category" holds more than the request, and "cottage" merely contains the letters "tag". "thêm
// thẻ" is Vietnamese for "add tags".
test.each([
  ['change the category to food', 'Edit Category'],
  ['coffee 5; change category', undefined],
  ['thêm thẻ', 'Edit Tags'],
  ['how is the cottage split', undefined],
])('typing "%s" opens the sheet: %s', async (typedText, title) => {
  await renderCard({ profileType: 'PERSONAL' }, { tags: [] })
  // `runTextAction` tells whether an action has taken the text.
  expect(await act(() => runTextAction(typedText))).toBe(title !== undefined)
  // Comparing the whole list of titles also proves that no second sheet was opened.
  expect(showSheet.mock.calls.map(([options]) => options?.labelHeader)).toEqual(
    title ? [title] : [],
  )
})

// Each row has the typed text, the changes to the sample transaction, and the messages expected in
// the thread. A question about income must not count as a correction, although it contains the
// word.
test.each<[string, Partial<Transaction>, string[]]>([
  ['what is my income?', {}, []],
  ['no, it is an income', {}, ['No, this is an income']],
  // The card has no chip for this any more, but the user can still type it.
  ['no, it is an expense', { type: 'INCOME', isChangedType: true }, ['No, this is an expense']],
])('typing "%s" below the card of %j sends: %j', async (typedText, transaction, sentTexts) => {
  jest.spyOn(console, 'log').mockReturnValue()
  await renderCard({ profileType: 'PERSONAL' }, transaction)
  expect(await act(() => runTextAction(typedText))).toBe(sentTexts.length > 0)
  // The full label of the action is sent, not the words that the user typed.
  expect(thread.onSend.mock.calls.map(([text]) => text)).toEqual(sentTexts)
})

test('changes nothing if the transaction already has the requested type', async () => {
  await renderCard({ profileType: 'PERSONAL' })
  // The Vietnamese text means "is not an income", which already holds for this expense. The result
  // is still true, because the action took the text and answered it.
  expect(await act(() => runTextAction('không phải là thu nhập'))).toBe(true)
  // The reply arrives asynchronously, so the test waits for it before it reads the calls.
  await waitFor(() => expect(thread.setMessages).toHaveBeenCalledTimes(1))
  expect(thread.setMessages.mock.calls).toMatchObject([
    [[{ text: 'messagesReply.nothingChanged' }]],
  ])
  expect(thread.handleDisableTransaction).not.toHaveBeenCalled()
})

test('corrects the latest payment by text after other messages have followed', async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  await renderCard({ profileType: 'PERSONAL' }, {}, { isOldMessage: true })
  // The chip is gone below an old message, so the next line can only succeed through the typed
  // label.
  expect(screen.queryByText('No, this is an income')).toBeNull()
  expect(await act(() => runTextAction("no, it's an income"))).toBe(true)
  expect(thread.onSend).toHaveBeenCalledWith('No, this is an income', { isDoneByCard: true })
})

// Covers both kinds of action: one that changes the type directly and one that opens a sheet. Each
// must be answered with the notice alone.
test('does not let a former member change a transaction', async () => {
  await renderCard({ profileType: 'FAMILY', isUserNotInProfile: true })
  await press('No, this is an income')
  await press('Change category')
  expect(thread.setMessages.mock.calls).toMatchObject([
    [[{ type: 'USER_PROFILE_DEACTIVATED' }]],
    [[{ type: 'USER_PROFILE_DEACTIVATED' }]],
  ])
  expect(thread.onSend).not.toHaveBeenCalled()
  expect(showSheet).not.toHaveBeenCalled()
  // The refusal must come before the request, not after an answer from the server.
  expect(client.request).not.toHaveBeenCalled()
})

// The number is how many times a sheet is expected to open. The opening action is cleared in both
// cases.
test.each<[string, Partial<Transaction>, number]>([
  ['runs the action of the quick reply that opened the thread', {}, 1],
  ['ignores the quick reply if the transaction has a newer card', { disableAction: true }, 0],
])('%s', async (_, transaction, times) => {
  await renderCard({ profileType: 'FAMILY' }, transaction, { quickActionType: 'ADD_TAGS' })
  // Clearing is the last step of the quick action, so once it has happened, a count of 0 below
  // means that the sheet was skipped and not merely late.
  await waitFor(() => expect(thread.clearOpeningAction).toHaveBeenCalledTimes(1))
  expect(showSheet).toHaveBeenCalledTimes(times)
})

test('locks the composer until the user cancels a payment that was not recorded', async () => {
  // Reads the store anew on each call, because a saved state would not show later updates.
  const isLocked = () => store.getState().chat.isDisableChatInput
  TranslateService.apply('en')
  store.dispatch(updateChatModalStatus(CHAT_MODAL_STATUS.OPEN))
  store.dispatch(setAccountProfiles([createSampleProfile('home', { profileType: 'GROUP' })]))
  store.dispatch(setSelectedAccountProfileId('home'))
  // The empty payload contains no transaction, which makes the card offer "Cancel" instead of
  // changes.
  const message = { ...createSampleMessage('1'), type: 'SEND_MONEY_SUCCESS', payload: {} } as const
  // Builds the same card with either value of `isOldMessage`, so that the rerender below updates
  // the mounted card.
  const createCard = (isOldMessage: boolean) => (
    <TransactionCRUDMemo message={message} thread={{ ...thread, isOldMessage }} />
  )
  const { rerender } = await render(createCard(false), { wrapper: Providers })
  await screen.findByText('Cancel')
  expect(isLocked()).toBe(true)
  await press('Cancel')
  expect(thread.setMessages).toHaveBeenCalledWith([
    expect.objectContaining({ text: 'messagesReply.cancelAddExpense' }),
  ])
  // The mocked thread adds no message, so the test itself marks the card as old, as a following
  // message would. The lock must then be released.
  await rerender(createCard(true))
  expect(isLocked()).toBe(false)
})
