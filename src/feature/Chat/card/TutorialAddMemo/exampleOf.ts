import type { TranslationKey } from '@/core/translation/keys'
import type { ProfileType } from '@/core/types/accountProfile'
import type { ChatPayloads } from '@/core/types/chatPayloads'

interface Place {
  profileType?: ProfileType
  /** The code of its main currency. */
  currency: string
}

/** How one may write what a tutorial is about. */
export function exampleOf(
  { transactionType, tutorialExample }: ChatPayloads['tutorial'],
  { profileType, currency }: Place,
): TranslationKey {
  if (profileType !== 'GROUP' || transactionType !== 'EXPENSE') return tutorialExample
  return currency === 'USD'
    ? 'messagesReply.exampleGroupAddExpense'
    : 'messagesReply.exampleGroupAddExpenseNotUSD'
}
