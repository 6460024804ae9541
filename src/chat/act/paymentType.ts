import { TUTORIALS } from '@/chat/reply/tutorials'
import { TransactionAnalyzer } from '@/chat/understand/TransactionAnalyzer'
import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '@/core/constants/categories'
import type { TranslationKey } from '@/core/translation/keys'
import TranslateService from '@/core/translation/TranslateService'
import type { Conversation } from '@/core/types/chat'

export type PaymentType = 'EXPENSE' | 'INCOME'

const CATEGORIES = { EXPENSE: EXPENSE_CATEGORIES, INCOME: INCOME_CATEGORIES }

function runningTutorial(conversation: Conversation | null) {
  const name = conversation?.name
  const isOfPayments = name === 'TUTORIAL_ADD_EXPENSE' || name === 'TUTORIAL_ADD_INCOME'
  return isOfPayments ? TUTORIALS[name] : undefined
}

const wordsOf = (text: string) => TransactionAnalyzer.analyze(text)?.description.toLowerCase()

/** The amount may be another one. */
const isOneOf = (examples: TranslationKey, text: string) =>
  TranslateService.translateText(examples)
    .split('•')
    .some((example) => wordsOf(example) === wordsOf(text))

interface Payment {
  /** The part of the message that tells of it. */
  text: string
  /** As the rules of the device read it. */
  said: PaymentType
  /** As the server reads it, if it was asked. */
  analyzed?: string | null
  conversation: Conversation | null
  isOnServer: boolean
}

/**
 * Whether money came or went. On the server's profiles a running tutorial decides it. On the device the
 * analysis goes first, but for the tutorial's own examples: anywhere else "Stocks 100" were bought.
 */
export function choosePaymentType({
  text,
  said,
  analyzed,
  conversation,
  isOnServer,
}: Payment): PaymentType {
  const tutorial = runningTutorial(conversation)
  const read = analyzed === 'INCOME' || analyzed === 'EXPENSE' ? analyzed : undefined
  const isTaught = isOnServer || !read || (tutorial && isOneOf(tutorial.tutorialExample, text))
  return (isTaught && tutorial?.transactionType) || read || said
}

/** The category that was read, unless it is one of the other type. */
export const chooseCategory = (type: PaymentType, read?: string | null): string =>
  (CATEGORIES[type].find(({ key }) => key === read) ?? CATEGORIES[type][0]).key
