/*
 * Tests the chat against a local test server, which is reached over a live connection and through
 * the request client. One account signs up before the first test, and later tests build on the
 * profile, messages and store that earlier ones leave behind, so their order matters. A test
 * drives the chat through `chatDriver`, then checks the visible texts, the stored threads and the
 * outbox of unsent messages. Failures are simulated by making the request client or the live
 * connection misbehave for a while. Towards the end, tests switch to a local profile, and the last
 * one cuts the live connection.
 */
import { act, waitFor } from '@testing-library/react-native'
import * as modelLoader from '@/core/analysis/loadModel'
import { navigate } from '@/core/navigation/navigationRef'
import { meteorCore } from '@/core/server/meteorCore'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { getMessages, getThreadMessages } from '@/core/store/selectors/caching'
import { getFailedMessages, getUndeliveredMessages } from '@/core/store/selectors/outbox'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { updateGlobalMessages } from '@/core/store/slices/caching'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import type { OutboxMessage } from '@/core/store/slices/outbox'
import { setAccessToken, updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { addNewPremiumProfile } from '@/data/accountProfile/profileOnServer'
import { removeDeletedProfiles } from '@/data/accountProfile/removedProfiles'
import {
  CREATE_CHAT_MESSAGE,
  USER_CREATE_GLOBAL_CHAT_MESSAGES,
  USER_READ_ALL_CHAT_MESSAGES,
  USER_READ_GLOBAL_CHAT_MESSAGES,
} from '@/data/chat/documents'
import { DELETE_TRANSACTION } from '@/data/transaction/documents'
import { chatDriver } from '@/test/chatDriver'
import { flushCallbacks } from '@/test/flushCallbacks'
import { createSampleMessage, createSampleProfile } from '@/test/samples'
import { client } from '@/test/serverDouble'
// biome-ignore lint/plugin: the test needs the local server
import { startTestServer, stopTestServer } from '../../../server/test/clients'

jest.mock('@/core/navigation/navigationRef')
// Both the app and this test import the same double, so a spy on `client` also affects the
// requests that the chat sends.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

/**
 * The last test calls this function early, and `afterAll` calls it again.
 */
let disconnect: () => void

beforeAll(async () => {
  const { port } = await startTestServer()
  disconnect = await meteorCore.connect(`ws://127.0.0.1:${port}/websocket`)
  const account = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
  const { id, token } = await meteorCore.signUpWithEmail(account)
  // The live connection is signed in by the sign-up itself. The request client is separate and
  // needs the token in its header.
  client.setHeader('authorization', token)
  store.dispatch(setAccessToken(token))
  store.dispatch(updateUserInfo({ _id: id, profile: { name: 'An' } }))
})

afterAll(async () => {
  disconnect()
  await stopTestServer()
})

/** Returns the texts of a thread from the cache, which contains only what the server has stored. */
const getStoredTexts = (messageId?: string) =>
  getThreadMessages(store.getState())
    .find((thread) => thread.messageId === messageId)
    ?.messages.map(({ text }) => text)

test("stores messages on the server, and shows the server's card in the open thread", async () => {
  // The following tests keep using this profile until one of them selects another.
  await addNewPremiumProfile('FAMILY', false)
  const [home] = store.getState().accountProfile.accountProfiles
  store.dispatch(setSelectedAccountProfileId(home?._id ?? ''))

  await chatDriver.open()
  await chatDriver.expectTexts('Hi, An! May I help you?')
  await chatDriver.send('coffee 30k; hello')
  // "hello" is not a payment, so the message gets one card and no separate answer to the greeting.
  await chatDriver.expectTexts('messagesReply.expenseAdded', 'coffee 30k; hello')
  await waitFor(() => expect(chatDriver.current.isTyping).toBe(false))
  const [firstMessage] = getMessages(store.getState())
  expect(firstMessage).toMatchObject({ processedTransactions: [{ amount: 30_000 }] })

  await chatDriver.send('hello')
  const thread = [
    'Hello! What did you spend today?',
    'hello',
    'messagesReply.expenseAdded',
    'coffee 30k; hello',
  ]
  await chatDriver.expectTexts(...thread)
  // The visible texts can be ahead of the server. This waits until the server has stored the same
  // messages in the same order.
  await waitFor(() => expect(getStoredTexts(firstMessage?._id)).toEqual(thread))
})

test('sends small talk only once, together with the reply', async () => {
  await chatDriver.open()
  // The spy has no mock implementation, so it records the requests while they still reach the
  // server.
  const request = jest.spyOn(client, 'request')
  await chatDriver.send('hello')
  await chatDriver.expectTexts('Hello! What did you spend today?', 'hello')
  // The quotes limit the search to a value that is exactly "hello", which leaves out the reply.
  // `JSON.stringify` returns undefined for a request without variables, hence the `?.`.
  const sent = request.mock.calls.filter(([, variables]) =>
    JSON.stringify(variables)?.includes('"hello"'),
  )
  expect(sent).toHaveLength(1)
  request.mockRestore()
})

test('keeps a failed message until the user sends it again, and records it once', async () => {
  await chatDriver.open()
  const offline = jest.spyOn(client, 'request').mockRejectedValue(new Error('Offline'))
  await act(async () => chatDriver.current.getMessageFromActions('tea 20k'))
  // Waits until the attempt has been given up. The message stays in the outbox but is no longer
  // being sent.
  await waitFor(() =>
    expect(getUndeliveredMessages(store.getState())).toMatchObject([{ isSending: false }]),
  )
  // The server must be reachable again before the message is sent a second time.
  offline.mockRestore()
  const [{ message }] = getUndeliveredMessages(store.getState()) as [OutboxMessage]

  // Sends the same message object, including its `_id`, rather than typing the text anew.
  await act(async () => chatDriver.current.sendAgain(message))
  const card = ['messagesReply.expenseAdded', 'tea 20k']
  await chatDriver.expectTexts(...card)
  expect(getUndeliveredMessages(store.getState())).toEqual([])
  await waitFor(() =>
    expect(getMessages(store.getState())[0]).toMatchObject({
      processedTransactions: [{ amount: 20_000 }],
    }),
  )

  // The message that announces a change is removed if the change fails.
  jest.spyOn(client, 'request').mockRejectedValue(new Error('Offline'))
  await act(async () => chatDriver.current.getMessageFromActions('Change category'))
  // The announcement is visible although it could not be delivered, because it is still in the
  // outbox.
  await chatDriver.expectTexts('Change category', ...card)
  const [{ message: announcement }] = getUndeliveredMessages(store.getState()) as [OutboxMessage]
  // Removing the announcement has to clear it from the thread and from the outbox, so that it
  // cannot be sent later.
  await act(async () => chatDriver.current.retractMessage(announcement._id))
  await chatDriver.expectTexts(...card)
  expect(getUndeliveredMessages(store.getState())).toEqual([])
  jest.restoreAllMocks()

  // It is also removed if the server has already stored it.
  await act(async () => chatDriver.current.getMessageFromActions('Change info'))
  // Without this wait, the message might be retracted while it is still in the outbox, which is
  // the case already tested above.
  await waitFor(() => expect(getStoredTexts(message._id)).toContain('Change info'))
  await chatDriver.expectTexts('Change info', ...card)
  await act(async () =>
    chatDriver.current.retractMessage(chatDriver.current.messages[0]?._id ?? ''),
  )
  await chatDriver.expectTexts(...card)
})

test("processes a message as soon as the model's weights have loaded", async () => {
  // The test resolves this promise itself, which lets it look at the chat while the weights are
  // still loading.
  const fetching = Promise.withResolvers<void>()
  const isModelLoaded = jest.spyOn(modelLoader, 'isModelLoaded').mockReturnValue(false)
  jest.spyOn(modelLoader, 'loadModel').mockReturnValue(fetching.promise)
  await chatDriver.open()
  await act(async () => chatDriver.current.getMessageFromActions('soup 45k'))
  // Gives pending callbacks the chance to run. A message that does not wait for the model would
  // then be processed, and the checks below would notice.
  await flushCallbacks()
  expect(chatDriver.texts[0]).toBe('soup 45k')
  expect(chatDriver.current.isTyping).toBe(true)
  // The message is kept in the outbox while it waits, so it is not lost if the weights never
  // arrive.
  expect(getUndeliveredMessages(store.getState())).toMatchObject([
    { message: { text: 'soup 45k' } },
  ])

  isModelLoaded.mockReturnValue(true)
  // The flag is already true at this point, so code that continues after the promise and asks
  // again finds a loaded model.
  await act(async () => fetching.resolve())
  await chatDriver.expectTexts('messagesReply.expenseAdded', 'soup 45k')
  expect(getUndeliveredMessages(store.getState())).toEqual([])

  // Messages from cards do not wait for the weights, because the server's card must follow them.
  isModelLoaded.mockReturnValue(false)
  await act(async () =>
    chatDriver.current.getMessageFromActions('Change info', { isDoneByCard: true }),
  )
  // The last entry is the oldest message of the open thread, whose id identifies the thread in the
  // cache.
  await waitFor(() =>
    expect(getStoredTexts(chatDriver.current.messages.at(-1)?._id)).toContain('Change info'),
  )
  jest.restoreAllMocks()
})

test('records a message once if the server had received it before the app closed', async () => {
  await chatDriver.open()
  await chatDriver.sendWhileClosing('cake 40k')
  // An empty list means that the server has the message, although the app closes before it has
  // been processed.
  await waitFor(() => expect(getUndeliveredMessages(store.getState())).toEqual([]))
  await chatDriver.restart()

  await chatDriver.open()
  // The message was delivered, yet after the restart it counts as failed because its processing
  // did not finish. The two selectors answer different questions.
  const [{ message }] = getFailedMessages(store.getState()) as [OutboxMessage]
  await act(async () => chatDriver.current.sendAgain(message))
  await chatDriver.expectTexts('messagesReply.expenseAdded', 'cake 40k')
  // Sending again must process the message that the server already has. A length of 2 would mean
  // that the payment was recorded twice.
  await waitFor(() => {
    const { text, processedTransactions } = getMessages(store.getState())[0] ?? {}
    expect([text, processedTransactions?.length]).toEqual(['cake 40k', 1])
  })
  expect(getFailedMessages(store.getState())).toEqual([])
})

/** A scroll event close enough to the oldest message to load more. */
const scrollEventNearTop = {
  nativeEvent: {
    contentOffset: { y: 100 },
    layoutMeasurement: { height: 100 },
    contentSize: { height: 300 },
  },
} as Parameters<typeof chatDriver.current.onScroll>[0]

/**
 * `waitFor` repeats the whole callback until the check passes, so each attempt scrolls again and
 * can load another part of the chat. The greeting is the first message of the profile and marks
 * the end.
 */
const scrollToFirstMessage = () =>
  waitFor(async () => {
    await act(async () => chatDriver.current.onScroll(scrollEventNearTop))
    expect(chatDriver.texts.at(-1)).toBe('Hi, An! May I help you?')
  })

test('shows a recorded payment while only the live connection is down', async () => {
  // The live connection looks dead and its list is empty, while the request client still works.
  // The card therefore has to come from requested messages.
  const isAlive = jest.spyOn(meteorCore.client, 'isAlive').mockResolvedValue(false)
  const list = jest.spyOn(meteorCore.client, 'list').mockReturnValue([])
  await chatDriver.open()
  await chatDriver.send('juice 25k')
  const thread = ['messagesReply.expenseAdded', 'juice 25k']
  await chatDriver.expectTexts(...thread)
  expect(chatDriver.current.isTyping).toBe(false)
  expect(getMessages(store.getState())[0]).toMatchObject({
    text: 'juice 25k',
    processedTransactions: [{ amount: 25_000 }],
  })

  // When the connection is back, the live messages replace the requested ones.
  isAlive.mockRestore()
  list.mockRestore()
  await chatDriver.send('thanks')
  // The thread then has four messages: the payment, its card, "thanks" and the reply to it.
  await waitFor(() => expect(getStoredTexts(getMessages(store.getState())[0]?._id)).toHaveLength(4))
})

/**
 * Reads the newest message of the main chat. The result is undefined until its payments are known,
 * so callers wrap the check in `waitFor`.
 */
const getRecordedAmounts = () =>
  getMessages(store.getState())[0]?.processedTransactions?.map(({ amount }) => amount)

test('records a payment while the assistant is waiting for the period of another one', async () => {
  // Calls from earlier tests would otherwise fail the last check.
  jest.mocked(navigate).mockClear()
  await chatDriver.open()
  // The first request names the payment to delete, the second one does not. In both cases the
  // assistant asks for a period first.
  for (const request of ['xoá dừa 22k', 'delete a transaction']) {
    await chatDriver.send(request)
    await waitFor(() => expect(chatDriver.texts[0]).toBe('chat.periodEdit'))
    // The text of the question can appear before its payload is complete. The intent must be
    // there, because this test is about a payment sent while a deletion is pending.
    await waitFor(() =>
      expect(chatDriver.current.messages[0]).toMatchObject({ payload: { intent: 'DELETE' } }),
    )
    await chatDriver.send('dừa 22k')
    // The text equals the payment named in the first request. It must still be recorded as a new
    // one instead of selecting a payment to delete.
    await waitFor(() => expect(getRecordedAmounts()).toEqual([22_000]))
    await chatDriver.goBack()
  }
  expect(navigate).not.toHaveBeenCalled()
})

test('corrects the previous payment, and shows both amounts on the card', async () => {
  await chatDriver.open()
  await chatDriver.send('kem 33k')
  await chatDriver.expectTexts('messagesReply.expenseAdded', 'kem 33k')
  await chatDriver.goBack()
  await chatDriver.send('nhầm, 35k')
  // The card needs both versions to show the change from 33,000 to 35,000.
  await waitFor(() =>
    expect(chatDriver.current.messages[0]).toMatchObject({
      payload: { oldValue: [{ amount: 33_000 }], newValue: [{ amount: 35_000 }] },
    }),
  )
  // This correction is sent in the thread of the first one and restores 33,000, so corrections can
  // follow each other.
  await chatDriver.send('no, 33k')
  await waitFor(() => expect(getRecordedAmounts()).toEqual([33_000]))

  const id = getMessages(store.getState())[0]?.processedTransactions?.[0]?._id
  // Deletes the payment with a direct request, without a message in the chat.
  await client.request(DELETE_TRANSACTION, { id, isFromChat: true })
  await chatDriver.send('no, 36k')
  // The payment to correct no longer exists, so the assistant asks for a period instead of
  // changing another one.
  await waitFor(() => expect(chatDriver.texts[0]).toBe('chat.periodEdit'))
})

test('loads a long chat up to its first message every time the chat opens', async () => {
  const accountProfileId = getSelectedProfileId()
  // The text payload makes these entries ordinary messages. They are newer than the greeting and
  // push it out of the part that loads first.
  const payload = [{ payloadType: 'TEXT', texts: ['News'] }]
  const toMessage = (_: unknown, index: number) => ({
    _id: `news ${index}`,
    accountProfileId,
    payload,
  })
  await client.request(CREATE_CHAT_MESSAGE, {
    chatMessages: Array.from({ length: 65 }, toMessage),
  })

  await chatDriver.open()
  // Makes sure that the chat is too long to load at once. Otherwise, scrolling would prove
  // nothing.
  await waitFor(() => expect(chatDriver.texts).not.toContain('Hi, An! May I help you?'))
  await scrollToFirstMessage()
  // Closing and opening the chat must not leave it believing that the older messages are already
  // loaded.
  await chatDriver.setOpen(false)
  await chatDriver.setOpen(true)
  await scrollToFirstMessage()
})

test('marks a chat as read if the user has seen it, but not if only a thread was visible', async () => {
  const request = jest.spyOn(client, 'request')
  // Counts the requests that mark a profile's chat as read and ignores the others, which the same
  // spy records.
  const getReadRequests = () =>
    request.mock.calls.flatMap(([document, variables]) =>
      document === USER_READ_ALL_CHAT_MESSAGES ? [variables] : [],
    )
  await chatDriver.open()
  await chatDriver.send('hello')
  await chatDriver.expectTexts('Hello! What did you spend today?', 'hello')
  await chatDriver.setOpen(false)
  // The chat was opened at its main view before the thread, so closing it marks the messages as
  // read once.
  expect(getReadRequests()).toHaveLength(1)
  await chatDriver.setOpen(true)
  await chatDriver.setOpen(false)
  // The chat reopened with the thread and was closed from there. The main chat was not visible in
  // between, so the count stays at 1.
  expect(getReadRequests()).toHaveLength(1)

  // The visible chat closes when its profile is deleted. The chat of the next profile stays unread.
  await chatDriver.setOpen(true)
  // Leaves the thread, so that the main chat is visible when the profile disappears.
  await chatDriver.goBack()
  const profiles = [...store.getState().accountProfile.accountProfiles]
  const next = createSampleProfile('next', { profileType: 'FAMILY' })
  await act(async () => store.dispatch(setAccountProfiles([...profiles, next])))
  await act(async () => removeDeletedProfiles(profiles))
  expect(store.getState().chat.chatModalStatus).toBe(CHAT_MODAL_STATUS.CLOSE)
  // When the chat closes for this reason, the next profile is already selected. A request now
  // would mark messages as read that the user has not seen.
  expect(getReadRequests()).toHaveLength(1)
  request.mockRestore()
})

test('stores replies in the global chat, even if a local profile is selected', async () => {
  // Replaces the whole list of profiles, so the profile on the server is no longer available in
  // the store.
  store.dispatch(setAccountProfiles([createSampleProfile('device', { profileType: 'PERSONAL' })]))
  store.dispatch(setSelectedAccountProfileId('device'))
  const payload = [{ payloadType: 'TEXT', texts: ['News'] }]
  // The request goes straight to the server, so the news arrives in the global chat like any other
  // message from outside the app.
  await client.request(USER_CREATE_GLOBAL_CHAT_MESSAGES, {
    globalChatMessages: [{ _id: 'news', payload }],
  })

  await chatDriver.open()
  await act(async () => chatDriver.current.handleSwitchGlobalChat(true))
  await waitFor(() => expect(chatDriver.current.commonMessages).toMatchObject([{ text: 'News' }]))
  const [news] = chatDriver.current.commonMessages
  // The second argument opens the thread as part of the global chat.
  if (news) await chatDriver.openThread(news, true)
  await chatDriver.send('coffee 30k')
  // Payments are not recorded in the global chat. Part of the wording is enough to recognize the
  // refusal.
  const refusal = expect.stringContaining('add a new transaction')
  // The replies belong to the thread of the news on the server, even though the selected profile
  // exists on the device alone.
  await waitFor(() => expect(getStoredTexts('news')).toEqual([refusal, 'coffee 30k', 'News']))
  expect(chatDriver.texts).toEqual(getStoredTexts('news'))

  // The chat reopens with the thread. The back button now leads to the profile's chat.
  await chatDriver.setOpen(false)
  await chatDriver.setOpen(true)
  await chatDriver.goBack()
  // Going back must also leave the composer unlocked for the profile's chat.
  expect(chatDriver.current).toMatchObject({ isGlobalChat: false, isDisableChatInput: false })
})

test('lets the user resend a message to a local profile if the server was needed but offline', async () => {
  // Keeps log output of the simulated failure out of the test results.
  jest.spyOn(console, 'log').mockReturnValue()
  store.dispatch(setAccountProfiles([createSampleProfile('device', { profileType: 'PERSONAL' })]))
  store.dispatch(setSelectedAccountProfileId('device'))
  // The profile is local, but processing this message still involves a request, and its failure
  // must not lose the message.
  const offline = jest.spyOn(client, 'request').mockRejectedValue(new Error('Offline'))
  await chatDriver.open()
  await chatDriver.send('coffee 30k')
  await waitFor(() => expect(getFailedMessages(store.getState())).toHaveLength(1))
  offline.mockRestore()

  const [{ message }] = getFailedMessages(store.getState()) as [OutboxMessage]
  await act(async () => chatDriver.current.sendAgain(message))
  // The card appears as its type, without the text that the server's cards have, so it was created
  // on the device.
  await chatDriver.expectTexts('ADD_INCOME', 'coffee 30k')
  expect(getFailedMessages(store.getState())).toEqual([])
})

test('marks visible notifications as read when the chat closes', async () => {
  // Otherwise, the live list, which does not contain the invitation, would replace this one.
  disconnect()
  // Puts the unread notification directly into the store; the server does not know it.
  store.dispatch(updateGlobalMessages([{ ...createSampleMessage('invitation'), isUnRead: true }]))
  const request = jest.spyOn(client, 'request')
  await chatDriver.open()
  // The notifications have to be visible when the chat closes, so the global chat is opened first.
  await act(async () => chatDriver.current.handleSwitchGlobalChat(true))
  await chatDriver.setOpen(false)
  // Checks the ids and leaves open which other variables the request contains.
  const invitation = expect.objectContaining({ ids: ['invitation'] })
  expect(request).toHaveBeenCalledWith(USER_READ_GLOBAL_CHAT_MESSAGES, invitation)
  request.mockRestore()
})
