import type { CardKind } from '@/core/constants/cardKinds'
import type { TranslationKey } from '@/core/translation/keys'
import type { ProfileType } from '@/core/types/accountProfile'
import type { CardMessage } from '@/core/types/chat'

/** The data and formatting functions for creating the texts that screen readers announce. */
export interface SpokenTextContext {
  userId: string
  /** The type of the selected profile. */
  profileType?: ProfileType
  /** The code of the profile's main currency. */
  currency: string
  t: (key: TranslationKey, values?: Record<string, string>) => string
  tText: (text: string) => string
  formatAmount: (amount: number, currency?: string) => string
}

/** Texts that are announced one after another, with a pause between them. Empty texts are skipped. */
export type SpokenTexts = (string | null | undefined)[]

/** Returns what screen readers announce for a card, after the text above the card. */
export type SpokenTextBuilder<Kind extends CardKind> = (
  message: CardMessage<Kind>,
  context: SpokenTextContext,
) => SpokenTexts
