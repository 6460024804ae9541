import type { ChatMessage } from '@/core/types/chat'
import { sampleMessage } from '@/test/samples'
import { markChoices } from './markChoices'

const question = (text: string) =>
  ({ ...sampleMessage(text), type: 'LIST_TRANSACTION_SELECT_PERIOD' }) as ChatMessage
const list = { ...sampleMessage('list'), type: 'LIST_TRANSACTION', payload: {} } as ChatMessage

test('of the lists that the server writes, those are for choosing that were asked for it', () => {
  const ask = question('chat.periodEdit')
  const thread = [list, question('chat.periodShow'), list, sampleMessage('today'), ask]
  expect(markChoices(thread, true).map(({ action }) => action)).toEqual([
    undefined,
    undefined,
    'UPDATE',
    undefined,
    undefined,
  ])
})

test('a list is also for choosing when what was to be deleted has named the period', () => {
  const thread = [list, sampleMessage('xoá dừa 22k hôm nay')]
  expect(markChoices(thread, true)[0]?.action).toBe('DELETE')
  expect(markChoices(thread, false)[0]?.action).toBeUndefined()
  expect(markChoices([list, sampleMessage('today'), ...thread], true)[0]?.action).toBeUndefined()
})
