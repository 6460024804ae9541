import { useSyncExternalStore } from 'react'

/** What has come of a payment that a card asks about. */
interface Progress {
  /** It is recorded, or on its way. */
  isPaid?: boolean
  /** It could not be recorded, and can be tried again. */
  hasFailed?: boolean
}

/** By the ids of their messages. They outlast the cards: a thread can be left and opened again meanwhile. */
const payments = new Map<string, Progress>()
const listeners = new Set<() => void>()

const NONE: Progress = {}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

export const progressOf = (cardId: string) => payments.get(cardId) ?? NONE

export function noteProgress(cardId: string, progress: Progress) {
  payments.set(cardId, progress)
  for (const tell of listeners) tell()
}

export const useProgress = (cardId: string) =>
  useSyncExternalStore(subscribe, () => progressOf(cardId))
