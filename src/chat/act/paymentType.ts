import { TUTORIALS } from '@/chat/reply/tutorials'
import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '@/core/constants/categories'
import { findClearDirection } from '@/core/reading/directionOf'
import type { Conversation } from '@/core/types/chat'

export type PaymentType = 'EXPENSE' | 'INCOME'

const CATEGORIES = { EXPENSE: EXPENSE_CATEGORIES, INCOME: INCOME_CATEGORIES }

function runningTutorial(conversation: Conversation | null) {
  const name = conversation?.name
  const isOfPayments = name === 'TUTORIAL_ADD_EXPENSE' || name === 'TUTORIAL_ADD_INCOME'
  return isOfPayments ? TUTORIALS[name] : undefined
}

interface Payment {
  text: string
  /** As the rules of the device read it. */
  said: PaymentType
  /** As the server reads it, if it was asked and the words tell. */
  analyzed?: string | null
  conversation: Conversation | null
  isOnServer: boolean
}

/**
 * Whether money came or went. A running tutorial decides what the words leave open: "bought groceries" is no
 * income after "Add Income" either. What the server makes of other words counts for less than the tutorial only in
 * the profiles that it keeps.
 */
export function choosePaymentType({
  text,
  said,
  analyzed,
  conversation,
  isOnServer,
}: Payment): PaymentType {
  const taught = runningTutorial(conversation)?.transactionType
  const read = analyzed === 'INCOME' || analyzed === 'EXPENSE' ? analyzed : undefined
  const open = isOnServer ? (taught ?? read) : (read ?? taught)
  return findClearDirection(text) ?? open ?? said
}

/** The category that was read, unless it is one of the other type. */
export const chooseCategory = (type: PaymentType, read?: string | null): string =>
  (CATEGORIES[type].find(({ key }) => key === read) ?? CATEGORIES[type][0]).key
