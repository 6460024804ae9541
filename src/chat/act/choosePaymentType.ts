import { TUTORIALS } from '@/chat/reply/tutorials'
import { findClearDirection } from '@/core/analysis/findDirection'
import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '@/core/constants/categories'
import type { Conversation } from '@/core/types/chat'

export type PaymentType = 'EXPENSE' | 'INCOME'

const CATEGORIES = { EXPENSE: EXPENSE_CATEGORIES, INCOME: INCOME_CATEGORIES }

function getCurrentTutorial(conversation: Conversation | null) {
  const name = conversation?.name
  const isPaymentTutorial = name === 'TUTORIAL_ADD_EXPENSE' || name === 'TUTORIAL_ADD_INCOME'
  return isPaymentTutorial ? TUTORIALS[name] : undefined
}

interface Payment {
  text: string
  /** The type that the app's own analysis found. */
  localType: PaymentType
  /** The type that the server found. Empty if the server was not asked or found no type. */
  serverType?: string | null
  conversation: Conversation | null
  isOnServer: boolean
}

/**
 * Decides whether a payment is income or an expense. Clear words win: "bought groceries" is an expense even during
 * the tutorial "Add Income". For other texts, the tutorial and the server's analysis may disagree. The tutorial then
 * wins in server ledgers, and the analysis in local ledgers.
 */
export function choosePaymentType({
  text,
  localType,
  serverType,
  conversation,
  isOnServer,
}: Payment): PaymentType {
  const tutorialType = getCurrentTutorial(conversation)?.transactionType
  const foundType = serverType === 'INCOME' || serverType === 'EXPENSE' ? serverType : undefined
  const fallback = isOnServer ? (tutorialType ?? foundType) : (foundType ?? tutorialType)
  return findClearDirection(text) ?? fallback ?? localType
}

/** Returns the given category, or the type's default category if the given one does not belong to the type. */
export const getCategoryOrDefault = (type: PaymentType, category?: string | null): string =>
  (CATEGORIES[type].find(({ key }) => key === category) ?? CATEGORIES[type][0]).key
