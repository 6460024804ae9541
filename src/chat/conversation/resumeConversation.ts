import { PERIOD_QUESTIONS } from '@/chat/act/periods'
import { getEditIntent } from '@/chat/reply/systemReply'
import type { MessageType } from '@/core/constants/messageTypes'
import { completeStep, createConversation, getThreadConversation } from '@/core/store/conversations'
import { getChatBusinessWatchman } from '@/core/store/selectors/chat'
import { updateChatBusinessWatchman } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import type { ChatMessage, Conversation } from '@/core/types/chat'

/**
 * Returns the user's intent that led the assistant to ask a question. Returns undefined if the type is not a
 * question.
 */
function findIntent(question: MessageType): MessageType | undefined {
  if (question === 'TUTORIAL_SEND_MONEY') return 'SEND_MONEY'
  if (question === 'SELECT_RECIPIENT_SEND_MONEY') return 'SEND_MONEY'
  if (question === 'TUTORIAL_ADD_INCOME' || question === 'TUTORIAL_ADD_EXPENSE') return question
  if (!question.endsWith('_SELECT_PERIOD')) return undefined
  const intents = Object.keys(PERIOD_QUESTIONS) as (keyof typeof PERIOD_QUESTIONS)[]
  return intents.find((intent) => PERIOD_QUESTIONS[intent] === question) ?? question
}

/**
 * Returns the conversation that the next message in a thread continues. The conversation is lost when the user closes
 * the chat or changes devices. In this case, it is restored from the last question in the thread.
 */
export function resumeConversation(
  threadId: string,
  lastMessage?: ChatMessage,
): Conversation | null {
  const current = getThreadConversation(threadId, getChatBusinessWatchman(store.getState()))
  const intent = lastMessage?.type && (getEditIntent(lastMessage) ?? findIntent(lastMessage.type))
  const started = !current && intent && createConversation(intent, threadId)
  if (!started) return current
  // When the assistant asks for the recipient of a transfer, it already knows the amount. Complete both steps, so
  // that a message with another amount counts as a new bill.
  const resumed = completeStep(started, lastMessage.type)
  store.dispatch(updateChatBusinessWatchman(resumed))
  return resumed
}
