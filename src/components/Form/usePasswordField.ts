import type { Control, FieldPathByValue, FieldValues } from 'react-hook-form'
import type { PasswordInputProps } from '@/components/PasswordInput/PasswordInput'
import { regexValidate } from '@/components/ValidatePassword/regexValidate'
import { PASSWORD_MAX_LENGTH, PASSWORD_MIN_LENGTH } from '@/components/validation/patterns'
import { useTranslate } from '@/core/translation/useTranslate'
import { useTextField } from './useTextField'

/** So that a password manager suggests one that the rules let pass. */
const RULES_FOR_SUGGESTIONS = `minlength: ${PASSWORD_MIN_LENGTH}; maxlength: ${PASSWORD_MAX_LENGTH}; required: lower; required: upper; required: digit; required: [-];`

/** A new password or its repetition. Nothing is wrong with one that is not typed yet. */
export function usePasswordField<Values extends FieldValues>(
  control: Control<Values>,
  name: FieldPathByValue<Values, string>,
  deps?: FieldPathByValue<Values, string>[],
) {
  const { t } = useTranslate()
  const { value, error: broken, input } = useTextField(control, name, deps)
  const error = value && broken ? regexValidate(value, broken) : ''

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
