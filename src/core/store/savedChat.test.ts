import * as itemStore from '@/core/platform/itemStore'
import type { ChatMessage } from '@/core/types/chat'
import { sampleMessage } from '@/test/samples'
import { SavedChat } from './savedChat'
import caching, {
  deleteAllMessages,
  sendMessageFreeProfile,
  sendThreadMessageFreeProfile,
  updateGlobalMessages,
} from './slices/caching'
import outboxSlice, {
  leaveChange,
  leaveInOutbox,
  noteChange,
  notePayment,
  noteTry,
  putIntoOutbox,
  takeFromOutbox,
} from './slices/outbox'

type Chat = Parameters<SavedChat['write']>[0]

const written = jest.spyOn(itemStore, 'writeItems')

type Report = (error: unknown) => void

const fail: Report = (error) => {
  throw error
}

beforeEach(() => itemStore.removeItems())

const catchUp = async (chat: SavedChat, report = fail) => chat.take(await chat.read(report))

/** The app after a start, or one more tab with it. */
async function start(report = fail) {
  const chat = new SavedChat()
  return { chat, state: await catchUp(chat, report) }
}

const after = (state: Chat, ...actions: Parameters<typeof caching>[1][]): Chat =>
  actions.reduce<Chat>(
    (chat, action) => ({
      caching: caching(chat.caching, action),
      outbox: outboxSlice.reducer(chat.outbox, action),
    }),
    state,
  )

/** A message in the main chat, with its thread and one answer there. */
const exchange = (state: Chat, id: string): Chat =>
  after(
    state,
    sendMessageFreeProfile({ accountProfileId: 'home', message: [sampleMessage(id)] }),
    ...[sampleMessage(id), sampleMessage(`${id}-answer`)].map((message) =>
      sendThreadMessageFreeProfile({
        accountProfileId: 'home',
        messageId: id,
        message: [message],
      }),
    ),
  )

const entry = (id: string) => ({
  userId: 'an',
  message: sampleMessage(id),
  accountProfileId: 'home',
})

const many = Array.from({ length: 400 }, (_, index) => `message-${index}`)

test('a long chat comes back in its order, and one more exchange writes little of it', async () => {
  const { chat, state } = await start()
  const long = after(
    many.reduce(exchange, state),
    updateGlobalMessages([sampleMessage('global')]),
    notePayment({ _id: 'sent', transaction: { amount: 5 } }),
  )
  await chat.write(long)
  expect((await start()).state).toEqual(long)

  const next = await start()
  written.mockClear()
  const longer = exchange(next.state, 'one more')
  await next.chat.write(longer)
  expect(written.mock.lastCall?.[0].size).toBe(3)
  expect((await start()).state).toEqual(longer)
})

test('a live list that is written anew, in another order and shorter, comes back as it is', async () => {
  const { chat, state } = await start()
  const show = (...ids: string[]) => after(state, updateGlobalMessages(ids.map(sampleMessage)))
  await chat.write(show('c', 'b', 'a'))
  await chat.write(show('a', 'c'))
  const { caching: found } = (await start()).state
  expect(found.globalMessages.map(({ _id }) => _id)).toEqual(['a', 'c'])
})

test('what is said in two tabs is all there, in each of them and after a restart', async () => {
  const first = await start()
  const common = exchange(first.state, 'common')
  await first.chat.write(common)
  const second = await start()
  await first.chat.write(exchange(common, 'here'))
  await second.chat.write(exchange(exchange(second.state, 'there'), 'there again'))

  for (const { state } of [await start(), { state: await catchUp(first.chat) }]) {
    const [home] = state.caching.messages
    expect(home?.messages.map(({ _id }) => _id).sort()).toEqual([
      'common',
      'here',
      'there',
      'there again',
    ])
    expect(state.caching.threadMessages).toHaveLength(4)
  }
})

test('what waits to be sent in one tab stays until that has arrived, and no longer', async () => {
  const first = await start()
  const second = await start()
  const said = after(first.state, putIntoOutbox(entry('said offline')))
  await first.chat.write(said)
  await second.chat.write(after(second.state, putIntoOutbox(entry('on its way'))))
  const waiting = ({ outbox }: Chat) =>
    outbox.messages.map(({ message, isSending }) => `${message._id}: ${isSending}`).sort()

  const both = await catchUp(first.chat)
  expect(waiting(both)).toEqual(['on its way: true', 'said offline: true'])
  const left = after(both, leaveInOutbox('said offline'), takeFromOutbox('on its way'))
  await first.chat.write(left)
  expect(waiting(await catchUp(second.chat))).toEqual(['said offline: false'])
})

test('of a session’s chat only what could not be sent is left when the next one begins', async () => {
  const { chat, state } = await start()
  const edit = { _id: 'lost', thing: 'transaction/lunch', fields: { amount: 5 } }
  const waiting = [
    putIntoOutbox(entry('unsent')),
    notePayment({ _id: 'sent' }),
    noteChange(edit),
    noteTry({ _id: 'lost', tryId: 'first' }),
    leaveChange('lost'),
  ]
  const long = after(exchange(state, 'secret'), ...waiting)
  await chat.write(long)
  const otherTab = await start()
  await otherTab.chat.write(exchange(otherTab.state, 'secret from another tab'))
  const next = exchange(after(long, deleteAllMessages()), 'new')
  await chat.write(next)
  expect((await start()).state).toEqual(next)
  expect(next.outbox).toMatchObject({
    messages: [{ isSending: false }],
    payments: [{ _id: 'sent' }],
    changes: [edit],
  })
  expect((await itemStore.readItems()).join()).not.toContain('secret')
})

test('a damaged message costs no other, and the assistant keeps its face', async () => {
  const { chat, state } = await start()
  const answer: ChatMessage = { ...sampleMessage('answer'), user: { _id: 2, name: 'T', avatar: 7 } }
  await chat.write(after(exchange(state, 'whole'), updateGlobalMessages([answer])))
  await itemStore.writeItems(
    new Map(['["main/home",', 'null', '{}', '["global",1,5]'].map((item) => [item, item])),
  )

  const reported = jest.fn()
  const damaged = await start(reported)
  expect(reported).toHaveBeenCalledTimes(4)
  expect(damaged.state.caching.messages[0]?.messages).toHaveLength(1)
  expect(damaged.state.caching.globalMessages[0]?.user.avatar).not.toBe(7)
})

test('a full disk keeps nothing from being saved later', async () => {
  const { chat, state } = await start()
  const long = exchange(state, 'long')
  written.mockRejectedValueOnce(new Error('Full'))
  await expect(chat.write(long)).rejects.toThrow('Full')
  await chat.write(long)
  expect((await start()).state).toEqual(long)
})
