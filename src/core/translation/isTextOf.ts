import { SUPPORTED_LANGUAGE } from '@/core/constants/languages'
import { normalizeText } from '@/core/reading/normalizeText'
import type { TranslationKey } from './keys'
import TranslateService from './TranslateService'

const toWords = (text: string) => normalizeText(text.replace(/[\s.,!?]+$/, ''))

/** Whether somebody has typed or said the text of a key, in whatever language: "thang nay!" */
export const isTextOf = (key: TranslationKey, said: string) =>
  SUPPORTED_LANGUAGE.some(
    (lng) => toWords(TranslateService.translate(key, { lng })) === toWords(said),
  )
