import type { MessageType } from '@/core/constants/messageTypes'
import type { Conversation, ConversationStep } from '@/core/types/chat'

interface Course extends Conversation {
  steps: ConversationStep[]
}

const conversation = (name: MessageType, ...types: MessageType[]): Course => ({
  name,
  steps: types.map((type) => ({ type, passed: false })),
})

/** What each conversation of several turns asks for, in order. */
export const CHAT_BUSINESS_STEP: readonly Course[] = [
  conversation('LIST_EXPENSE', 'LIST_EXPENSE', 'LIST_EXPENSE_SELECT_PERIOD'),
  conversation('LIST_INCOME', 'LIST_INCOME', 'LIST_INCOME_SELECT_PERIOD'),
  conversation('LIST_SEND_MONEY', 'LIST_SEND_MONEY', 'LIST_SEND_MONEY_SELECT_PERIOD'),
  conversation('LIST', 'LIST', 'LIST_TRANSACTION_SELECT_PERIOD'),
  conversation('REPORT_TRANSACTIONS', 'REPORT_TRANSACTIONS', 'REPORT_TRANSACTION_SELECT_PERIOD'),
  conversation('UPDATE', 'UPDATE', 'LIST_TRANSACTION_SELECT_PERIOD'),
  conversation('DELETE', 'DELETE', 'LIST_TRANSACTION_SELECT_PERIOD'),
  conversation('SEND_MONEY', 'INPUT_MONEY', 'SELECT_RECIPIENT_SEND_MONEY'),
  conversation('TUTORIAL_ADD_EXPENSE', 'INPUT_MONEY', 'SPLIT_BILL'),
  conversation('REPORT_EXPENSE_SELECT_PERIOD', 'REPORT_EXPENSE_SELECT_PERIOD', 'REPORT_EXPENSE'),
  conversation(
    'REPORT_PAID_BY_YOU_SELECT_PERIOD',
    'REPORT_PAID_BY_YOU_SELECT_PERIOD',
    'REPORT_PAID_BY_YOU',
  ),
  conversation(
    'REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD',
    'REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD',
    'REPORT_OTHER_PAID_FOR_YOU',
  ),
  conversation(
    'REPORT_SEND_MONEY_SELECT_PERIOD',
    'REPORT_SEND_MONEY_SELECT_PERIOD',
    'REPORT_SEND_MONEY',
  ),
  conversation(
    'REPORT_MONEY_RECEIVED_SELECT_PERIOD',
    'REPORT_MONEY_RECEIVED_SELECT_PERIOD',
    'REPORT_MONEY_RECEIVED',
  ),
  conversation('TUTORIAL_ADD_INCOME', 'TUTORIAL_ADD_INCOME'),
]

const pass = (step: ConversationStep): ConversationStep => ({ ...step, passed: true })

/** The conversation that a message of this kind begins, its first step passed; most begin none. */
export function beginConversation(type: string, threadId: string): Conversation | undefined {
  const found = CHAT_BUSINESS_STEP.find(({ name }) => name === type)
  if (!found) return undefined
  const steps = found.steps.map((step, index) => (index === 0 ? pass(step) : step))
  return { ...found, threadId, steps }
}

/** A step that the conversation does not have leaves it as it is. */
export function passStep(running: Conversation, type: MessageType): Conversation {
  if (!running.steps) return running
  return {
    ...running,
    steps: running.steps.map((step) => (step.type === type ? pass(step) : step)),
  }
}

/** What runs in a thread. A card may begin a conversation without naming one: that goes on anywhere. */
export const runningIn = (threadId: string, running: Conversation | null) =>
  running && (running.threadId ?? threadId) === threadId ? running : null
