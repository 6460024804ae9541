import type { ChatMessage } from '@/core/types/chat'
import { sampleMessage } from '@/test/samples'
import {
  compareMessages,
  getDifferenceMessages,
  getIndexUnreadMessage,
  getUnreadCountByMessage,
  overrideMessages,
} from './messageLists'

const message = (_id: string, changes: Partial<ChatMessage> = {}) =>
  ({ ...sampleMessage(_id), ...changes }) as ChatMessage

test('a fresh list brings changed messages up to date and tells the new ones', () => {
  const current = [message('1'), message('2')]
  const changed = message('2', { text: 'changed' })
  const fresh = [message('3'), changed, message('1')]
  const merged = compareMessages(current, fresh)
  expect(merged).toEqual([message('1'), changed])
  expect(merged[0]).toBe(current[0])
  expect(getDifferenceMessages(fresh, merged)).toEqual([message('3')])
  expect(compareMessages(merged, fresh)).toBe(merged)
})

test('a list draws every message once, as its own', () => {
  const twice = [message('1', { isGlobal: true }), message('2'), message('1', { text: 'older' })]
  expect(overrideMessages(twice)).toEqual([message('1', { isGlobal: undefined }), message('2')])
})

const read = message('read')
const unread = message('unread', { isUnRead: true })
const answered = message('answered', { newThreadMessageCount: 2 })

test.each([
  ['above the oldest thread with news', [answered, read, answered, read], false, 2],
  ['nowhere without news', [read, read], false, -1],
  ['above the first message of a thread', [unread, unread, read], true, 2],
  ['nowhere in a thread that is all new', [unread, unread], true, -1],
])('the divider of new messages stands %s', (_, messages, isThread, index) => {
  expect(getIndexUnreadMessage(messages, isThread)).toBe(index)
})

test.each([
  [{ newThreadMessageCount: 3, threadMessageCount: 3 }, 3],
  [{ newThreadMessageCount: 2, threadMessageCount: 5 }, 3],
  [{ newThreadMessageCount: 2, threadMessageCount: 5, isUnRead: true }, 2],
])('%p has %i unread', (thread, count) => {
  expect(getUnreadCountByMessage(thread)).toBe(count)
})
