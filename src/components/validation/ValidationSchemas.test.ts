/*
 * Checks the validation schemas by the message that a form would show. `getMessage` puts one
 * schema into a form, runs all its rules and returns the first message, or undefined for a valid
 * value. The expected texts are English, so the test that switches to Vietnamese sets the language
 * back.
 */
import { type AnySchema, object } from 'yup'
import TranslateService from '@/core/translation/TranslateService'
import { ValidationSchemas } from './ValidationSchemas'

/** Returns the message that a form shows: the one of the first broken rule. */
async function getMessage(schema: AnySchema, value: string, newPassword = '') {
  // Only `field` has a schema. `newPassword` passes through unchecked, so that `requiredPassword`
  // can find it in `this.parent`.
  const form = object({ field: schema })
  const failure = await form
    .validate({ field: value, newPassword }, { abortEarly: false })
    .catch((error) => error)
  // A valid form resolves to its values, which have no `inner`, so the result is undefined.
  return failure.inner?.[0]?.message
}

const { name, email, commonPassword, passwordStrict, requiredPassword } = ValidationSchemas
const LENGTH = 'Minimum is 8 characters and maximum is 16 characters'

test.each([
  ['a name that is only a space', name(), ' ', undefined],
  ['no name', name(), '', 'Please fill in name'],
  ['an address', email(), 'lan.anh+home@mail.example.vn', undefined],
  ['no address', email(), '', 'Email is required.'],
  ['no address where it is optional', email(false), '', undefined],
  ['a capital in the domain', email(), 'lan@Example.vn', 'Invalid email'],
  ['words around the address', email(false), 'to lan@example.vn', 'Invalid email'],
  ['a new password', commonPassword(), 'Secret12!', undefined],
  ['a new password not typed yet', commonPassword(), '', undefined],
  ['a new password without a digit', commonPassword(), 'Secretly!', 'Invalid password'],
  ['a sign-up password', passwordStrict(), 'ABCDEFG1₹', undefined],
  ['no sign-up password', passwordStrict(), '', 'Password must contain:'],
  ['no capital letter', passwordStrict(), 'secret12!', 'Password must contain:'],
  ['a leading space', passwordStrict(), ' Secret12!', 'Password must not contain spaces'],
  ['17 characters', passwordStrict(), 'Secret12!Secret12', LENGTH],
])('validates %s', async (_, schema, value, message) => {
  // If several rules break, the row also pins their order: 17 characters break both the length
  // limit and the pattern, but `max` comes first in the schema.
  expect(await getMessage(schema, value)).toBe(message)
})

test('requires the repeated password to match', async () => {
  const again = requiredPassword('newPassword')
  expect(await getMessage(again, 'Secret12!', 'Secret12!')).toBeUndefined()
  expect(await getMessage(again, 'Secret12', 'Secret12!')).toBe(
    'Password and re-enter password must be matched',
  )
  // The comparison skips an empty value, so only the `required` rule fails.
  expect(await getMessage(again, '', 'Secret12!')).toBe('Confirm password is required.')
})

test('translates a message into the language that is set when the rule fails', async () => {
  const schema = name()
  TranslateService.apply('vi')
  expect(await getMessage(schema, '')).toBe(TranslateService.translate('error.requireName'))
  // The line above would also pass if the language had stayed English. This one would not.
  expect(await getMessage(schema, '')).not.toBe('Please fill in name')
  TranslateService.apply('en')
})
