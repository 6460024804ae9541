/*
 * Runs each sample password through the real schema, the requirement list and the message
 * function, so that one expected value covers all three. A valid password yields null. An invalid
 * one yields its message and the number of requirements that are still unmet.
 */
import { render, screen } from '@testing-library/react-native'
import { object } from 'yup'
import { ValidationSchemas } from '@/components/validation/ValidationSchemas'
import { regexValidate } from './regexValidate'
import { ValidatePassword } from './ValidatePassword'

const schema = object({ password: ValidationSchemas.commonPassword() })

/** Returns the error message and the number of unmet requirements, or null for a valid password. */
async function getErrors(password: string) {
  const message = await schema.validate({ password }).then(
    () => undefined,
    (error: Error) => error.message,
  )
  if (message === undefined) return null
  // When all requirements are met, the component renders no checkboxes, so the count is 0 even
  // though the schema rejected the password.
  const { unmount } = await render(<ValidatePassword values={password} />)
  const unmetCount = screen.queryAllByRole('checkbox', { checked: false }).length
  await unmount()
  return [regexValidate(password, message), unmetCount]
}

const TOO_LONG = 'Minimum is 8 characters and maximum is 16 characters'
const NO_SPACES = 'Password must not contain spaces'
const NO_VIETNAMESE = 'Password must not contain Vietnamese'

// The two numbers are independent: "Secret - 1" meets all four requirements but contains spaces,
// while "Çecret-1" misses the uppercase one because only A to Z count.
test.each([
  ['Secret-1', null],
  ['SECRET₹1', null],
  ['secret-1', ['Invalid password', 1]],
  ['a', ['Invalid password', 4]],
  ['Secret - 1', [NO_SPACES, 0]],
  ['Mật khẩu', [NO_SPACES, 2]],
  ['Mậtkhẩu-1', [NO_VIETNAMESE, 0]],
  ['Ma\u0323\u0302tkhau-1', [NO_VIETNAMESE, 0]],
  ['Çecret-1', ['Invalid password', 1]],
  ['Secret-1🙂', ['Invalid password', 0]],
  ['Secret-1234567890', [TOO_LONG, 0]],
])('validates "%s"', async (password, complaint) => {
  expect(await getErrors(password)).toEqual(complaint)
})
