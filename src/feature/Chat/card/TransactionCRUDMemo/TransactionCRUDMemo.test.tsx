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
import { pressByWords } from '@/feature/Chat/card/pressByWords'
import { cardThread as thread } from '@/test/cardThread'
import { Providers } from '@/test/Providers'
import { sampleMessage, sampleProfile, sampleTransaction } from '@/test/samples'
import { TransactionCRUDMemo } from './TransactionCRUDMemo'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client')
jest.mock('@/components/ToastMessage/showToast')

const sheet = jest.spyOn(BottomSheetProviderService, 'show')

/** The newest card of a thread, which tells of an expense. */
async function open(
  profile: Partial<AccountProfile>,
  transaction: Partial<Transaction> = {},
  place: Partial<CardThread> = {},
) {
  TranslateService.apply('en')
  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
  store.dispatch(setAccountProfiles([sampleProfile('home', profile)]))
  store.dispatch(setSelectedAccountProfileId('home'))
  const newValue = [sampleTransaction('soup', transaction)]
  const message = { ...sampleMessage('1'), type: 'ADD_EXPENSE', payload: { newValue } } as const
  await render(<TransactionCRUDMemo message={message} thread={{ ...thread, ...place }} />, {
    wrapper: Providers,
  })
  await screen.findByText('Phở')
}

const press = (name: string) => act(() => fireEvent.press(screen.getByLabelText(name)))

beforeEach(() => jest.clearAllMocks())

test('a change that failed is said, and leaves the card as it was', async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  await open({ profileType: 'PERSONAL' })
  await press('No, this is an income')
  expect(thread.onSend).toHaveBeenCalledWith('No, this is an income', { isDoneByCard: true })
  await waitFor(() => expect(thread.setTyping).toHaveBeenLastCalledWith(false))
  expect(jest.mocked(showToast)).toHaveBeenCalledTimes(1)
  expect(thread.handleDisableTransaction).not.toHaveBeenCalled()
})

test.each([
  ['change the category to food', 'Edit Category'],
  ['coffee 5; change category', undefined],
  ['thêm thẻ', 'Edit Tags'],
  ['how is the cottage split', undefined],
])('"%s" below the card opens: %s', async (said, title) => {
  await open({ profileType: 'PERSONAL' }, { tags: [] })
  expect(await act(() => pressByWords(said))).toBe(title !== undefined)
  expect(sheet.mock.calls.map(([options]) => options?.labelHeader)).toEqual(title ? [title] : [])
})

test.each<[string, Partial<Transaction>, string[]]>([
  ['what is my income?', {}, []],
  ['no, it is an income', {}, ['No, this is an income']],
  // Its chip is gone, but what was changed by words is changed back by them.
  ['no, it is an expense', { type: 'INCOME', isChangedType: true }, ['No, this is an expense']],
])('"%s" below the card of %j changes the type with %j', async (said, transaction, announced) => {
  jest.spyOn(console, 'log').mockReturnValue()
  await open({ profileType: 'PERSONAL' }, transaction)
  expect(await act(() => pressByWords(said))).toBe(announced.length > 0)
  expect(thread.onSend.mock.calls.map(([text]) => text)).toEqual(announced)
})

test('what it is already stays so', async () => {
  await open({ profileType: 'PERSONAL' })
  expect(await act(() => pressByWords('không phải là thu nhập'))).toBe(true)
  await waitFor(() => expect(thread.setMessages).toHaveBeenCalledTimes(1))
  expect(thread.setMessages.mock.calls).toMatchObject([
    [[{ text: 'messagesReply.nothingChanged' }]],
  ])
  expect(thread.handleDisableTransaction).not.toHaveBeenCalled()
})

test('the latest payment is corrected by words, whatever else has been said since', async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  await open({ profileType: 'PERSONAL' }, {}, { isOldMessage: true })
  expect(screen.queryByText('No, this is an income')).toBeNull()
  expect(await act(() => pressByWords("no, it's an income"))).toBe(true)
  expect(thread.onSend).toHaveBeenCalledWith('No, this is an income', { isDoneByCard: true })
})

test('who is no longer in the profile is told so, and changes nothing', async () => {
  await open({ profileType: 'FAMILY', isUserNotInProfile: true })
  await press('No, this is an income')
  await press('Change category')
  expect(thread.setMessages.mock.calls).toMatchObject([
    [[{ type: 'USER_PROFILE_DEACTIVATED' }]],
    [[{ type: 'USER_PROFILE_DEACTIVATED' }]],
  ])
  expect(thread.onSend).not.toHaveBeenCalled()
  expect(sheet).not.toHaveBeenCalled()
  expect(client.request).not.toHaveBeenCalled()
})

test.each<[string, Partial<Transaction>, number]>([
  ['begins it', {}, 1],
  ['begins nothing for what has changed since', { disableAction: true }, 0],
])('a thread that was opened for a change %s', async (_, transaction, times) => {
  await open({ profileType: 'FAMILY' }, transaction, { quickActionType: 'ADD_TAGS' })
  await waitFor(() => expect(thread.endOpeningAction).toHaveBeenCalledTimes(1))
  expect(sheet).toHaveBeenCalledTimes(times)
})

test('a payment that has come to no transaction holds the composer until it is cancelled', async () => {
  const isLocked = () => store.getState().chat.isDisableChatInput
  TranslateService.apply('en')
  store.dispatch(updateChatModalStatus(CHAT_MODAL_STATUS.OPEN))
  store.dispatch(setAccountProfiles([sampleProfile('home', { profileType: 'GROUP' })]))
  store.dispatch(setSelectedAccountProfileId('home'))
  const message = { ...sampleMessage('1'), type: 'SEND_MONEY_SUCCESS', payload: {} } as const
  const card = (isOldMessage: boolean) => (
    <TransactionCRUDMemo message={message} thread={{ ...thread, isOldMessage }} />
  )
  const { rerender } = await render(card(false), { wrapper: Providers })
  await screen.findByText('Cancel')
  expect(isLocked()).toBe(true)
  await press('Cancel')
  expect(thread.setMessages).toHaveBeenCalledWith([
    expect.objectContaining({ text: 'messagesReply.cancelAddExpense' }),
  ])
  await rerender(card(true))
  expect(isLocked()).toBe(false)
})
