/*
 * Follows `useChatTracker` from the live connection to the store, with a test server that keeps
 * its data in a temporary SQLite file. One user is signed up for all tests. Requests through
 * `client` play the other device, and the hook has to bring their results into the cached lists.
 * The tests share the server, the user and the store, so what the first one leaves behind is still
 * there in the second.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { meteorCore } from '@/core/server/meteorCore'
import { getGlobalMessages, getMessages, getThreadMessages } from '@/core/store/selectors/caching'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { updateThreadParams } from '@/core/store/slices/chat'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { addNewPremiumProfile } from '@/data/accountProfile/profileOnServer'
import { CREATE_CHAT_MESSAGE, USER_CREATE_GLOBAL_CHAT_MESSAGES } from '@/data/chat/documents'
import { CREATE_TRANSACTION } from '@/data/transaction/documents'
import { Providers } from '@/test/Providers'
import { createSampleProfile } from '@/test/samples'
import { client } from '@/test/serverDouble'
// biome-ignore lint/plugin: the server is no part of the app
import { startTestServer, stopTestServer } from '../../../server/test/clients'
import { useChatTracker } from './useChatTracker'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

/**
 * The folder is made when the module loads, because the path of the database must be known before
 * the server starts.
 */
const folder = mkdtempSync(join(tmpdir(), 'chat-tracker-'))
const data = join(folder, 'data.sqlite')

/**
 * Set once the server has started, and used again for the restart, so that the live connection
 * finds the server at the same address.
 */
let port = 0
let disconnect: () => void
let home = ''

beforeAll(async () => {
  port = (await startTestServer({ databasePath: data })).port
  disconnect = await meteorCore.connect(`ws://127.0.0.1:${port}/websocket`)
  const account = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
  const { id, token } = await meteorCore.signUpWithEmail(account)
  // Requests do not go through the live connection, so they need the token of the new account
  // themselves. Creating the profile below already depends on it.
  client.setHeader('authorization', token)
  store.dispatch(updateUserInfo({ _id: id, profile: { name: 'An' } }))
  await addNewPremiumProfile('FAMILY', false)
  // The server chooses the id of the profile, so it is read from the store after the profile has
  // been added.
  home = store.getState().accountProfile.accountProfiles[0]?._id ?? ''
  store.dispatch(setSelectedAccountProfileId(home))
})

// The connection is closed first, so that it does not try to reach a stopped server. The folder
// goes last, because the running server uses the database in it.
afterAll(async () => {
  disconnect()
  await stopTestServer()
  rmSync(folder, { recursive: true })
})

/** Sends a message from another device of the same user. */
const sendFromOtherDevice = (_id: string) =>
  client.request(CREATE_CHAT_MESSAGE, {
    chatMessages: [
      { _id, accountProfileId: home, payload: [{ payloadType: 'TEXT', texts: [_id] }] },
    ],
  })

/**
 * `chatHistoryId` names the message whose thread the expense belongs to.
 */
const recordExpense = (amount: number, chatHistoryId: string) =>
  client.request(CREATE_TRANSACTION, {
    transaction: { accountProfileId: home, amount, type: 'EXPENSE', category: 'play' },
    isFromChat: true,
    chatHistoryId,
  })

const getShownTexts = () => getMessages(store.getState()).map(({ text }) => text)

test('shows messages from another device once and in order, also after a lost connection', async () => {
  await renderHook(useChatTracker, { wrapper: Providers })
  await sendFromOtherDevice('coffee')
  await sendFromOtherDevice('lunch')
  await waitFor(() => expect(getShownTexts()).toEqual(['lunch', 'coffee']))

  // The same file and port make this the same server to the client: the old messages are still
  // there, and the new one must come after the connection has recovered by itself.
  await stopTestServer()
  await startTestServer({ databasePath: data, port })
  await sendFromOtherDevice('dinner')
  await waitFor(() => expect(getShownTexts()).toEqual(['dinner', 'lunch', 'coffee']))

  // The hook caches a thread only while it is the open one, so it has to be opened before its
  // messages can be expected.
  await act(async () =>
    store.dispatch(updateThreadParams({ messageId: 'coffee', isGlobal: false })),
  )
  await recordExpense(30, 'coffee')
  // The answer in its thread moves "coffee" from the end of the list to the front. It must not
  // appear twice.
  await waitFor(() => expect(getShownTexts()).toEqual(['coffee', 'dinner', 'lunch']))
  expect(getMessages(store.getState())[0]).toMatchObject({
    processedTransactions: [{ amount: 30 }],
  })
  expect(getThreadMessages(store.getState())).toMatchObject([
    { messageId: 'coffee', messages: [{ text: 'messagesReply.expenseAdded' }, { text: 'coffee' }] },
  ])
})

test('updates a thread of the global chat even if a local profile is selected', async () => {
  // With only this profile, the thread can be cached just because it is marked as global. Its
  // messages do not depend on the selected profile.
  const device = createSampleProfile('device', { profileType: 'PERSONAL' })
  store.dispatch(setAccountProfiles([device]))
  store.dispatch(setSelectedAccountProfileId('device'))
  store.dispatch(updateThreadParams({ messageId: 'news', isGlobal: true }))
  await renderHook(useChatTracker, { wrapper: Providers })

  const payload = [{ payloadType: 'TEXT', texts: ['Accept'] }]
  const answer = { isChatReply: true, originChatHistoryId: 'news' }
  // Sent without `originChatHistoryId`, this message begins a thread. The answer below names that
  // thread and so has to come second.
  await client.request(USER_CREATE_GLOBAL_CHAT_MESSAGES, {
    globalChatMessages: [{ _id: 'news', payload: [{ payloadType: 'TEXT', texts: ['News'] }] }],
  })
  await client.request(USER_CREATE_GLOBAL_CHAT_MESSAGES, {
    ...answer,
    globalChatMessages: [{ _id: 'answer', payload }],
  })
  // The first test may have left its own thread in the cache, so only the last one is checked.
  await waitFor(() =>
    expect(getThreadMessages(store.getState()).at(-1)).toMatchObject({
      messageId: 'news',
      messages: [{ text: 'Accept' }, { text: 'News' }],
    }),
  )
  // The count covers the news and its one answer. The list is read without waiting, so it must be
  // up to date as soon as the thread is.
  expect(getGlobalMessages(store.getState())[0]).toMatchObject({
    _id: 'news',
    threadMessageCount: 2,
  })
})
