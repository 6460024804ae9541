import type { MessageType } from '@/core/constants/messageTypes'
import type { Conversation, ConversationStep } from '@/core/types/chat'

interface ConversationTemplate extends Conversation {
  steps: ConversationStep[]
}

const createTemplate = (name: MessageType, ...types: MessageType[]): ConversationTemplate => ({
  name,
  steps: types.map((type) => ({ type, passed: false })),
})

/**
 * Templates for conversations that take several messages. For example, the user asks for a list and then selects a
 * period. A message of a step's type completes the step.
 */
export const CHAT_BUSINESS_STEP: readonly ConversationTemplate[] = [
  createTemplate('LIST_EXPENSE', 'LIST_EXPENSE', 'LIST_EXPENSE_SELECT_PERIOD'),
  createTemplate('LIST_INCOME', 'LIST_INCOME', 'LIST_INCOME_SELECT_PERIOD'),
  createTemplate('LIST_SEND_MONEY', 'LIST_SEND_MONEY', 'LIST_SEND_MONEY_SELECT_PERIOD'),
  createTemplate('LIST', 'LIST', 'LIST_TRANSACTION_SELECT_PERIOD'),
  createTemplate('REPORT_TRANSACTIONS', 'REPORT_TRANSACTIONS', 'REPORT_TRANSACTION_SELECT_PERIOD'),
  createTemplate('UPDATE', 'UPDATE', 'LIST_TRANSACTION_SELECT_PERIOD'),
  createTemplate('DELETE', 'DELETE', 'LIST_TRANSACTION_SELECT_PERIOD'),
  createTemplate('SEND_MONEY', 'INPUT_MONEY', 'SELECT_RECIPIENT_SEND_MONEY'),
  createTemplate('TUTORIAL_ADD_EXPENSE', 'INPUT_MONEY', 'SPLIT_BILL'),
  createTemplate('REPORT_EXPENSE_SELECT_PERIOD', 'REPORT_EXPENSE_SELECT_PERIOD', 'REPORT_EXPENSE'),
  createTemplate(
    'REPORT_PAID_BY_YOU_SELECT_PERIOD',
    'REPORT_PAID_BY_YOU_SELECT_PERIOD',
    'REPORT_PAID_BY_YOU',
  ),
  createTemplate(
    'REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD',
    'REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD',
    'REPORT_OTHER_PAID_FOR_YOU',
  ),
  createTemplate(
    'REPORT_SEND_MONEY_SELECT_PERIOD',
    'REPORT_SEND_MONEY_SELECT_PERIOD',
    'REPORT_SEND_MONEY',
  ),
  createTemplate(
    'REPORT_MONEY_RECEIVED_SELECT_PERIOD',
    'REPORT_MONEY_RECEIVED_SELECT_PERIOD',
    'REPORT_MONEY_RECEIVED',
  ),
  createTemplate('TUTORIAL_ADD_INCOME', 'TUTORIAL_ADD_INCOME'),
]

const markPassed = (step: ConversationStep): ConversationStep => ({ ...step, passed: true })

/**
 * Starts the conversation that begins with a message of this type, and marks its first step as completed. Returns
 * undefined for types that do not start a conversation.
 */
export function createConversation(type: string, threadId: string): Conversation | undefined {
  const template = CHAT_BUSINESS_STEP.find(({ name }) => name === type)
  if (!template) return undefined
  const steps = template.steps.map((step, index) => (index === 0 ? markPassed(step) : step))
  return { ...template, threadId, steps }
}

/** Marks a step as completed. Does nothing if the conversation has no such step. */
export function completeStep(conversation: Conversation, type: MessageType): Conversation {
  if (!conversation.steps) return conversation
  return {
    ...conversation,
    steps: conversation.steps.map((step) => (step.type === type ? markPassed(step) : step)),
  }
}

/**
 * Returns the current conversation if it belongs to the thread, otherwise null. A conversation without a `threadId`
 * was started by a card and belongs to every thread.
 */
export const getThreadConversation = (threadId: string, current: Conversation | null) =>
  current && (current.threadId ?? threadId) === threadId ? current : null
