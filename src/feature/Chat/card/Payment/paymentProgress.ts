import { useSyncExternalStore } from 'react'

/** The progress of a payment that the user has confirmed on a card. */
interface PaymentProgress {
  /** Whether the payment is being sent or has been recorded. */
  isPaid?: boolean
  /** Whether the request has failed. The user can then try again. */
  hasFailed?: boolean
}

/**
 * The progress of each payment, by the id of its message. It is stored outside the cards, because
 * the user can close a thread and open it again during the request.
 */
const payments = new Map<string, PaymentProgress>()
const listeners = new Set<() => void>()

const NO_PROGRESS: PaymentProgress = {}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

export const getPaymentProgress = (cardId: string) => payments.get(cardId) ?? NO_PROGRESS

export function setPaymentProgress(cardId: string, progress: PaymentProgress) {
  payments.set(cardId, progress)
  for (const notify of listeners) notify()
}

export const usePaymentProgress = (cardId: string) =>
  useSyncExternalStore(subscribe, () => getPaymentProgress(cardId))
