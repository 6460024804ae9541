/*
 * Checks how the messages on screen are combined with the cached ones, for the main chat and for a
 * thread. The samples use small numbers as times, and mostly the same number as id, so an expected
 * order can be read from the ids.
 */
import type { ChatMessage } from '@/core/types/chat'
import { createSampleMessage } from '@/test/samples'
import { getNextCachedMessages, mergeMainChat, mergeThreadMessages } from './mergeMessages'

/** Creates a message whose thread was last active at the given time. */
const createMessage = (_id: string, lastMessageAt: number): ChatMessage => ({
  ...createSampleMessage(_id),
  lastMessageAt,
})
const getIds = (messages: ChatMessage[]) => messages.map(({ _id }) => _id)

/** Creates a chat with the newest message first. The last message of `createChat(60)` has the id "60". */
const createChat = (length: number) =>
  Array.from({ length }, (_, index) => createMessage(String(length - index), length - index))

test('returns the pages of a chat in order until its end', () => {
  const cached = createChat(65)
  let shown = getNextCachedMessages(cached)
  const lengths = [shown.length]
  for (let load = 0; load < 4; load++) {
    shown = [...shown, ...getNextCachedMessages(cached, shown)]
    lengths.push(shown.length)
  }
  // Pages hold 20 messages, so the fourth brings the last 5 of 65 and the fifth brings none.
  expect(lengths).toEqual([20, 40, 60, 65, 65])
  expect(shown).toEqual(cached)
})

test('adds new messages and moves threads with new replies to the top, but adds no older messages', () => {
  const cached = createChat(50)
  const shown = getNextCachedMessages(cached)
  const updated = [createMessage('52', 52), createMessage('51', 51), ...cached]
  // The oldest thread, not yet on screen, gets a reply at 53 and so becomes the most recent.
  updated[updated.length - 1] = createMessage('1', 53)
  const merged = getIds(mergeMainChat(shown, updated))
  expect(merged.slice(0, 4)).toEqual(['1', '52', '51', '50'])
  // The screen shows 50 down to 31. Only activity after 31 is added, which is 51, 52 and 53, so 20
  // + 3 = 23. Messages 2 to 30 wait for scrolling.
  expect(merged).toHaveLength(23)
})

test('shows a new message first until the cache contains it', () => {
  // Without `lastMessageAt` a message counts as the most recent. Once cached with time 2, it sorts
  // below 3.
  const shown = [createSampleMessage('said'), createMessage('1', 1)]
  expect(getIds(mergeMainChat(shown, [createMessage('2', 2), createMessage('1', 1)]))).toEqual([
    'said',
    '2',
    '1',
  ])
  expect(
    getIds(
      mergeMainChat(shown, [
        createMessage('3', 3),
        createMessage('said', 2),
        createMessage('1', 1),
      ]),
    ),
  ).toEqual(['3', 'said', '1'])
  // An empty cache gives back the very same array.
  expect(mergeMainChat(shown, [])).toBe(shown)
})

test('starts the list again when the cache contains none of the shown messages', () => {
  const shown = createChat(20)
  const latest = createChat(100).slice(0, 40)
  // Ids 1 to 20 and 61 to 100 do not overlap, so the list restarts with the newest page, 100 to
  // 81.
  expect(getIds(mergeMainChat(shown, latest))).toEqual(getIds(latest.slice(0, 20)))
})

test('always ends a thread with its first message', () => {
  const firstMessage = createSampleMessage('head')
  const createReply = (_id: string, createdAt: number) => ({
    ...createSampleMessage(_id),
    createdAt,
  })
  expect(mergeThreadMessages(firstMessage, [], [])).toEqual([firstMessage])
  const shown = [createReply('2', 2)]
  const cached = [
    { ...createReply('3', 3) },
    { ...createReply('2', 2), text: 'kept' },
    { ...firstMessage, text: 'kept' },
  ]
  // The cached copy wins over the shown one with the same id.
  expect(
    mergeThreadMessages(firstMessage, shown, cached).map(({ _id, text }) => [_id, text]),
  ).toEqual([
    ['3', '3'],
    ['2', 'kept'],
    ['head', 'kept'],
  ])
})
