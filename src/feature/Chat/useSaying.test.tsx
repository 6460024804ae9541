/*
 * Checks when words that concern a card press its chip, wait, or go out as a message. The chat is
 * mocked, while the outbox is the real one in the store, so a test sets up sent and unsent
 * payments by dispatching to it. Threads are listed newest first, and a payment ahead of the first
 * answer has no card yet.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { findLeftBehind } from '@/chat/conversation/outbox'
import { TAVI_RO_BOT } from '@/core/constants/assistant'
import * as learnedWeights from '@/core/reading/learnedWeights'
import { awaitAnswer, leaveUnanswered } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { Providers } from '@/test/Providers'
import { sampleMessage } from '@/test/samples'
import { offerByWords } from './card/pressByWords'
import { useSaying } from './useSaying'

jest.mock('@/core/navigation/navigationRef')

const answer = (message: Partial<ChatMessage>) =>
  ({ ...sampleMessage('answer'), user: TAVI_RO_BOT, ...message }) as ChatMessage

const getMessageFromActions = jest.fn((text: string) => text)
/**
 * Returns the text as the ID of the held message, so takeBack and the outbox can be checked with
 * the same words.
 */
const hold = jest.fn((text: string) => text)
const takeBack = jest.fn()
const sendAgain = jest.fn()

const open = (messages: ChatMessage[]) =>
  renderHook(
    (thread: ChatMessage[]) =>
      useSaying(
        { messages: thread, isSeen: true, getMessageFromActions, sendAgain, hold, takeBack },
        true,
      ),
    { initialProps: messages, wrapper: Providers },
  )

// Clears the recorded calls but keeps the implementations, so hold still returns its text in the
// next test.
beforeEach(() => jest.clearAllMocks())

test('a correction is about what was said last, also before that has its card', async () => {
  const changes: string[] = []
  const offer = (name: string) =>
    offerByWords('messagesReply.notTypeIncome', () => changes.push(name))
  offer('lunch')
  // The newest payment, ebay, stands before the answer and is not in the outbox as unsent, so it
  // counts as awaited. The chip on offer belongs to lunch, and pressing it now would change the
  // wrong payment.
  const before = [sampleMessage('ebay 31k'), answer({}), sampleMessage('lunch 13k')]
  const { result, rerender } = await open(before)
  await waitFor(() => expect(result.current).toBeTruthy())
  await act(async () => result.current.say("that's an income"))
  expect(hold).toHaveBeenCalledWith("that's an income")
  expect(changes).toEqual([])

  offer('ebay')
  // With the card in front, no payment is left ahead of the first answer. The held correction is
  // then said again and presses the chip offered last, which is ebay's.
  await rerender([answer({ _id: 'card' }), sampleMessage("that's an income"), ...before])
  await waitFor(() => expect(changes).toEqual(['ebay']))
  expect(takeBack).toHaveBeenCalledWith("that's an income")
  expect(getMessageFromActions).not.toHaveBeenCalled()
})

test('a change that is asked for before the app can read waits for that, and then presses its chip', async () => {
  const fetching = Promise.withResolvers<void>()
  const hasWeights = jest.spyOn(learnedWeights, 'hasWeights').mockReturnValue(false)
  jest.spyOn(learnedWeights, 'fetchWeights').mockReturnValue(fetching.promise)
  const pressed = jest.fn()
  offerByWords('messagesReply.changeCategory', pressed)
  const { result } = await open([answer({}), sampleMessage('lunch 13k')])
  await waitFor(() => expect(result.current).toBeTruthy())
  await act(async () => result.current.say('Change the category to food'))
  // Waiting is limited to words that ask for a change: this payment goes out at once although the
  // weights are still missing.
  await act(async () => result.current.say('name tag 5k'))
  expect(hold.mock.calls).toEqual([['Change the category to food']])
  expect(getMessageFromActions.mock.calls).toEqual([['name tag 5k']])

  // Set before the fetch resolves, so that a check made on its completion finds the weights
  // present.
  hasWeights.mockReturnValue(true)
  await act(async () => fetching.resolve())
  await waitFor(() => expect(pressed).toHaveBeenCalledTimes(1))
  // The one call is still that of the payment: the held change pressed its chip instead of being
  // sent.
  expect(getMessageFromActions).toHaveBeenCalledTimes(1)
  jest.restoreAllMocks()
})

test('what waited for its card as the thread was left presses its chip when it is sent again', async () => {
  const pressed = jest.fn()
  offerByWords('messagesReply.changeCategory', pressed)
  const change = sampleMessage('Change the category to food')
  const payment = sampleMessage('lunch 13k')
  // Both messages are entered as awaiting an answer and then left, which is how findLeftBehind
  // comes to find them.
  for (const message of [change, payment]) {
    store.dispatch(awaitAnswer({ userId: 'an', message, accountProfileId: 'home' }))
    store.dispatch(leaveUnanswered(message._id))
  }
  const { result } = await open([answer({})])
  await waitFor(() => expect(result.current).toBeTruthy())
  // The payment is left behind too, but its text is not about a card, so it passes through to the
  // chat's own sendAgain.
  await act(async () => result.current.sendAgain(payment))
  expect(sendAgain).toHaveBeenCalledWith(payment)
  expect(pressed).not.toHaveBeenCalled()
  // This one is dropped from the outbox and said anew, which presses the chip. The count for
  // sendAgain therefore stays at 1.
  await act(async () => result.current.sendAgain(change))
  expect(pressed).toHaveBeenCalledTimes(1)
  expect(sendAgain).toHaveBeenCalledTimes(1)
})

test('a correction of what was not sent waits with it, and changes no other payment', async () => {
  const pressed = jest.fn()
  offerByWords('messagesReply.notTypeIncome', pressed)
  const messages = [sampleMessage('ebay 319k'), answer({}), sampleMessage('supper 134k')]
  const correction = sampleMessage("that's an income")
  // The mocked hold records nothing, so the correction is put in the outbox here. Without an
  // entry, there would be nothing to mark as left.
  for (const message of [sampleMessage('ebay 319k'), correction]) {
    store.dispatch(awaitAnswer({ userId: 'an', message, accountProfileId: 'home' }))
  }
  // Ebay is now unsent and is the one payment ahead of the answer, so the correction is left to be
  // sent again later. Supper, which has its answer, keeps its chip unpressed.
  store.dispatch(leaveUnanswered('ebay 319k'))
  const { result } = await open(messages)
  await waitFor(() => expect(result.current).toBeTruthy())
  await act(async () => result.current.say(correction.text))
  await waitFor(() => expect(findLeftBehind(correction._id)).toBeDefined())
  expect(pressed).not.toHaveBeenCalled()
  expect(getMessageFromActions).not.toHaveBeenCalled()
})
