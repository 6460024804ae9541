import { getFailedMessages, getUndeliveredMessages } from '@/core/store/selectors/outbox'
import {
  markProcessingFailed,
  removeUndeliveredMessage,
  removeUnprocessedMessage,
} from '@/core/store/slices/outbox'
import { persistor, store } from '@/core/store/store'

const findInOutbox = (messageId: string) =>
  getUndeliveredMessages(store.getState()).find(({ message }) => message._id === messageId)

/** Returns a message that could not be sent or processed, so that the user can send it again. */
export const findFailedMessage = (messageId: string) =>
  getFailedMessages(store.getState()).find(({ message }) => message._id === messageId)?.message

/**
 * Whether the assistant may process a message in the given profile. Returns false if the user sent it in another
 * profile.
 */
export function canProcessInProfile(messageId: string, accountProfileId: string) {
  const { unanswered } = store.getState().outbox
  const entry = unanswered.find(({ message }) => message._id === messageId)
  return !entry?.accountProfileId || entry.accountProfileId === accountProfileId
}

/** Resolves to true when the server has received a message, or to false when sending it has failed. */
export function waitUntilReceived(messageId: string): Promise<boolean> {
  return new Promise((resolve) => {
    const check = () => {
      const pending = findInOutbox(messageId)
      if (pending?.isSending) return
      unsubscribe()
      resolve(pending === undefined)
    }
    const unsubscribe = store.subscribe(check)
    check()
  })
}

/** Resolves to true when a message has been processed, or to false when it has failed. */
export function waitUntilProcessed(messageId: string): Promise<boolean> {
  return new Promise((resolve) => {
    const check = () => {
      const { unanswered } = store.getState().outbox
      const pending = unanswered.find(({ message }) => message._id === messageId)
      if (pending?.isSending) return
      unsubscribe()
      resolve(pending === undefined)
    }
    const unsubscribe = store.subscribe(check)
    check()
  })
}

/** Removes a message from the outbox, so that it is no longer sent or processed. */
export function removeOutboxMessage(messageId: string) {
  store.dispatch(removeUndeliveredMessage(messageId))
  store.dispatch(removeUnprocessedMessage(messageId))
}

/** The ids of the messages that this browser tab has sent. All tabs share the outbox. */
const sentIds = new Set<string>()

export const markAsSentInThisTab = (messageId: string) => sentIds.add(messageId)

/** Returns the id of the last message from this browser tab that satisfies `isMatch`. */
export const findLastSentInThisTab = (isMatch: (messageId: string) => boolean) =>
  [...sentIds].findLast(isMatch)

/** Marks this browser tab's pending messages as failed before the tab closes. Other tabs can then send them again. */
export function markMessagesFromThisTabAsFailed() {
  const { messages, unanswered } = store.getState().outbox
  for (const { message } of [...messages, ...unanswered]) {
    if (sentIds.has(message._id)) store.dispatch(markProcessingFailed(message._id))
  }
  persistor.flush()
}
