import { VIETNAMESE, WHITE_SPACE } from '@/components/validation/patterns'
import TranslateService from '@/core/translation/TranslateService'

/**
 * Returns the error message for an invalid password. It mentions spaces and Vietnamese letters first,
 * because users often type them without noticing.
 */
export function regexValidate(value: string, schemaMessage = ''): string {
  if (WHITE_SPACE.test(value)) return TranslateService.translate('error.notSpace')
  // Some keyboards enter a letter and its accents separately.
  if (VIETNAMESE.test(value.normalize('NFC'))) {
    return TranslateService.translate('error.notVietnamese')
  }
  return schemaMessage
}
