import { normalizeText } from '@/core/analysis/normalizeText'
import { SUPPORTED_LANGUAGE } from '@/core/constants/languages'
import type { TranslationKey } from './keys'
import TranslateService from './TranslateService'

const normalize = (text: string) => normalizeText(text.replace(/[\s.,!?]+$/, ''))

/**
 * Whether the user's text is the translation of a key in any supported language. Ignores punctuation at the
 * end.
 */
export const isTranslationOf = (key: TranslationKey, typedText: string) =>
  SUPPORTED_LANGUAGE.some(
    (lng) => normalize(TranslateService.translate(key, { lng })) === normalize(typedText),
  )
