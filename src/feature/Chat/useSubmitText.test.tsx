/*
 * Drives the hook with hand-written threads and mocked chat functions, and checks which of three
 * ways a text takes: it runs a card's action, waits, or goes out as an ordinary message. Threads
 * are listed newest first, so a payment before the first reply has no card yet. A callback
 * registered with `registerTextAction` plays the part of a card. Two tests also fill the outbox in
 * the store, because resending and failing look messages up there by id.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { findFailedMessage } from '@/chat/conversation/outbox'
import * as modelLoader from '@/core/analysis/loadModel'
import { TAVI_RO_BOT } from '@/core/constants/assistant'
import { addUnprocessedMessage, markProcessingFailed } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { registerTextAction } from '@/feature/Chat/card/textActions'
import { Providers } from '@/test/Providers'
import { createSampleMessage } from '@/test/samples'
import { useSubmitText } from './useSubmitText'

jest.mock('@/core/navigation/navigationRef')

const createReply = (message: Partial<ChatMessage>) =>
  ({ ...createSampleMessage('answer'), user: TAVI_RO_BOT, ...message }) as ChatMessage

/**
 * `clearAllMocks` forgets the calls before each test but keeps these implementations.
 */
const getMessageFromActions = jest.fn((text: string) => text)
/**
 * The hook uses the return value as the id of the waiting message. Here the id equals the text,
 * which is also how the sample messages are identified.
 */
const showWithoutSending = jest.fn((text: string) => text)
const retractMessage = jest.fn()
const sendAgain = jest.fn()

/**
 * `rerender` takes a new message list, which is how a test lets a card arrive. The final `true`
 * marks the chat as a thread. With false, the hook would ignore the messages.
 */
const renderThread = (messages: ChatMessage[]) =>
  renderHook(
    (thread: ChatMessage[]) =>
      useSubmitText(
        {
          messages: thread,
          isVisible: true,
          getMessageFromActions,
          sendAgain,
          showWithoutSending,
          retractMessage,
        },
        true,
      ),
    { initialProps: messages, wrapper: Providers },
  )

beforeEach(() => jest.clearAllMocks())

test('applies a correction to the latest payment, even if its card has not arrived yet', async () => {
  const changedPayments: string[] = []
  // Each call registers under the same key, so the name that is recorded tells which payment's
  // card was used.
  const offerAction = (name: string) =>
    registerTextAction('messagesReply.notTypeIncome', () => changedPayments.push(name))
  offerAction('lunch')
  // The reply at index 1 belongs to "lunch 13k" below it. "ebay 31k" at index 0 is newer than that
  // reply, so its card is still awaited.
  const previousMessages = [
    createSampleMessage('ebay 31k'),
    createReply({}),
    createSampleMessage('lunch 13k'),
  ]
  const { result, rerender } = await renderThread(previousMessages)
  await waitFor(() => expect(result.current).toBeTruthy())
  await act(async () => result.current.submit("that's an income"))
  expect(showWithoutSending).toHaveBeenCalledWith("that's an income")
  // Lunch's action was available, but running it would have changed the wrong payment.
  expect(changedPayments).toEqual([])

  offerAction('ebay')
  // The new reply is at index 0, so no payment is newer than the latest reply and the waiting text
  // is released.
  await rerender([
    createReply({ _id: 'card' }),
    createSampleMessage("that's an income"),
    ...previousMessages,
  ])
  await waitFor(() => expect(changedPayments).toEqual(['ebay']))
  expect(retractMessage).toHaveBeenCalledWith("that's an income")
  expect(getMessageFromActions).not.toHaveBeenCalled()
})

test("runs a requested change after the model's weights have loaded", async () => {
  // The test settles this promise itself, so the weights count as loading until it does.
  const fetching = Promise.withResolvers<void>()
  const isModelLoaded = jest.spyOn(modelLoader, 'isModelLoaded').mockReturnValue(false)
  jest.spyOn(modelLoader, 'loadModel').mockReturnValue(fetching.promise)
  const changeCategory = jest.fn()
  registerTextAction('messagesReply.changeCategory', changeCategory)
  const { result } = await renderThread([createReply({}), createSampleMessage('lunch 13k')])
  await waitFor(() => expect(result.current).toBeTruthy())
  await act(async () => result.current.submit('Change the category to food'))
  // This text requests no change, so it is sent at once, even while the earlier text waits.
  await act(async () => result.current.submit('name tag 5k'))
  expect(showWithoutSending.mock.calls).toEqual([['Change the category to food']])
  expect(getMessageFromActions.mock.calls).toEqual([['name tag 5k']])

  isModelLoaded.mockReturnValue(true)
  await act(async () => fetching.resolve())
  await waitFor(() => expect(changeCategory).toHaveBeenCalledTimes(1))
  // The count is still one, from "name tag 5k". The waiting request ran its action and was not
  // sent as a message too.
  expect(getMessageFromActions).toHaveBeenCalledTimes(1)
  jest.restoreAllMocks()
})

test('runs the action of a waiting message when the user sends it again', async () => {
  const changeCategory = jest.fn()
  registerTextAction('messagesReply.changeCategory', changeCategory)
  const change = createSampleMessage('Change the category to food')
  const payment = createSampleMessage('lunch 13k')
  // Resending looks only at failed messages, so each one is first added and then marked as failed.
  for (const message of [change, payment]) {
    store.dispatch(addUnprocessedMessage({ userId: 'an', message, accountProfileId: 'home' }))
    store.dispatch(markProcessingFailed(message._id))
  }
  const { result } = await renderThread([createReply({})])
  await waitFor(() => expect(result.current).toBeTruthy())
  await act(async () => result.current.sendAgain(payment))
  expect(sendAgain).toHaveBeenCalledWith(payment)
  expect(changeCategory).not.toHaveBeenCalled()
  await act(async () => result.current.sendAgain(change))
  expect(changeCategory).toHaveBeenCalledTimes(1)
  // Still the one call for the payment: the change request did not go through the chat's own
  // resending.
  expect(sendAgain).toHaveBeenCalledTimes(1)
})

test('keeps a correction waiting if its payment was not sent, and changes no other payment', async () => {
  const changeType = jest.fn()
  registerTextAction('messagesReply.notTypeIncome', changeType)
  const messages = [
    createSampleMessage('ebay 319k'),
    createReply({}),
    createSampleMessage('supper 134k'),
  ]
  const correction = createSampleMessage("that's an income")
  // The mocked `showWithoutSending` adds nothing to the outbox, so the correction is put there
  // beforehand. Otherwise there would be no entry to mark as failed.
  for (const message of [createSampleMessage('ebay 319k'), correction]) {
    store.dispatch(addUnprocessedMessage({ userId: 'an', message, accountProfileId: 'home' }))
  }
  // All payments newer than the reply have now failed, so the state is "unsent" and the correction
  // fails with them instead of waiting for a card.
  store.dispatch(markProcessingFailed('ebay 319k'))
  const { result } = await renderThread(messages)
  await waitFor(() => expect(result.current).toBeTruthy())
  await act(async () => result.current.submit(correction.text))
  await waitFor(() => expect(findFailedMessage(correction._id)).toBeDefined())
  // The registered action stands for the card of "supper 134k", the older payment.
  expect(changeType).not.toHaveBeenCalled()
  expect(getMessageFromActions).not.toHaveBeenCalled()
})
