/*
 * Checks how the shown messages of a main chat or a thread are combined with the cached ones. The
 * number given to a sample is both its id and its time, so the expected order can be read from the
 * ids.
 */
import type { ChatMessage } from '@/core/types/chat'
import { sampleMessage } from '@/test/samples'
import { mergeMain, mergeThread, nextPage } from './shownMessages'

/** A message whose thread was last active at that time. */
const active = (_id: string, lastMessageAt: number): ChatMessage => ({
  ...sampleMessage(_id),
  lastMessageAt,
})
const idsOf = (messages: ChatMessage[]) => messages.map(({ _id }) => _id)

/** The latest first: "60" is the newest. */
const chat = (length: number) =>
  Array.from({ length }, (_, index) => active(String(length - index), length - index))

test('pages of a chat follow each other to its end', () => {
  const cached = chat(65)
  let shown = nextPage(cached)
  const lengths = [shown.length]
  // The first page holds 20. The four loads add 20, 20, 5 and 0, as a load at the end of the chat
  // changes nothing.
  for (let load = 0; load < 4; load++) {
    shown = [...shown, ...nextPage(cached, shown)]
    lengths.push(shown.length)
  }
  expect(lengths).toEqual([20, 40, 60, 65, 65])
  expect(shown).toEqual(cached)
})

test('all that is new appears, what is older waits for its page, and threads come up as they are answered', () => {
  const cached = chat(50)
  const shown = nextPage(cached)
  const fresh = [active('52', 52), active('51', 51), ...cached]
  // The oldest message gets an answer at 53. It must be a new object, because the time of a
  // message is remembered per object.
  fresh[fresh.length - 1] = active('1', 53)
  const merged = idsOf(mergeMain(shown, fresh))
  expect(merged.slice(0, 4)).toEqual(['1', '52', '51', '50'])
  // The 20 shown ones, 50 to 31, are joined by 52, 51 and 1. Messages 30 to 2 are older than 31
  // and wait.
  expect(merged).toHaveLength(23)
})

test('what has just been said stands last, until it is kept', () => {
  const shown = [sampleMessage('said'), active('1', 1)]
  expect(idsOf(mergeMain(shown, [active('2', 2), active('1', 1)]))).toEqual(['said', '2', '1'])
  // The cached copy of "said" has the time 2, so it moves from the front to its place between 3
  // and 1.
  expect(idsOf(mergeMain(shown, [active('3', 3), active('said', 2), active('1', 1)]))).toEqual([
    '3',
    'said',
    '1',
  ])
  expect(mergeMain(shown, [])).toBe(shown)
})

test('after a long absence the list begins anew instead of with a gap', () => {
  const old = chat(20)
  // The cache holds 100 to 61 and the shown list 20 to 1. They share no message, so only the
  // newest page, 100 to 81, is left.
  const news = chat(100).slice(0, 40)
  expect(idsOf(mergeMain(old, news))).toEqual(idsOf(news.slice(0, 20)))
})

test('a thread ends with its first message, whatever else has come', () => {
  const head = sampleMessage('head')
  const reply = (_id: string, createdAt: number) => ({ ...sampleMessage(_id), createdAt })
  expect(mergeThread(head, [], [])).toEqual([head])
  const shown = [reply('2', 2)]
  // Both lists hold "2" and the head, and the cached copies win.
  const cached = [
    { ...reply('3', 3) },
    { ...reply('2', 2), text: 'kept' },
    { ...head, text: 'kept' },
  ]
  expect(mergeThread(head, shown, cached).map(({ _id, text }) => [_id, text])).toEqual([
    ['3', '3'],
    ['2', 'kept'],
    ['head', 'kept'],
  ])
})
