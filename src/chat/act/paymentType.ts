import { TUTORIALS } from '@/chat/reply/tutorials'
import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '@/core/constants/categories'
import type { Conversation } from '@/core/types/chat'

export type PaymentType = 'EXPENSE' | 'INCOME'

const CATEGORIES = { EXPENSE: EXPENSE_CATEGORIES, INCOME: INCOME_CATEGORIES }

function runningTutorial(conversation: Conversation | null) {
  const name = conversation?.name
  const isOfPayments = name === 'TUTORIAL_ADD_EXPENSE' || name === 'TUTORIAL_ADD_INCOME'
  return isOfPayments ? TUTORIALS[name] : undefined
}

interface Payment {
  /** As the rules of the device read it. */
  said: PaymentType
  /** As the server reads it, if it was asked and the words tell. */
  analyzed?: string | null
  conversation: Conversation | null
  isOnServer: boolean
}

/**
 * Whether money came or went. A running tutorial decides what the words leave open, and on the server's
 * profiles whatever they say.
 */
export function choosePaymentType({
  said,
  analyzed,
  conversation,
  isOnServer,
}: Payment): PaymentType {
  const taught = runningTutorial(conversation)?.transactionType
  const read = analyzed === 'INCOME' || analyzed === 'EXPENSE' ? analyzed : undefined
  return (isOnServer ? (taught ?? read) : (read ?? taught)) ?? said
}

/** The category that was read, unless it is one of the other type. */
export const chooseCategory = (type: PaymentType, read?: string | null): string =>
  (CATEGORIES[type].find(({ key }) => key === read) ?? CATEGORIES[type][0]).key
