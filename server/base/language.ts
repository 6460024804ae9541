import { DEFAULT_LANG, type Language } from '../../src/core/constants/languages.ts'

export const readLanguage = (text: string | null | undefined): Language =>
  text === 'vi' ? 'vi' : DEFAULT_LANG
