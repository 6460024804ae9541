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

/** Translates the message only when the rule fails, because the language can change after the schema is created. */
const createMessage = (key: TranslationKey, options?: TranslateOptions) => () =>
  TranslateService.translate(key, options)

const createRequiredMessage = (field: TranslationKey) => () =>
  requireField(TranslateService.translate(field))

/** Skips an empty text, which only the `required` rule rejects. */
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

/** Creates the rules for each kind of field. A field shows the message of the first broken rule. */
export const ValidationSchemas = {
  name: () => string().required(createMessage('error.requireName')).strict(),

  email: (isRequired = true) => {
    const address = string()
      .defined()
      .email(createMessage('error.emailInvalid'))
      .matches(REGEX_EMAIL, createMatchOptions('error.emailInvalid'))
    return isRequired ? address.required(createRequiredMessage('error.email')) : address
  },

  /** A new password. It can be empty, so that an incomplete form shows no error. */
  commonPassword: () =>
    createPasswordSchema().matches(
      REGEX_PASSWORD_STRICT,
      createMatchOptions('error.passwordInvalid'),
    ),

  /** The repetition of a password. `field` is the name of the form field with the first one. */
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
