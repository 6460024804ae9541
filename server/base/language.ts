/*
 * Turns a text into a supported language. Matches exactly; unknown, null or missing texts give
 * `DEFAULT_LANG`.
 */
import {
  DEFAULT_LANG,
  type Language,
  SUPPORTED_LANGUAGE,
} from '../../src/core/constants/languages.ts'

export const readLanguage = (text: string | null | undefined): Language =>
  SUPPORTED_LANGUAGE.find((language) => language === text) ?? DEFAULT_LANG
