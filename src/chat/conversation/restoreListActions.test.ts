/*
 * Checks which transaction lists get their action back from the messages before them. Threads are
 * written newest first, so what led to a list stands after it in the array.
 */
import type { ChatMessage } from '@/core/types/chat'
import { createSampleMessage } from '@/test/samples'
import { restoreListActions } from './restoreListActions'

const question = (text: string) =>
  ({ ...createSampleMessage(text), type: 'LIST_TRANSACTION_SELECT_PERIOD' }) as ChatMessage
/**
 * The empty payload is needed, because a list without a payload is returned unchanged, with no
 * action.
 */
const list = {
  ...createSampleMessage('list'),
  type: 'LIST_TRANSACTION',
  payload: {},
} as ChatMessage

test('marks only the list that follows the question for a transaction to edit', () => {
  const editQuestion = question('chat.periodEdit')
  const thread = [
    list,
    question('chat.periodShow'),
    list,
    createSampleMessage('today'),
    editQuestion,
  ]
  expect(restoreListActions(thread, true).map(({ action }) => action)).toEqual([
    undefined,
    undefined,
    'UPDATE',
    undefined,
    undefined,
  ])
})

test('marks a list when the request to delete a transaction already named the period', () => {
  const thread = [list, createSampleMessage('xoá dừa 22k hôm nay')]
  expect(restoreListActions(thread, true)[0]?.action).toBe('DELETE')
  expect(restoreListActions(thread, false)[0]?.action).toBeUndefined()
  // The nearest earlier request decides: for the newest list it is "today", not the older
  // deletion.
  expect(
    restoreListActions([list, createSampleMessage('today'), ...thread], true)[0]?.action,
  ).toBeUndefined()
})
