/*
 * Checks who can answer an invitation, until when, and how often the answer is sent. The server
 * client and the navigation are mocked, and the cards share one mocked thread whose calls show
 * which answer was passed on. Two cards with the same message id stand for the main chat and the
 * thread, which must lock and unlock together.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { client } from '@/core/server/client'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { cardThread as thread } from '@/test/cardThread'
import { flushCallbacks } from '@/test/flushCallbacks'
import { Providers } from '@/test/Providers'
import { createSampleMessage } from '@/test/samples'
import { AddAccountProfilePartnerMemo } from './AddAccountProfilePartnerMemo'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client')

const HOUR = 3_600_000

/**
 * By default the invitation is new, unanswered and addressed to the signed-in user, so each test
 * changes only what it is about.
 */
const createInvitation = (receiverEmail = 'an@example.vn', ageInHours = 0, disableAction = false) =>
  ({
    ...createSampleMessage('1'),
    type: 'ADD_ACCOUNT_PROFILE_PARTNER',
    createdAt: Date.now() - ageInHours * HOUR,
    originChatHistoryId: 'origin',
    threadSummary: 'Bình invites you.',
    payload: { profileId: 'trip', receiver: 'An', receiverEmail, disableAction },
  }) as const

// Clearing the mocks also resets the recorded calls of the shared thread. The card compares the
// invited address with the user's first email.
beforeEach(() => {
  jest.clearAllMocks()
  TranslateService.apply('en')
  store.dispatch(
    updateUserInfo({ _id: 'an', emails: [{ address: 'an@example.vn', verified: true }] }),
  )
})

/**
 * Gives one boolean per Accept button, true if it is enabled. An empty list means that no buttons
 * are shown.
 */
const getAcceptButtonStates = () =>
  screen
    .queryAllByRole('button', { name: 'Accept' })
    .map(({ props }) => !props.accessibilityState.disabled)

// Age counts in whole days and may be at most 5. After 143 hours it is still 5, so the buttons
// work; after 145 hours it is 6. The last case differs only in a capital letter, as addresses are
// compared exactly.
test.each([
  [
    'enables the buttons of an invitation on its last day',
    createInvitation('an@example.vn', 6 * 24 - 1),
    [true],
  ],
  [
    'disables the buttons of an expired invitation',
    createInvitation('an@example.vn', 6 * 24 + 1),
    [false],
  ],
  [
    'disables the buttons of an answered invitation',
    createInvitation('an@example.vn', 0, true),
    [false],
  ],
  ['shows no buttons if another user is invited', createInvitation('An@example.vn'), []],
])('%s', async (_, message, buttonStates) => {
  await render(<AddAccountProfilePartnerMemo message={message} thread={thread} />, {
    wrapper: Providers,
  })
  await screen.findByText(/Bình invites you/)
  expect(getAcceptButtonStates()).toEqual(buttonStates)
})

test('sends an answer once although there are two cards, and lets the user retry if it fails', async () => {
  // Keeps the log output of the expected failure out of the test results.
  jest.spyOn(console, 'log').mockReturnValue()
  jest.mocked(client.request).mockRejectedValue(new Error('Offline'))
  await render(
    <>
      <AddAccountProfilePartnerMemo message={createInvitation()} thread={thread} />
      <AddAccountProfilePartnerMemo message={createInvitation()} thread={thread} />
    </>,
    { wrapper: Providers },
  )
  await screen.findAllByText(/Bình invites you/)
  // From here the test controls the delay between the press and the request.
  jest.useFakeTimers()
  // The first press locks both cards, so the second one has no effect.
  for (const accept of screen.getAllByRole('button', { name: 'Accept' })) {
    await act(async () => fireEvent.press(accept))
  }
  expect(thread.goToThread.mock.calls).toEqual([['ACCEPT']])
  expect(getAcceptButtonStates()).toEqual([false, false])
  // The thread has already opened, but the delay of 1500 ms is not over.
  expect(client.request).not.toHaveBeenCalled()

  // The async variant also lets promises settle, so the request is made and rejected within this
  // step.
  await act(async () => jest.advanceTimersByTimeAsync(1500))
  jest.useRealTimers()
  expect(jest.mocked(client.request).mock.calls).toEqual([
    [
      expect.anything(),
      { accountProfileId: 'trip', originChatId: 'origin', isFromGlobalChat: true },
    ],
  ])
  // A failed mutation is no longer pending, which unlocks both cards.
  expect(getAcceptButtonStates()).toEqual([true, true])
})

test('shows an answer from the main chat in the thread without sending it again', async () => {
  // The copied thread keeps the same mock functions, so the checks below can read them from the
  // original.
  await render(
    <AddAccountProfilePartnerMemo
      message={createInvitation()}
      thread={{ ...thread, invitedType: 'DECLINE' }}
    />,
    { wrapper: Providers },
  )
  await screen.findByText(/Bình invites you/)
  // The answer is shown in a callback after interactions, not during the render.
  await flushCallbacks()
  expect(thread.goToThread.mock.calls).toEqual([['DECLINE']])
  expect(thread.clearOpeningAction).toHaveBeenCalledTimes(1)
  expect(client.request).not.toHaveBeenCalled()
})
