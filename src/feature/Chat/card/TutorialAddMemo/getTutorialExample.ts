import type { TranslationKey } from '@/core/translation/keys'
import type { ProfileType } from '@/core/types/accountProfile'
import type { ChatPayloads } from '@/core/types/chatPayloads'

interface ProfileDetails {
  profileType?: ProfileType
  /** The code of the profile's main currency. */
  currency: string
}

/** Returns the translation key of the example message in a tutorial. */
export function getTutorialExample(
  { transactionType, tutorialExample }: ChatPayloads['tutorial'],
  { profileType, currency }: ProfileDetails,
): TranslationKey {
  if (profileType !== 'GROUP' || transactionType !== 'EXPENSE') return tutorialExample
  return currency === 'USD'
    ? 'messagesReply.exampleGroupAddExpense'
    : 'messagesReply.exampleGroupAddExpenseNotUSD'
}
