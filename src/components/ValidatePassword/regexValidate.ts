import { VIETNAMESE, WHITE_SPACE } from '@/components/validation/patterns'
import TranslateService from '@/core/translation/TranslateService'

/**
 * Returns the error message for an invalid password. Spaces and Vietnamese letters have their own messages,
 * because users often type them by accident.
 */
export function regexValidate(password: string, defaultMessage = ''): string {
  if (WHITE_SPACE.test(password)) return TranslateService.translate('error.notSpace')
  // Combines letters and accents, because some keyboards enter them as separate characters.
  if (VIETNAMESE.test(password.normalize('NFC'))) {
    return TranslateService.translate('error.notVietnamese')
  }
  return defaultMessage
}
