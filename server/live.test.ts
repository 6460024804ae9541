/*
 * Runs a real server and checks what it pushes to connected devices without being asked again.
 * Most tests follow one pattern: create users and a profile, subscribe through openChat, change
 * something by a request, let the devices settle, then inspect the records that each device has
 * gathered. Settling comes before the checks because the answer to a request does not prove that
 * the live updates have arrived. The last two tests look at the connection itself: fairness under
 * load and the closing of silent clients.
 */
import { once } from 'node:events'
import { WebSocket } from 'ws'
import {
  Device,
  sendRequest,
  signUp,
  startTestServer,
  stopTestServer,
  type TestUser,
} from './test/clients.ts'
import {
  createProfile,
  createSharedProfile,
  recordTransaction,
  storeMessage,
} from './test/records.ts'

/**
 * Only the last test needs the port, for a raw WebSocket that does not go through Device.
 */
let port: number
beforeAll(async () => {
  port = (await startTestServer()).port
})
afterAll(() => stopTestServer())

/** Waits for live updates that were sent before. The answer to a request can arrive earlier than they do. */
const settle = (...people: TestUser[]) => Promise.all(people.map(({ device }) => device.settle()))

/** Subscribes to everything that the app's chat needs. */
async function openChat({ id, device }: TestUser, accountProfileId: string) {
  // The subscriptions are awaited one after the other, so a test that continues after openChat
  // starts from a complete first set of records.
  await device.subscribe('accountProfile', id)
  await device.subscribe('chatMessageCounts', { userId: id })
  await device.subscribe('mainChatMessages', { userId: id, accountProfileId, skip: 0, limit: 40 })
  await device.subscribe('mainGlobalChatMessages', { userId: id, skip: 0, limit: 40 })
}

const getPayloadTypes = ({ device }: TestUser, collection = 'chat_history') =>
  device.records(collection).map((message) => message.payload[0].payloadType)

/**
 * Without a profile id this looks for the count record that has no accountProfileId, which is the
 * one for the global chat. The result is undefined if there is no such record.
 */
const getUnreadCount = ({ device }: TestUser, accountProfileId?: string) =>
  device.records('chat_message_counts').find((count) => count.accountProfileId === accountProfileId)
    ?.userUnreadCount

test("sends a member's changes to the other members of a family", async () => {
  const { people, profileId } = await createSharedProfile('FAMILY', ['An', 'Binh'])
  const [an, binh] = people
  await openChat(an, profileId)
  await openChat(binh, profileId)
  // The later check is relative to this number, so messages left over from setting up the family
  // do not disturb it.
  const unreadBefore = getUnreadCount(binh, profileId)

  const _id = await recordTransaction(an, {
    accountProfileId: profileId,
    amount: 30,
    description: 'Milk',
  })
  await settle(binh)
  const seen = binh.device.records('chat_history').at(-1)
  expect(seen).toMatchObject({
    isChatReply: false,
    isUserRead: false,
    senderProfileName: 'An',
    senderId: an.id,
    receiverId: binh.id,
    threadMessageCount: 1,
    newThreadMessageCount: 1,
    payload: [{ payloadType: 'ADD_TRANSACTION', editedTransaction: { _id, disableAction: false } }],
    processedTransactions: [{ _id, description: 'Milk', transactionEdit: null }],
  })
  expect(getUnreadCount(binh, profileId)).toBe(unreadBefore + 1)

  // Now Binh acts and An watches, which shows that updates also travel towards the other member.
  const rename = `mutation { updateAccountProfile(_id: "${profileId}", name: "Nhà") { name } }`
  await sendRequest(binh.token, rename)
  await settle(an)
  expect(an.device.records('account_profiles')).toMatchObject([{ _id: profileId, name: 'Nhà' }])
  expect(getPayloadTypes(an)).toContain('EDIT_PROFILE_NAME')

  await sendRequest(binh.token, `mutation { deleteTransaction(_id: "${_id}") { isSuccess } }`)
  await settle(an)
  // The deletion joins the thread of the addition instead of starting a new one, so the head now
  // counts two messages. The head itself changes too: its action is disabled and its transaction
  // is marked as deleted.
  const thread = an.device.records('chat_history').find((head) => head.threadMessageCount === 2)
  expect(thread).toMatchObject({
    payload: [{ editedTransaction: { disableAction: true, isDeleted: true } }],
    processedTransactions: [{ _id, transactionEdit: { type: 'REMOVE_TRANSACTION' } }],
  })
})

test('does not show other members what a user writes to the assistant', async () => {
  const { people, profileId } = await createSharedProfile('FAMILY', ['Chi', 'Dung'])
  const [chi, dung] = people
  await openChat(chi, profileId)
  await openChat(dung, profileId)
  // Everything the device has received counts here, not just chat records, so a changed counter
  // would be noticed as well.
  const before = dung.device.received.length
  const payload = [{ payloadType: 'TEXT', texts: ['my secret'] }]
  await storeMessage(chi, { _id: 'secret', accountProfileId: profileId, payload })
  await settle(chi)

  // Chi must see her own message first. Otherwise the silence on Dung's side could simply mean
  // that nothing had been sent yet.
  expect(getPayloadTypes(chi)).toContain('TEXT')
  await settle(dung)
  // Settling brings one message of its own to the device. A single update about Chi's message
  // would make it two.
  expect(dung.device.received).toHaveLength(before + 1)
})

test('shows a thread whose first message arrives after a reply', async () => {
  const hoa = await signUp('Hoa')
  const profileId = await createProfile(hoa, 'PERSONAL_PREMIUM')
  await openChat(hoa, profileId)
  // The last argument is the id of the message that this transaction replies to, and that message
  // is not stored yet.
  await recordTransaction(hoa, { accountProfileId: profileId, amount: 20 }, 'said-first')
  await settle(hoa)
  // The reply stays hidden while its thread has no first message.
  expect(getPayloadTypes(hoa)).toEqual([])

  await storeMessage(hoa, { _id: 'said-first', accountProfileId: profileId })
  await settle(hoa)
  expect(hoa.device.records('chat_history')).toMatchObject([
    { _id: 'said-first', threadMessageCount: 2, processedTransactions: [{ amount: 20 }] },
  ])
  // The list above shows only the head of the thread. This subscription adds the reply, and the
  // first message still comes before it although it was stored later.
  await hoa.device.subscribe('chatThreadMessages', {
    accountProfileId: profileId,
    originChatHistoryId: 'said-first',
  })
  expect(getPayloadTypes(hoa)).toEqual(['TEXT', 'ADD_TRANSACTION'])
})

test('delivers an invitation when the invited user signs up, and confirms the answer in its thread', async () => {
  const khanh = await signUp('Khanh')
  const profileId = await createProfile(khanh, 'FAMILY')
  const invite = `mutation { addAccountProfilePartner(
    accountProfileId: "${profileId}", emailAddr: "LAN@example.vn"
  ) { isSuccess } }`
  // The invitation is sent before Lan has an account and with her address partly in capitals. It
  // must still reach her, and it shows the address in lower case.
  await sendRequest(khanh.token, invite)
  const lan = await signUp('Lan')
  await openChat(lan, profileId)
  const [invitation] = lan.device.records('user_global_chat')
  expect(invitation).toMatchObject({
    threadSummary: '<b>Khanh<b> invited you to join <b>Home<b>.',
    payload: [{ disableAction: false, actionTo: { emailAddress: 'lan@example.vn' } }],
  })
  // An invitation alone does not make Lan a member, so the profile stays invisible to her until
  // she accepts, even though she has subscribed with its id.
  expect(lan.device.records('account_profiles')).toEqual([])
  expect(getUnreadCount(lan)).toBe(1)

  // Summaries are worded on the server. After the change of language the same record must arrive
  // again in Vietnamese, without a new subscription.
  await sendRequest(
    lan.token,
    `mutation { updateUser(userId: "${lan.id}", language: "vi") { _id } }`,
  )
  await settle(lan)
  expect(lan.device.records('user_global_chat')).toMatchObject([
    { threadSummary: '<b>Khanh<b> đã mời bạn tham gia <b>Home<b>.' },
  ])

  // Subscribed before the answer, so that the confirmation reaches the device as a live update of
  // the thread.
  await lan.device.subscribe('threadGlobalChatMessages', { originUserGlobalChatId: invitation._id })
  const accept = `mutation { acceptAccountProfileInvitation(accountProfileId: "${profileId}") { state } }`
  expect((await sendRequest(lan.token, accept)).data.acceptAccountProfileInvitation.state).toBe(
    'Accepted',
  )
  await settle(lan)
  expect(getPayloadTypes(lan, 'user_global_chat')).toEqual([
    'ADD_ACCOUNT_PROFILE_PARTNER',
    'ACCEPTED_PROFILE_PARTNER',
  ])
  // The first record is still the invitation. Its action is now disabled, so it cannot be answered
  // again from the chat.
  const [answered] = lan.device.records('user_global_chat')
  expect(answered.payload[0].disableAction).toBe(true)
  expect(lan.device.records('account_profiles')).toMatchObject([{ _id: profileId }])
})

test('sends nothing to strangers, guests and signed-out devices, whatever they subscribe to', async () => {
  const { people, profileId } = await createSharedProfile('FAMILY', ['Mai', 'Nam'])
  const [mai, nam] = people
  await recordTransaction(mai, { accountProfileId: profileId, amount: 5 })
  const stranger = await signUp('Oanh')
  // Both devices subscribe with Mai's user id, the guest without signing in and the stranger while
  // signed in as Oanh. What they receive must depend on the connection's own user, not on the id
  // in the parameters.
  const guest = { ...mai, device: await Device.connect() }
  await openChat({ ...mai, device: stranger.device }, profileId)
  await openChat(guest, profileId)
  await guest.device.subscribe('unknown', null)
  expect([...guest.device.collections.keys()]).toEqual([])
  expect([...stranger.device.collections.keys()]).toEqual(['users'])

  await openChat(nam, profileId)
  await nam.device.call('logout')
  await recordTransaction(mai, { accountProfileId: profileId, amount: 6 })
  await settle(nam)
  // Counts the records and not the collections, because a collection that was emptied at logout
  // may still have its key. Neither the old records nor the new transaction may be there.
  expect([...nam.device.collections.values()].flatMap((records) => [...records])).toEqual([])
})

test('answers other users while one client sends many messages', async () => {
  const phuc = await signUp('Phuc')
  const results = () => phuc.device.received.filter(({ msg }) => msg === 'result').length
  const before = results()
  const COUNT = 2000
  for (let id = 0; id < COUNT; id++) {
    // Sent without waiting, so all 2000 calls are under way before the request below. An unknown
    // method also gets a result, which makes the answers countable.
    phuc.device.send({ msg: 'method', id: `many ${id}`, method: 'unknown', params: [] })
  }
  await sendRequest(null, '{ getCurrencies { code } }')
  // The request was answered while some of the calls were still waiting. After settling, none of
  // them may be lost.
  expect(results()).toBeLessThan(before + COUNT)
  await settle(phuc)
  expect(results()).toBe(before + COUNT)
})

test('closes the connection of a silent client, but not during a slow upload', async () => {
  // The server runs in the same process, so the spy can catch the timer callback of the new
  // connection. The test then calls it directly instead of waiting for real intervals.
  const setTimer = jest.spyOn(globalThis, 'setInterval')
  const phone = new WebSocket(`ws://127.0.0.1:${port}/websocket`)
  await once(phone, 'open')
  const sendPing = setTimer.mock.lastCall?.[0] as () => void
  // With fin set to false the three parts belong to one message that never ends, like a slow
  // upload. Waiting for the pong makes sure that the server has heard from the phone before each
  // tick.
  for (const part of ['{"msg":"method",', '"method":"awsUploadPhoto",', '"params":[']) {
    phone.send(part, { fin: false })
    phone.ping()
    await once(phone, 'pong')
    sendPing()
  }
  expect(phone.readyState).toBe(WebSocket.OPEN)
  // Nothing is awaited between the last tick of the loop and this one, so no sign of life can
  // arrive in between, and the connection is closed.
  sendPing()
  await once(phone, 'close')
})
