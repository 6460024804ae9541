import { string } from 'yup'
import type { TranslationKey } from '@/core/translation/keys'
import TranslateService, { type TranslateOptions } from '@/core/translation/TranslateService'
import { requireField } from '@/core/utils/labels'
import {
  PASSWORD_MAX_LENGTH,
  PASSWORD_MIN_LENGTH,
  REGEX_EMAIL,
  REGEX_PASSWORD_STRICT,
} from './patterns'

/** Translated when the rule fails: a schema may outlive a change of the language. */
const message = (key: TranslationKey, options?: TranslateOptions) => () =>
  TranslateService.translate(key, options)

const requiredMessage = (field: TranslationKey) => () =>
  requireField(TranslateService.translate(field))

/** An empty text is no value: only the required rule refuses it. */
const matching = (key: TranslationKey) => ({ message: message(key), excludeEmptyString: true })

const password = () =>
  string()
    .strict()
    .trim(message('error.notSpace'))
    .max(
      PASSWORD_MAX_LENGTH,
      message('error.passwordLength', {
        minLength: PASSWORD_MIN_LENGTH,
        maxLength: PASSWORD_MAX_LENGTH,
      }),
    )

/** One field's rules each. A field shows the message of the first rule that fails. */
export const ValidationSchemas = {
  name: () => string().required(message('error.requireName')).strict(),

  email: (isRequired = true) => {
    const address = string()
      .defined()
      .email(message('error.emailInvalid'))
      .matches(REGEX_EMAIL, matching('error.emailInvalid'))
    return isRequired ? address.required(requiredMessage('error.email')) : address
  },

  /** A new password, which may stay empty while the form is not complete. */
  commonPassword: () =>
    password().matches(REGEX_PASSWORD_STRICT, matching('error.passwordInvalid')),

  /** The same password again: `field` is the name of the form's field with the first one. */
  requiredPassword: (field: string) =>
    string()
      .test('same', message('error.passwordNotMatch'), function isSame(value) {
        return !value || value === this.parent[field]
      })
      .required(requiredMessage('error.confirmPassword')),

  passwordStrict: () =>
    password()
      .matches(REGEX_PASSWORD_STRICT, matching('error.passwordContain'))
      .required(message('error.passwordContain')),
}
