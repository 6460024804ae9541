import { type Language, SUPPORTED_LANGUAGE } from '@/core/constants'

export interface LanguageChoice {
  label: string
  value: Language
}

/** Not translated, so that users recognise their own language. */
const NAMES: Record<Language, string> = { en: 'English', vi: 'Tiếng Việt' }

export const LANGUAGE_DATA: readonly LanguageChoice[] = SUPPORTED_LANGUAGE.map((value) => ({
  label: NAMES[value],
  value,
}))
