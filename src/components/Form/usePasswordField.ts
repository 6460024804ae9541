import type { Control, FieldPathByValue, FieldValues } from 'react-hook-form'
import type { PasswordInputProps } from '@/components/PasswordInput/PasswordInput'
import { regexValidate } from '@/components/ValidatePassword/regexValidate'
import { PASSWORD_MAX_LENGTH, PASSWORD_MIN_LENGTH } from '@/components/validation/patterns'
import { useTranslate } from '@/core/translation/useTranslate'
import { useTextField } from './useTextField'

/** Tells password managers which characters a generated password needs. */
const RULES_FOR_SUGGESTIONS = `minlength: ${PASSWORD_MIN_LENGTH}; maxlength: ${PASSWORD_MAX_LENGTH}; required: lower; required: upper; required: digit; required: [-];`

/** Connects a field for a new password to a form, and returns its error message. An empty field has no error. */
export function usePasswordField<Values extends FieldValues>(
  control: Control<Values>,
  name: FieldPathByValue<Values, string>,
  deps?: FieldPathByValue<Values, string>[],
) {
  const { t } = useTranslate()
  const { value, error: ruleError, input } = useTextField(control, name, deps)
  const error = value && ruleError ? regexValidate(value, ruleError) : ''

  return {
    value,
    error,
    input: {
      ...input,
      error: error !== '',
      errorMessage: error,
      visibleButtonLabel: {
        show: t('authentication.common.show'),
        hide: t('authentication.common.hide'),
      },
      autoComplete: 'new-password',
      textContentType: 'newPassword',
      passwordRules: RULES_FOR_SUGGESTIONS,
    } satisfies PasswordInputProps,
  }
}
