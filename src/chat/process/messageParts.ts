import type { IntentType, MessagePart } from '@/chat/understand/intents'
import { MESSAGE_SKIP_ACTION } from '@/chat/understand/quickActions'
import { TIME_LIST } from '@/core/constants/dateRanges'
import { GROUP_REPORT_CHAT_TYPE } from '@/core/constants/groupReports'
import type { ChatMessage } from '@/core/types/chat'

/** The texts that cards send when the user selects a period or a report. */
const CHOICES = new Set<string>([...TIME_LIST, ...GROUP_REPORT_CHAT_TYPE].map(({ label }) => label))

/**
 * Removes the labels of card buttons from the parts of a message. The cards handle them, so the assistant must not
 * reply.
 */
export const removeButtonLabels = (entries: MessagePart[] | null) =>
  (entries ?? []).filter(({ message }) => !MESSAGE_SKIP_ACTION.includes(message))

/** Returns the parameters that a card has added to a message. */
export const getCardParams = (message: ChatMessage) =>
  message.type ? undefined : message.payload?.params

/** Whether the card that sent a message has already done what it says, so that the assistant must not reply. */
export function isHandledByCard(message: ChatMessage) {
  const { isUserProfileName, isDoneByCard } = getCardParams(message) ?? {}
  return isUserProfileName === true || isDoneByCard === true
}

/**
 * Whether all parts of a message have one of the given intents. Returns false for a selection on a card, such as
 * "this month", which the analysis would classify as small talk.
 */
export const hasOnlyIntents = (parts: MessagePart[], intents: readonly IntentType[]) =>
  parts.length > 0 &&
  parts.every(
    ({ message, actions: [first] }) =>
      first !== undefined && intents.includes(first.type) && !CHOICES.has(message),
  )
