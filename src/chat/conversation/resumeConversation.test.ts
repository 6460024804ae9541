/*
 * Checks which conversation the next message continues, with and without one in the store. The
 * cases share the global store, and a restored conversation is written to it, so the tests set or
 * clear it before they call the function.
 */
import type { MessageType } from '@/core/constants/messageTypes'
import { clearChatBusinessWatchman, updateChatBusinessWatchman } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import type { ChatMessage, Conversation } from '@/core/types/chat'
import { createSampleMessage } from '@/test/samples'
import { resumeConversation } from './resumeConversation'

const createMessage = (type: MessageType) =>
  ({ ...createSampleMessage('1'), type, payload: undefined }) as ChatMessage

// A stored conversation of thread "t" wins over the question, while one of "another" is ignored.
// No intent in PERIOD_QUESTIONS has REPORT_SEND_MONEY_SELECT_PERIOD as its question, so that type
// itself is the name.
test.each<[MessageType, Conversation | null, MessageType | undefined]>([
  ['LIST_TRANSACTION_SELECT_PERIOD', null, 'LIST'],
  ['LIST_TRANSACTION_SELECT_PERIOD', { name: 'DELETE', threadId: 't' }, 'DELETE'],
  ['LIST_EXPENSE_SELECT_PERIOD', { name: 'LIST', threadId: 'another' }, 'LIST_EXPENSE'],
  ['REPORT_SEND_MONEY_SELECT_PERIOD', null, 'REPORT_SEND_MONEY_SELECT_PERIOD'],
  ['TUTORIAL_SEND_MONEY', null, 'SEND_MONEY'],
  ['SELECT_RECIPIENT_SEND_MONEY', null, 'SEND_MONEY'],
  ['TUTORIAL_ADD_INCOME', null, 'TUTORIAL_ADD_INCOME'],
  // A reply, not a question.
  ['LIST_EXPENSE', null, undefined],
])('after %s with the conversation %j, continues %s', (type, current, name) => {
  store.dispatch(current ? updateChatBusinessWatchman(current) : clearChatBusinessWatchman())
  expect(resumeConversation('t', createMessage(type))?.name).toBe(name)
})

test.each([
  ['TUTORIAL_SEND_MONEY', true],
  ['SELECT_RECIPIENT_SEND_MONEY', false],
] as const)('after %s, waits for the amount of a transfer: %s', (type, isAwaited) => {
  store.dispatch(clearChatBusinessWatchman())
  const steps = resumeConversation('t', createMessage(type))?.steps
  // False means that all steps have passed. Without a conversation the value would be undefined,
  // and the case would fail.
  expect(steps?.some(({ passed }) => !passed)).toBe(isAwaited)
})
