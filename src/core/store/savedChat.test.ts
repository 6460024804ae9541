/*
 * Checks SavedChat against the item store by simulating app starts and browser tabs. Each
 * simulated tab has its own SavedChat, while the stored items are shared, so what one tab writes
 * can be read by another. Chat states are built by running actions through the real reducers, then
 * written, and compared with what a later start restores. The items are cleared before each test.
 */
import * as itemStore from '@/core/platform/itemStore'
import type { ChatMessage } from '@/core/types/chat'
import { createSampleMessage } from '@/test/samples'
import { SavedChat } from './savedChat'
import caching, {
  deleteAllMessages,
  sendMessageFreeProfile,
  sendThreadMessageFreeProfile,
  updateGlobalMessages,
} from './slices/caching'
import outboxSlice, {
  addEdit,
  addUndeliveredMessage,
  markDeliveryFailed,
  markEditUnanswered,
  type PendingEdit,
  removeUndeliveredMessage,
  saveSentPayment,
} from './slices/outbox'

type Chat = Parameters<SavedChat['write']>[0]

/**
 * The spy still calls the real function, so items are stored as usual while a test inspects the
 * calls or makes one fail.
 */
const writeItems = jest.spyOn(itemStore, 'writeItems')

type Report = (error: unknown) => void

/**
 * Throwing from the report makes `read` reject, so an unexpectedly damaged item fails the test
 * instead of being skipped.
 */
const throwError: Report = (error) => {
  throw error
}

beforeEach(() => itemStore.clearItems())

const catchUp = async (chat: SavedChat, report = throwError) =>
  chat.restore(await chat.read(report))

/** Simulates an app start, or a new browser tab. */
async function start(report = throwError) {
  const chat = new SavedChat()
  return { chat, state: await catchUp(chat, report) }
}

/**
 * Each action goes to both reducers, because signing out with `deleteAllMessages` must change the
 * outbox as well as the cached messages.
 */
const applyActions = (state: Chat, ...actions: Parameters<typeof caching>[1][]): Chat =>
  actions.reduce<Chat>(
    (chat, action) => ({
      caching: caching(chat.caching, action),
      outbox: outboxSlice.reducer(chat.outbox, action),
    }),
    state,
  )

/** Adds a message to the main chat, with a thread that contains one reply. */
const addExchange = (state: Chat, id: string): Chat =>
  applyActions(
    state,
    sendMessageFreeProfile({ accountProfileId: 'home', message: [createSampleMessage(id)] }),
    ...[createSampleMessage(id), createSampleMessage(`${id}-answer`)].map((message) =>
      sendThreadMessageFreeProfile({
        accountProfileId: 'home',
        messageId: id,
        message: [message],
      }),
    ),
  )

const createEntry = (id: string) => ({
  userId: 'an',
  message: createSampleMessage(id),
  accountProfileId: 'home',
})

const messageIds = Array.from({ length: 400 }, (_, index) => `message-${index}`)

// Many messages of one list are written within the same millisecond. Their order survives because
// `compare` gives each new item a place at least one higher than the item before it.
test('restores a long chat in order, and writes only new messages', async () => {
  const { chat, state } = await start()
  const long = applyActions(
    messageIds.reduce(addExchange, state),
    updateGlobalMessages([createSampleMessage('global')]),
    saveSentPayment({ _id: 'sent', transaction: { amount: 5 } }),
  )
  await chat.write(long)
  expect((await start()).state).toEqual(long)

  const next = await start()
  writeItems.mockClear()
  const longer = addExchange(next.state, 'one more')
  await next.chat.write(longer)
  // The three entries are the new message in the main list and the two messages of its thread.
  // Restored items are the same objects that SavedChat remembers, so they are skipped.
  expect(writeItems.mock.lastCall?.[0].size).toBe(3)
  expect((await start()).state).toEqual(longer)
})

test('restores a list that was reordered and shortened', async () => {
  const { chat, state } = await start()
  const show = (...ids: string[]) =>
    applyActions(state, updateGlobalMessages(ids.map(createSampleMessage)))
  await chat.write(show('c', 'b', 'a'))
  // Lists are newest first. If a, b and c were saved at places 100, 101 and 102, c keeps 102, a
  // moves to 103 or later, and b is deleted.
  await chat.write(show('a', 'c'))
  const { caching: found } = (await start()).state
  expect(found.globalMessages.map(({ _id }) => _id)).toEqual(['a', 'c'])
})

test('merges messages from two tabs', async () => {
  const first = await start()
  const common = addExchange(first.state, 'common')
  await first.chat.write(common)
  const second = await start()
  await first.chat.write(addExchange(common, 'here'))
  // The second tab has never read 'here'. Its write must leave that message alone, since `compare`
  // deletes only items that its own tab knew.
  await second.chat.write(addExchange(addExchange(second.state, 'there'), 'there again'))

  for (const { state } of [await start(), { state: await catchUp(first.chat) }]) {
    const [home] = state.caching.messages
    // Sorted because places come from the clock, so the order of messages from different tabs is
    // not fixed.
    expect(home?.messages.map(({ _id }) => _id).sort()).toEqual([
      'common',
      'here',
      'there',
      'there again',
    ])
    expect(state.caching.threadMessages).toHaveLength(4)
  }
})

test('keeps a message in the outbox of all tabs until it has been sent', async () => {
  const first = await start()
  const second = await start()
  const stateWithMessage = applyActions(
    first.state,
    addUndeliveredMessage(createEntry('said offline')),
  )
  await first.chat.write(stateWithMessage)
  await second.chat.write(
    applyActions(second.state, addUndeliveredMessage(createEntry('on its way'))),
  )
  const waiting = ({ outbox }: Chat) =>
    outbox.messages.map(({ message, isSending }) => `${message._id}: ${isSending}`).sort()

  // This tab has read before, so the requests are not taken for interrupted ones and stay marked
  // as sending.
  const both = await catchUp(first.chat)
  expect(waiting(both)).toEqual(['on its way: true', 'said offline: true'])
  const left = applyActions(
    both,
    markDeliveryFailed('said offline'),
    removeUndeliveredMessage('on its way'),
  )
  await first.chat.write(left)
  expect(waiting(await catchUp(second.chat))).toEqual(['said offline: false'])
})

test('keeps only pending requests when the user signs out', async () => {
  const { chat, state } = await start()
  const edit: PendingEdit = {
    _id: 'lost',
    record: 'transaction/lunch',
    fields: { amount: 5 },
    times: { amount: 1000 },
    isSending: true,
  }
  const waiting = [
    addUndeliveredMessage(createEntry('unsent')),
    saveSentPayment({ _id: 'sent' }),
    addEdit(edit),
    markEditUnanswered('lost'),
  ]
  const long = applyActions(addExchange(state, 'secret'), ...waiting)
  await chat.write(long)
  const otherTab = await start()
  // The first tab never reads this message, so comparing lists could not delete it.
  await otherTab.chat.write(addExchange(otherTab.state, 'secret from another tab'))
  const next = addExchange(applyActions(long, deleteAllMessages()), 'new')
  // The list `thread/secret` is gone from the new state. That makes `write` clear the chat
  // messages of both tabs before it saves 'new'.
  await chat.write(next)
  expect((await start()).state).toEqual(next)
  expect(next.outbox).toMatchObject({
    messages: [{ isSending: false }],
    payments: [{ _id: 'sent' }],
    edits: [{ ...edit, isSending: false }],
  })
  // Looks at the stored text itself, because a restored state would not show leftovers that were
  // skipped.
  expect((await itemStore.readItems()).join()).not.toContain('secret')
})

test('skips damaged messages and restores the assistant’s avatar', async () => {
  const { chat, state } = await start()
  const answer: ChatMessage = {
    ...createSampleMessage('answer'),
    user: { _id: 2, name: 'T', avatar: 7 },
  }
  await chat.write(applyActions(addExchange(state, 'whole'), updateGlobalMessages([answer])))
  await itemStore.writeItems(
    new Map(['["main/home",', 'null', '{}', '["global",1,5]'].map((item) => [item, item])),
  )

  const reported = jest.fn()
  const damaged = await start(reported)
  expect(reported).toHaveBeenCalledTimes(4)
  expect(damaged.state.caching.messages[0]?.messages).toHaveLength(1)
  expect(damaged.state.caching.globalMessages[0]?.user.avatar).not.toBe(7)
})

test('saves the chat later if the disk was full', async () => {
  const { chat, state } = await start()
  const long = addExchange(state, 'long')
  writeItems.mockRejectedValueOnce(new Error('Full'))
  await expect(chat.write(long)).rejects.toThrow('Full')
  // The failed write threw before SavedChat updated its remembered lists, so the same state still
  // counts as changed and is written in full.
  await chat.write(long)
  expect((await start()).state).toEqual(long)
})
