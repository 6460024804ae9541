import * as keyValueStore from '@/core/platform/keyValueStore'
import type { ChatMessage } from '@/core/types/chat'
import { sampleMessage } from '@/test/samples'
import { SavedChat } from './savedChat'
import caching, {
  deleteAllMessages,
  sendMessageFreeProfile,
  sendThreadMessageFreeProfile,
  updateGlobalMessages,
} from './slices/caching'

type State = ReturnType<typeof caching>

const written = jest.spyOn(keyValueStore, 'setItem')

const fail = (error: unknown) => {
  throw error
}

beforeEach(() => keyValueStore.removeItem('root/caching'))

async function restart(report: (error: unknown) => void = fail) {
  const chat = new SavedChat()
  return { chat, state: await chat.read(report) }
}

/** A message in the main chat, with its thread and one answer there. */
const exchange = (state: State, id: string): State =>
  [
    sendMessageFreeProfile({ accountProfileId: 'home', message: [sampleMessage(id)] }),
    ...[sampleMessage(id), sampleMessage(`${id}-answer`)].map((message) =>
      sendThreadMessageFreeProfile({
        accountProfileId: 'home',
        messageId: id,
        message: [message],
      }),
    ),
  ].reduce<State>(caching, state)

const many = Array.from({ length: 400 }, (_, index) => `message-${index}`)

test('a long chat comes back in its order, and one more exchange writes little of it', async () => {
  const { chat, state } = await restart()
  const long = caching(
    many.reduce(exchange, state),
    updateGlobalMessages([sampleMessage('global')]),
  )
  await chat.write(long)
  expect((await restart()).state).toEqual(long)

  const next = await restart()
  written.mockClear()
  const longer = exchange(next.state, 'one more')
  await next.chat.write(longer)
  const size = written.mock.calls.reduce((sum, [, text]) => sum + text.length, 0)
  expect(size).toBeLessThan(JSON.stringify(longer).length / 10)
  expect((await restart()).state).toEqual(longer)
})

test('a live list that is written anew, in another order and shorter, comes back as it is', async () => {
  const { chat, state } = await restart()
  const show = (...ids: string[]) => caching(state, updateGlobalMessages(ids.map(sampleMessage)))
  await chat.write(show('c', 'b', 'a'))
  await chat.write(show('a', 'c'))
  expect((await restart()).state.globalMessages.map(({ _id }) => _id)).toEqual(['a', 'c'])
})

test('nothing of a session’s chat is left when the next one begins', async () => {
  const { chat, state } = await restart()
  const long = many.reduce(exchange, state)
  await chat.write(long)
  const next = exchange(caching(long, deleteAllMessages()), 'new')
  await chat.write(next)
  expect((await restart()).state).toEqual(next)
  const entries = await Promise.all(
    many.map((_, page) => keyValueStore.getItem(`root/caching/${page}`)),
  )
  expect(entries.join()).not.toContain('message-')
})

test('a damaged page costs its own messages only, and the assistant keeps its face', async () => {
  const { chat, state } = await restart()
  const answer: ChatMessage = { ...sampleMessage('answer'), user: { _id: 2, name: 'T', avatar: 7 } }
  await chat.write(caching(many.reduce(exchange, state), updateGlobalMessages([answer])))
  await keyValueStore.setItem('root/caching/3', '[["main/home",')
  await keyValueStore.setItem('root/caching/20', 'null')

  const reported = jest.fn()
  const damaged = await restart(reported)
  expect(reported).toHaveBeenCalledTimes(2)
  expect(damaged.state.messages[0]?.messages.length).toBeGreaterThan(300)
  expect(damaged.state.globalMessages[0]?.user.avatar).not.toBe(7)

  const longer = exchange(damaged.state, 'one more')
  await damaged.chat.write(longer)
  expect((await restart(reported)).state).toEqual(longer)
})

test('a full disk keeps nothing from being saved later', async () => {
  const { chat, state } = await restart()
  const long = many.reduce(exchange, state)
  written.mockRejectedValueOnce(new Error('Full'))
  await expect(chat.write(long)).rejects.toThrow('Full')
  await chat.write(long)
  expect((await restart()).state).toEqual(long)
})
