import type { CardKind } from '@/core/constants/cardKinds'
import type { TranslationKey } from '@/core/translation/keys'
import type { ProfileType } from '@/core/types/accountProfile'
import type { CardMessage } from '@/core/types/chat'

/** Who hears the chat, and how words and money are told that person. */
export interface Listener {
  userId: string
  /** Of the selected profile. */
  profileType?: ProfileType
  /** The code of its main currency. */
  currency: string
  t: (key: TranslationKey, values?: Record<string, string>) => string
  tText: (text: string) => string
  write: (amount: number, currency?: string) => string
}

/** One after the other, with a pause between them. What is empty is left out. */
export type Said = (string | null | undefined)[]

/** What a card tells somebody who does not see it. The text above the card has been heard before. */
export type Say<Kind extends CardKind> = (message: CardMessage<Kind>, listener: Listener) => Said
