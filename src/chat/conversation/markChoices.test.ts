/*
 * Checks where a list of transactions gets its action from: the question before it, or the user's
 * own request. Threads are newest first, so what came before has a higher index.
 */
import type { ChatMessage } from '@/core/types/chat'
import { sampleMessage } from '@/test/samples'
import { markChoices } from './markChoices'

const question = (text: string) =>
  ({ ...sampleMessage(text), type: 'LIST_TRANSACTION_SELECT_PERIOD' }) as ChatMessage
const list = { ...sampleMessage('list'), type: 'LIST_TRANSACTION', payload: {} } as ChatMessage

test('marks only the list that follows the question for a transaction to edit', () => {
  const editQuestion = question('chat.periodEdit')
  const thread = [list, question('chat.periodShow'), list, sampleMessage('today'), editQuestion]
  // The list at index 2 meets the edit question first, the one at index 0 the question about
  // showing.
  expect(markChoices(thread, true).map(({ action }) => action)).toEqual([
    undefined,
    undefined,
    'UPDATE',
    undefined,
    undefined,
  ])
})

test('marks a list when the request to delete a transaction already named the period', () => {
  const thread = [list, sampleMessage('xoá dừa 22k hôm nay')]
  expect(markChoices(thread, true)[0]?.action).toBe('DELETE')
  expect(markChoices(thread, false)[0]?.action).toBeUndefined()
  // The nearest thing said is now "today", which hides the older request.
  expect(markChoices([list, sampleMessage('today'), ...thread], true)[0]?.action).toBeUndefined()
})
