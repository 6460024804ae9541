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

/**
 * Translates the error message when a rule fails, and not when the schema is created, because the user may
 * change the language in between.
 */
const createMessage = (key: TranslationKey, options?: TranslateOptions) => () =>
  TranslateService.translate(key, options)

const createRequiredMessage = (field: TranslationKey) => () =>
  requireField(TranslateService.translate(field))

/** Ignores an empty text, because only the `required` rule should reject it. */
const createMatchOptions = (key: TranslationKey) => ({
  message: createMessage(key),
  excludeEmptyString: true,
})

const createPasswordSchema = () =>
  string()
    .strict()
    .trim(createMessage('error.notSpace'))
    .max(
      PASSWORD_MAX_LENGTH,
      createMessage('error.passwordLength', {
        minLength: PASSWORD_MIN_LENGTH,
        maxLength: PASSWORD_MAX_LENGTH,
      }),
    )

/**
 * The validation rules for form fields. If a value breaks several rules, the field shows the message of the
 * first one.
 */
export const ValidationSchemas = {
  name: () => string().required(createMessage('error.requireName')).strict(),

  email: (isRequired = true) => {
    const address = string()
      .defined()
      .email(createMessage('error.emailInvalid'))
      .matches(REGEX_EMAIL, createMatchOptions('error.emailInvalid'))
    return isRequired ? address.required(createRequiredMessage('error.email')) : address
  },

  /** For a new password. An empty value is valid, so that an untouched form shows no error. */
  commonPassword: () =>
    createPasswordSchema().matches(
      REGEX_PASSWORD_STRICT,
      createMatchOptions('error.passwordInvalid'),
    ),

  /** For the field that repeats a new password. `field` is the name of the first password field. */
  requiredPassword: (field: string) =>
    string()
      .test('same', createMessage('error.passwordNotMatch'), function isSame(value) {
        return !value || value === this.parent[field]
      })
      .required(createRequiredMessage('error.confirmPassword')),

  passwordStrict: () =>
    createPasswordSchema()
      .matches(REGEX_PASSWORD_STRICT, createMatchOptions('error.passwordContain'))
      .required(createMessage('error.passwordContain')),
}
