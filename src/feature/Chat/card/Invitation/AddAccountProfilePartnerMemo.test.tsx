import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { client } from '@/core/server/client'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { cardThread as thread } from '@/test/cardThread'
import { Providers } from '@/test/Providers'
import { sampleMessage } from '@/test/samples'
import { settle } from '@/test/settle'
import { AddAccountProfilePartnerMemo } from './AddAccountProfilePartnerMemo'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client')

const HOUR = 3_600_000

const invitation = (receiverEmail = 'an@example.vn', age = 0, disableAction = false) =>
  ({
    ...sampleMessage('1'),
    type: 'ADD_ACCOUNT_PROFILE_PARTNER',
    createdAt: Date.now() - age * HOUR,
    originChatHistoryId: 'origin',
    threadSummary: 'Bình invites you.',
    payload: { profileId: 'trip', receiver: 'An', receiverEmail, disableAction },
  }) as const

beforeEach(() => {
  jest.clearAllMocks()
  TranslateService.apply('en')
  store.dispatch(
    updateUserInfo({ _id: 'an', emails: [{ address: 'an@example.vn', verified: true }] }),
  )
})

const canAccept = () =>
  screen
    .queryAllByRole('button', { name: 'Accept' })
    .map(({ props }) => !props.accessibilityState.disabled)

test.each([
  ['on its last day', invitation('an@example.vn', 6 * 24 - 1), [true]],
  ['that is too old', invitation('an@example.vn', 6 * 24 + 1), [false]],
  ['that has been answered', invitation('an@example.vn', 0, true), [false]],
  ['for somebody else', invitation('An@example.vn'), []],
])('an invitation %s', async (_, message, answers) => {
  await render(<AddAccountProfilePartnerMemo message={message} thread={thread} />, {
    wrapper: Providers,
  })
  await screen.findByText(/Bình invites you/)
  expect(canAccept()).toEqual(answers)
})

test('an answer goes out once, also when its thread has another card, and can be repeated when it failed', async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  jest.mocked(client.request).mockRejectedValue(new Error('Offline'))
  await render(
    <>
      <AddAccountProfilePartnerMemo message={invitation()} thread={thread} />
      <AddAccountProfilePartnerMemo message={invitation()} thread={thread} />
    </>,
    { wrapper: Providers },
  )
  await screen.findAllByText(/Bình invites you/)
  jest.useFakeTimers()
  for (const accept of screen.getAllByRole('button', { name: 'Accept' })) {
    await act(async () => fireEvent.press(accept))
  }
  expect(thread.goToThread.mock.calls).toEqual([['ACCEPT']])
  expect(canAccept()).toEqual([false, false])
  expect(client.request).not.toHaveBeenCalled()

  await act(async () => jest.advanceTimersByTimeAsync(1500))
  jest.useRealTimers()
  expect(jest.mocked(client.request).mock.calls).toEqual([
    [
      expect.anything(),
      { accountProfileId: 'trip', originChatId: 'origin', isFromGlobalChat: true },
    ],
  ])
  expect(canAccept()).toEqual([true, true])
})

test('an answer from the list is seen in the thread, which sends nothing', async () => {
  await render(
    <AddAccountProfilePartnerMemo
      message={invitation()}
      thread={{ ...thread, invitedType: 'DECLINE' }}
    />,
    { wrapper: Providers },
  )
  await screen.findByText(/Bình invites you/)
  await settle()
  expect(thread.goToThread.mock.calls).toEqual([['DECLINE']])
  expect(thread.endOpeningAction).toHaveBeenCalledTimes(1)
  expect(client.request).not.toHaveBeenCalled()
})
