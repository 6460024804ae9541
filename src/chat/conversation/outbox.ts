import { getOutbox, getUnsent } from '@/core/store/selectors/outbox'
import { leaveUnanswered, markAnswered, takeFromOutbox } from '@/core/store/slices/outbox'
import { persistor, store } from '@/core/store/store'

const find = (messageId: string) =>
  getOutbox(store.getState()).find(({ message }) => message._id === messageId)

/** As the user said it, if it waits for the user to send it again. The server keeps no more than its words. */
export const findLeftBehind = (messageId: string) =>
  getUnsent(store.getState()).find(({ message }) => message._id === messageId)?.message

/** Whether it may be acted on in a profile: no other than the one in which it was said, if it was in one. */
export function isForProfile(messageId: string, accountProfileId: string) {
  const { unanswered } = store.getState().outbox
  const said = unanswered.find(({ message }) => message._id === messageId)
  return !said?.accountProfileId || said.accountProfileId === accountProfileId
}

/** Answers whether a message has arrived, as soon as that is known. */
export function hasArrived(messageId: string): Promise<boolean> {
  return new Promise((resolve) => {
    const look = () => {
      const outgoing = find(messageId)
      if (outgoing?.isSending) return
      stop()
      resolve(outgoing === undefined)
    }
    const stop = store.subscribe(look)
    look()
  })
}

/** Resolves once a message has been acted on, or has failed. Resolves to false if it failed. */
export function isActedOn(messageId: string): Promise<boolean> {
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

/** It is neither sent nor acted on any more. */
export function dropSaid(messageId: string) {
  store.dispatch(takeFromOutbox(messageId))
  store.dispatch(markAnswered(messageId))
}

/** What was said in this tab of a browser. The outbox also holds what others are sending. */
const saidHere = new Set<string>()

export const noteSaidHere = (messageId: string) => saidHere.add(messageId)

/** Returns the last message that fits, of those that were sent in this browser tab. */
export const findLastSentHere = (fits: (messageId: string) => boolean) =>
  [...saidHere].findLast(fits)

/** The tab closes, and nobody goes on with what it has on its way: the others offer to send it again. */
export function leaveWhatWasSaidHere() {
  const { messages, unanswered } = store.getState().outbox
  for (const { message } of [...messages, ...unanswered]) {
    if (saidHere.has(message._id)) store.dispatch(leaveUnanswered(message._id))
  }
  persistor.flush()
}
