import { PERIOD_QUESTIONS } from '@/chat/act/periods'
import { getEditIntent } from '@/chat/reply/systemReply'
import type { MessageType } from '@/core/constants/messageTypes'
import { beginConversation, passStep, runningIn } from '@/core/store/conversations'
import { getChatBusinessWatchman } from '@/core/store/selectors/chat'
import { updateChatBusinessWatchman } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import type { ChatMessage, Conversation } from '@/core/types/chat'

/** What a question of the assistant's was asked for; tutorials and a group's reports bear its name. */
function wishBehind(question: MessageType): MessageType | undefined {
  if (question === 'TUTORIAL_SEND_MONEY') return 'SEND_MONEY'
  if (question === 'SELECT_RECIPIENT_SEND_MONEY') return 'SEND_MONEY'
  if (question === 'TUTORIAL_ADD_INCOME' || question === 'TUTORIAL_ADD_EXPENSE') return question
  if (!question.endsWith('_SELECT_PERIOD')) return undefined
  const wishes = Object.keys(PERIOD_QUESTIONS) as (keyof typeof PERIOD_QUESTIONS)[]
  return wishes.find((wish) => PERIOD_QUESTIONS[wish] === question) ?? question
}

/**
 * What runs in a thread as its next message is sent. Once the chat was closed, or on another device of the
 * user's, nothing does: there the question that stands last begins the conversation again.
 */
export function resumeConversation(threadId: string, last?: ChatMessage): Conversation | null {
  const running = runningIn(threadId, getChatBusinessWatchman(store.getState()))
  const wish = last?.type && (getEditIntent(last) ?? wishBehind(last.type))
  const begun = !running && wish && beginConversation(wish, threadId)
  if (!begun) return running
  // Who is asked for the recipient has said how much was sent: another amount is a bill.
  const resumed = passStep(begun, last.type)
  store.dispatch(updateChatBusinessWatchman(resumed))
  return resumed
}
