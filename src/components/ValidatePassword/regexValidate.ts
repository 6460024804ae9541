import { VIETNAMESE, WHITE_SPACE } from '@/components/validation/patterns'
import TranslateService from '@/core/translation/TranslateService'

/**
 * What is said of a password that breaks the rules: characters that are easily typed without being
 * noticed are named before anything else.
 */
export function regexValidate(value: string, schemaMessage = ''): string {
  if (WHITE_SPACE.test(value)) return TranslateService.translate('error.notSpace')
  // Some keyboards type a letter and its marks one by one.
  if (VIETNAMESE.test(value.normalize('NFC'))) {
    return TranslateService.translate('error.notVietnamese')
  }
  return schemaMessage
}
