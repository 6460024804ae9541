import { act, waitFor } from '@testing-library/react-native'
import { navigate } from '@/core/navigation/navigationRef'
import * as learnedWeights from '@/core/reading/learnedWeights'
import { meteorCore } from '@/core/server/meteorCore'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getMessages, getThreadMessages } from '@/core/store/selectors/caching'
import { getOutbox, getUnsent } from '@/core/store/selectors/outbox'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { updateGlobalMessages } from '@/core/store/slices/caching'
import type { OutgoingMessage } from '@/core/store/slices/outbox'
import { setAccessToken, updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { addNewPremiumProfile } from '@/data/accountProfile/profileOnServer'
import {
  CREATE_CHAT_MESSAGE,
  USER_CREATE_GLOBAL_CHAT_MESSAGES,
  USER_READ_ALL_CHAT_MESSAGES,
  USER_READ_GLOBAL_CHAT_MESSAGES,
} from '@/data/chat/documents'
import { DELETE_TRANSACTION } from '@/data/transaction/documents'
import { chat } from '@/test/openChat'
import { sampleMessage, sampleProfile } from '@/test/samples'
import { client } from '@/test/serverDouble'
import { settle } from '@/test/settle'
// biome-ignore lint/plugin: the server is no part of the app
import { startTestServer, stopTestServer } from '../../../server/test/clients'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

let disconnect: () => void

beforeAll(async () => {
  const { port } = await startTestServer()
  disconnect = await meteorCore.connect(`ws://127.0.0.1:${port}/websocket`)
  const person = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
  const { id, token } = await meteorCore.signUpWithEmail(person)
  client.setHeader('authorization', token)
  store.dispatch(setAccessToken(token))
  store.dispatch(updateUserInfo({ _id: id, profile: { name: 'An' } }))
})

afterAll(async () => {
  disconnect()
  await stopTestServer()
})

/** The cache has a thread of the server's only as the server has kept it. */
const keptInThread = (messageId?: string) =>
  getThreadMessages(store.getState())
    .find((thread) => thread.messageId === messageId)
    ?.messages.map(({ text }) => text)

test('the server keeps what is said, and its card appears in the open thread by itself', async () => {
  await addNewPremiumProfile('FAMILY', false)
  const [home] = store.getState().accountProfile.accountProfiles
  store.dispatch(setSelectedAccountProfileId(home?._id ?? ''))

  await chat.open()
  await chat.expectTexts('Hi, An! May I help you?')
  await chat.say('coffee 30k; hello')
  await chat.expectTexts('messagesReply.expenseAdded', 'coffee 30k; hello')
  await waitFor(() => expect(chat.now.isTyping).toBe(false))
  const [said] = getMessages(store.getState())
  expect(said).toMatchObject({ processedTransactions: [{ amount: 30_000 }] })

  await chat.say('hello')
  const thread = [
    'Hello! What did you spend today?',
    'hello',
    'messagesReply.expenseAdded',
    'coffee 30k; hello',
  ]
  await chat.expectTexts(...thread)
  await waitFor(() => expect(keptInThread(said?._id)).toEqual(thread))
})

test('small talk that opens a thread is sent once, with the question for its answer', async () => {
  await chat.open()
  const request = jest.spyOn(client, 'request')
  await chat.say('hello')
  await chat.expectTexts('Hello! What did you spend today?', 'hello')
  const sent = request.mock.calls.filter(([, given]) => JSON.stringify(given)?.includes('"hello"'))
  expect(sent).toHaveLength(1)
  request.mockRestore()
})

test('what cannot be sent waits on the device until it is sent again, and is recorded once', async () => {
  await chat.open()
  const offline = jest.spyOn(client, 'request').mockRejectedValue(new Error('Offline'))
  await act(async () => chat.now.getMessageFromActions('tea 20k'))
  await waitFor(() => expect(getOutbox(store.getState())).toMatchObject([{ isSending: false }]))
  offline.mockRestore()
  const [{ message }] = getOutbox(store.getState()) as [OutgoingMessage]

  await act(async () => chat.now.sendAgain(message))
  const card = ['messagesReply.expenseAdded', 'tea 20k']
  await chat.expectTexts(...card)
  expect(getOutbox(store.getState())).toEqual([])
  await waitFor(() =>
    expect(getMessages(store.getState())[0]).toMatchObject({
      processedTransactions: [{ amount: 20_000 }],
    }),
  )

  // Nor is a change announced any longer that could not be made.
  jest.spyOn(client, 'request').mockRejectedValue(new Error('Offline'))
  await act(async () => chat.now.getMessageFromActions('Change category'))
  await chat.expectTexts('Change category', ...card)
  const [{ message: announcement }] = getOutbox(store.getState()) as [OutgoingMessage]
  await act(async () => chat.now.takeBack(announcement._id))
  await chat.expectTexts(...card)
  expect(getOutbox(store.getState())).toEqual([])
  jest.restoreAllMocks()

  // Also when the server has the announcement, and only the change has failed.
  await act(async () => chat.now.getMessageFromActions('Change info'))
  await waitFor(() => expect(keptInThread(message._id)).toContain('Change info'))
  await chat.expectTexts('Change info', ...card)
  await act(async () => chat.now.takeBack(chat.now.messages[0]?._id ?? ''))
  await chat.expectTexts(...card)
})

test('what is said before the app can read is kept, and acted on once it can', async () => {
  const fetching = Promise.withResolvers<void>()
  const hasWeights = jest.spyOn(learnedWeights, 'hasWeights').mockReturnValue(false)
  jest.spyOn(learnedWeights, 'fetchWeights').mockReturnValue(fetching.promise)
  await chat.open()
  await act(async () => chat.now.getMessageFromActions('soup 45k'))
  await settle()
  expect(chat.texts[0]).toBe('soup 45k')
  expect(chat.now.isTyping).toBe(true)
  expect(getOutbox(store.getState())).toMatchObject([{ message: { text: 'soup 45k' } }])

  hasWeights.mockReturnValue(true)
  await act(async () => fetching.resolve())
  await chat.expectTexts('messagesReply.expenseAdded', 'soup 45k')
  expect(getOutbox(store.getState())).toEqual([])

  // What a card has done is told at once: the server's card for it comes after it.
  hasWeights.mockReturnValue(false)
  await act(async () => chat.now.getMessageFromActions('Change info', { isDoneByCard: true }))
  await waitFor(() => expect(keptInThread(chat.now.messages.at(-1)?._id)).toContain('Change info'))
  jest.restoreAllMocks()
})

test('what had arrived as the app closed is recorded once, as it is sent again', async () => {
  await chat.open()
  await chat.sayAtTheEnd('cake 40k')
  await waitFor(() => expect(getOutbox(store.getState())).toEqual([]))
  await chat.restart()

  await chat.open()
  const [{ message }] = getUnsent(store.getState()) as [OutgoingMessage]
  await act(async () => chat.now.sendAgain(message))
  await chat.expectTexts('messagesReply.expenseAdded', 'cake 40k')
  await waitFor(() => {
    const { text, processedTransactions } = getMessages(store.getState())[0] ?? {}
    expect([text, processedTransactions?.length]).toEqual(['cake 40k', 1])
  })
  expect(getUnsent(store.getState())).toEqual([])
})

/** Two screens of messages are left when the list is asked for older ones. */
const atOldest = {
  nativeEvent: {
    contentOffset: { y: 100 },
    layoutMeasurement: { height: 100 },
    contentSize: { height: 300 },
  },
} as Parameters<typeof chat.now.onScroll>[0]

const readToTheBeginning = () =>
  waitFor(async () => {
    await act(async () => chat.now.onScroll(atOldest))
    expect(chat.texts.at(-1)).toBe('Hi, An! May I help you?')
  })

test('what is recorded is seen at once while only the live connection is down', async () => {
  const isAlive = jest.spyOn(meteorCore.client, 'isAlive').mockResolvedValue(false)
  const list = jest.spyOn(meteorCore.client, 'list').mockReturnValue([])
  await chat.open()
  await chat.say('juice 25k')
  const thread = ['messagesReply.expenseAdded', 'juice 25k']
  await chat.expectTexts(...thread)
  expect(chat.now.isTyping).toBe(false)
  expect(getMessages(store.getState())[0]).toMatchObject({
    text: 'juice 25k',
    processedTransactions: [{ amount: 25_000 }],
  })

  // The live record then takes the place of the requested one.
  isAlive.mockRestore()
  list.mockRestore()
  await chat.say('thanks')
  await waitFor(() => expect(keptInThread(getMessages(store.getState())[0]?._id)).toHaveLength(4))
})

const amounts = () =>
  getMessages(store.getState())[0]?.processedTransactions?.map(({ amount }) => amount)

test('a payment is recorded while the user is asked for the period of another one', async () => {
  jest.mocked(navigate).mockClear()
  await chat.open()
  for (const wish of ['xoá dừa 22k', 'delete a transaction']) {
    await chat.say(wish)
    await waitFor(() => expect(chat.texts[0]).toBe('chat.periodEdit'))
    await waitFor(() =>
      expect(chat.now.messages[0]).toMatchObject({ payload: { intent: 'DELETE' } }),
    )
    await chat.say('dừa 22k')
    await waitFor(() => expect(amounts()).toEqual([22_000]))
    await chat.goBack()
  }
  expect(navigate).not.toHaveBeenCalled()
})

test('a correction changes the payment before it, and its card shows both amounts', async () => {
  await chat.open()
  await chat.say('kem 33k')
  await chat.expectTexts('messagesReply.expenseAdded', 'kem 33k')
  await chat.goBack()
  await chat.say('nhầm, 35k')
  await waitFor(() =>
    expect(chat.now.messages[0]).toMatchObject({
      payload: { oldValue: [{ amount: 33_000 }], newValue: [{ amount: 35_000 }] },
    }),
  )
  await chat.say('no, 33k')
  await waitFor(() => expect(amounts()).toEqual([33_000]))

  const id = getMessages(store.getState())[0]?.processedTransactions?.[0]?._id
  await client.request(DELETE_TRANSACTION, { id, isFromChat: true })
  await chat.say('no, 36k')
  await waitFor(() => expect(chat.texts[0]).toBe('chat.periodEdit'))
})

test('a long chat can be read to its beginning whenever it is opened', async () => {
  const accountProfileId = selectedProfileId()
  const payload = [{ payloadType: 'TEXT', texts: ['News'] }]
  const toMessage = (_: unknown, index: number) => ({
    _id: `news ${index}`,
    accountProfileId,
    payload,
  })
  await client.request(CREATE_CHAT_MESSAGE, {
    chatMessages: Array.from({ length: 65 }, toMessage),
  })

  await chat.open()
  await waitFor(() => expect(chat.texts).not.toContain('Hi, An! May I help you?'))
  await readToTheBeginning()
  await chat.show(false)
  await chat.show(true)
  await readToTheBeginning()
})

test('a chat has been read once it was seen, and not when only a thread lay above it', async () => {
  const request = jest.spyOn(client, 'request')
  const readings = () =>
    request.mock.calls.flatMap(([document, variables]) =>
      document === USER_READ_ALL_CHAT_MESSAGES ? [variables] : [],
    )
  await chat.open()
  await chat.say('hello')
  await chat.expectTexts('Hello! What did you spend today?', 'hello')
  await chat.show(false)
  expect(readings()).toHaveLength(1)
  await chat.show(true)
  await chat.show(false)
  expect(readings()).toHaveLength(1)
  request.mockRestore()
})

test('an answer in the global chat is kept, whatever profile is selected', async () => {
  store.dispatch(setAccountProfiles([sampleProfile('device', { profileType: 'PERSONAL' })]))
  store.dispatch(setSelectedAccountProfileId('device'))
  const payload = [{ payloadType: 'TEXT', texts: ['News'] }]
  await client.request(USER_CREATE_GLOBAL_CHAT_MESSAGES, {
    globalChatMessages: [{ _id: 'news', payload }],
  })

  await chat.open()
  await act(async () => chat.now.handleSwitchGlobalChat(true))
  await waitFor(() => expect(chat.now.commonMessages).toMatchObject([{ text: 'News' }]))
  const [news] = chat.now.commonMessages
  if (news) await chat.openThread(news, true)
  await chat.say('coffee 30k')
  const refusal = expect.stringContaining('add a new transaction')
  await waitFor(() => expect(keptInThread('news')).toEqual([refusal, 'coffee 30k', 'News']))
  expect(chat.texts).toEqual(keptInThread('news'))

  // The chat opens with the thread, below which the profile's chat lies now.
  await chat.show(false)
  await chat.show(true)
  await chat.goBack()
  expect(chat.now).toMatchObject({ isGlobalChat: false, isDisableChatInput: false })
})

test('what could not be recorded on the device without the server can be sent again', async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  store.dispatch(setAccountProfiles([sampleProfile('device', { profileType: 'PERSONAL' })]))
  store.dispatch(setSelectedAccountProfileId('device'))
  const offline = jest.spyOn(client, 'request').mockRejectedValue(new Error('Offline'))
  await chat.open()
  await chat.say('coffee 30k')
  await waitFor(() => expect(getUnsent(store.getState())).toHaveLength(1))
  offline.mockRestore()

  const [{ message }] = getUnsent(store.getState()) as [OutgoingMessage]
  await act(async () => chat.now.sendAgain(message))
  await chat.expectTexts('ADD_INCOME', 'coffee 30k')
  expect(getUnsent(store.getState())).toEqual([])
})

test('notifications that are in sight as the chat closes have been read', async () => {
  // Or the live list, which has no invitation, would take the place of this one.
  disconnect()
  store.dispatch(updateGlobalMessages([{ ...sampleMessage('invitation'), isUnRead: true }]))
  const request = jest.spyOn(client, 'request')
  await chat.open()
  await act(async () => chat.now.handleSwitchGlobalChat(true))
  await chat.show(false)
  const invitation = expect.objectContaining({ ids: ['invitation'] })
  expect(request).toHaveBeenCalledWith(USER_READ_GLOBAL_CHAT_MESSAGES, invitation)
  request.mockRestore()
})
