import type { IntentType, MessagePart } from '@/chat/understand/intents'
import { MESSAGE_SKIP_ACTION } from '@/chat/understand/quickActions'
import { TIME_LIST } from '@/core/constants/dateRanges'
import { GROUP_REPORT_CHAT_TYPE } from '@/core/constants/groupReports'
import type { ChatMessage } from '@/core/types/chat'

/** The labels that cards send as messages when the user selects a period or a report. */
const CHOICES = new Set<string>([...TIME_LIST, ...GROUP_REPORT_CHAT_TYPE].map(({ label }) => label))

/**
 * Removes parts of a message that are labels of card buttons. The assistant must not reply to them, because the cards
 * handle them.
 */
export const removeButtonLabels = (parts: MessagePart[] | null) =>
  (parts ?? []).filter(({ message }) => !MESSAGE_SKIP_ACTION.includes(message))

/** Returns the parameters that a card has added to a message. */
export const getCardParams = (message: ChatMessage) =>
  message.type ? undefined : message.payload?.params

/** Whether the card that sent a message has already carried out its request. If so, the assistant must not reply. */
export function isHandledByCard(message: ChatMessage) {
  const { isUserProfileName, isDoneByCard } = getCardParams(message) ?? {}
  return isUserProfileName === true || isDoneByCard === true
}

/**
 * Whether every part of a message has one of the given intents. Returns false if the user selected a period or a
 * report on a card, because the analysis would mistake its label, such as "this month", for small talk.
 */
export const hasOnlyIntents = (parts: MessagePart[], intents: readonly IntentType[]) =>
  parts.length > 0 &&
  parts.every(
    ({ message, actions: [first] }) =>
      first !== undefined && intents.includes(first.type) && !CHOICES.has(message),
  )
