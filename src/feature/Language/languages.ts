import type { Language } from '@/core/constants'

export interface LanguageChoice {
  label: string
  value: Language
}

/** Each language calls itself by its own name, whatever the interface speaks. */
export const LANGUAGE_DATA: readonly [LanguageChoice, ...LanguageChoice[]] = [
  { label: 'English', value: 'en' },
  { label: 'Tiếng Việt', value: 'vi' },
]
