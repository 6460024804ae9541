import { useSyncExternalStore } from 'react'
import type { SplitMember } from '@/data/transaction/splitMembers'

/** What the user has made of a card that asks about a payment. */
interface PaymentDraft {
  /** Who shares a bill, and with how much. */
  members?: readonly SplitMember[]
  /** Who got money. */
  recipientId?: string
  /** It is recorded, or on its way. */
  isPaid?: boolean
  /** It could not be recorded, and can be tried again. */
  hasFailed?: boolean
}

/** By the ids of their messages. They outlast the cards: a thread can be left and opened again meanwhile. */
const drafts = new Map<string, PaymentDraft>()
const listeners = new Set<() => void>()

const NONE: PaymentDraft = {}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

export const draftOf = (cardId: string) => drafts.get(cardId) ?? NONE

export function changeDraft(cardId: string, changes: PaymentDraft) {
  drafts.set(cardId, { ...draftOf(cardId), ...changes })
  for (const tell of listeners) tell()
}

export const useDraft = (cardId: string) => useSyncExternalStore(subscribe, () => draftOf(cardId))
