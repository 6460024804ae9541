import { useSyncExternalStore } from 'react'

/** By the ids of their messages. They outlast the cards: a thread can be left and opened again meanwhile. */
const paid = new Set<string>()
const listeners = new Set<() => void>()

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

/** Whether the payment of a card is recorded, or on its way. */
export const isPaid = (cardId: string) => paid.has(cardId)

export function markPaid(cardId: string, isOn: boolean) {
  if (isOn) paid.add(cardId)
  else paid.delete(cardId)
  for (const tell of listeners) tell()
}

export const useIsPaid = (cardId: string) => useSyncExternalStore(subscribe, () => isPaid(cardId))
