import type { IntentType, MessageEntry } from '@/chat/understand/intents'
import { MESSAGE_SKIP_ACTION } from '@/chat/understand/quickActions'
import { TIME_LIST } from '@/core/constants/dateRanges'
import { GROUP_REPORT_CHAT_TYPE } from '@/core/constants/groupReports'
import type { ChatMessage } from '@/core/types/chat'

/** What cards send in the user's name when a period or a report is chosen. */
const CHOICES = new Set<string>([...TIME_LIST, ...GROUP_REPORT_CHAT_TYPE].map(({ label }) => label))

/** The parts of a message that want an answer; what a card's button says is acted on by the card. */
export const pickParts = (entries: MessageEntry[] | null) =>
  (entries ?? []).filter(({ message }) => !MESSAGE_SKIP_ACTION.includes(message))

export const paramsOf = (message: ChatMessage) =>
  message.type ? undefined : message.payload?.params

/** The card that has sent the message has acted on it: the assistant has nothing to answer. */
export function isSettled(message: ChatMessage) {
  const { isUserProfileName, isDoneByCard } = paramsOf(message) ?? {}
  return isUserProfileName === true || isDoneByCard === true
}

/** Whether nothing but one of these is asked for. A choice made on a card only reads as small talk. */
export const asksOnlyFor = (parts: MessageEntry[], intents: readonly IntentType[]) =>
  parts.length > 0 &&
  parts.every(
    ({ message, actions: [first] }) =>
      first !== undefined && intents.includes(first.type) && !CHOICES.has(message),
  )
