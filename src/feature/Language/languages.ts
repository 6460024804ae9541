import { type Language, SUPPORTED_LANGUAGE } from '@/core/constants'

export interface LanguageChoice {
  label: string
  value: Language
}

/** Each language calls itself by its own name, whatever the interface speaks. */
const NAMES: Record<Language, string> = { en: 'English', vi: 'Tiếng Việt' }

export const LANGUAGE_DATA: readonly LanguageChoice[] = SUPPORTED_LANGUAGE.map((value) => ({
  label: NAMES[value],
  value,
}))
