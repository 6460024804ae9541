/*
 * Checks the list helpers of the chat on small hand-made lists, where the newest message comes
 * first.
 */
import type { ChatMessage } from '@/core/types/chat'
import { createSampleMessage } from '@/test/samples'
import {
  compareMessages,
  getDifferenceMessages,
  getIndexUnreadMessage,
  getUnreadCountByMessage,
  overrideMessages,
} from './messageLists'

const message = (_id: string, changes: Partial<ChatMessage> = {}) =>
  ({ ...createSampleMessage(_id), ...changes }) as ChatMessage

test('updates changed messages from a fresh list and finds the new ones', () => {
  const current = [message('1'), message('2')]
  const changed = message('2', { text: 'changed' })
  const fresh = [message('3'), changed, message('1')]
  const merged = compareMessages(current, fresh)
  expect(merged).toEqual([message('1'), changed])
  // An unchanged message must stay the same object, not just an equal one. The last check asks the
  // same of the whole list: a second comparison finds no change and returns its input.
  expect(merged[0]).toBe(current[0])
  expect(getDifferenceMessages(fresh, merged)).toEqual([message('3')])
  expect(compareMessages(merged, fresh)).toBe(merged)
})

test('removes duplicate messages and marks the rest as part of the list', () => {
  const duplicated = [
    message('1', { isGlobal: true }),
    message('2'),
    message('1', { text: 'older' }),
  ]
  // The first message with an id wins, so the one with the text "older" goes. No second argument
  // is passed, which clears `isGlobal`.
  expect(overrideMessages(duplicated)).toEqual([
    message('1', { isGlobal: undefined }),
    message('2'),
  ])
})

const read = message('read')
const unread = message('unread', { isUnRead: true })
const answered = message('answered', { newThreadMessageCount: 2 })

// The last match in a list is the oldest. In the first row, indexes 0 and 2 have unread replies,
// so the line belongs to 2.
test.each([
  ['above the oldest thread with unread replies', [answered, read, answered, read], false, 2],
  ['nowhere when everything has been read', [read, read], false, -1],
  ['above the oldest read message of a thread', [unread, unread, read], true, 2],
  ['nowhere in a thread that is completely unread', [unread, unread], true, -1],
])('shows the line for new messages %s', (_, messages, isThread, index) => {
  expect(getIndexUnreadMessage(messages, isThread)).toBe(index)
})

// With 2 of 5 messages new, the first message adds one, which makes 3. It adds nothing if all are
// new or if it is itself marked unread.
test.each([
  [{ newThreadMessageCount: 3, threadMessageCount: 3 }, 3],
  [{ newThreadMessageCount: 2, threadMessageCount: 5 }, 3],
  [{ newThreadMessageCount: 2, threadMessageCount: 5, isUnRead: true }, 2],
])('for %p, counts %i unread messages', (thread, count) => {
  expect(getUnreadCountByMessage(thread)).toBe(count)
})
