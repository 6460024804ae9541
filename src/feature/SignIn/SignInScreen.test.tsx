/*
 * Drives the sign-in form through its labels and buttons, with the real store and a mocked login
 * request. The tests cover what is sent, how an error appears and goes away, and how repeated
 * submits are handled.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { persistor, store } from '@/core/store/store'
import { SignInScreen } from './SignInScreen'

/**
 * The `mock` prefix is required: Jest moves `jest.mock` calls above the other code and lets their
 * factories use only outside variables named this way.
 */
const mockLogin = jest.fn()

jest.mock('@/data/auth/useAuthByDDP', () => ({
  useAuthByDDP: () => ({ loginWithEmailPassword: mockLogin }),
}))
jest.mock('@/feature/shared/signIn/AlternativeSignIn', () => ({ AlternativeSignIn: () => null }))

const MESSAGE = 'Wrong email or password'

async function fillIn(email: string, password: string) {
  await render(<SignInScreen />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  await fireEvent.changeText(screen.getByLabelText('Email'), email)
  await fireEvent.changeText(screen.getByLabelText('Password'), password)
}

const press = () => fireEvent.press(screen.getByRole('button', { name: 'Sign In' }))

beforeEach(() => mockLogin.mockReset())
// Writes out pending persisted state before the run ends; Jest waits for the returned promise.
afterAll(persistor.flush)

test.each([
  ['no password', 'an@example.com', ''],
  ['no address', '', 'Secret12!'],
])('does not send a form with %s', async (_, email, password) => {
  await fillIn(email, password)
  await press()
  expect(mockLogin).not.toHaveBeenCalled()
})

test('shows an error for a wrong password until the user returns to a field', async () => {
  mockLogin.mockResolvedValue({ error: true })
  // The outer blanks should be missing from the request but stay in the password field, as the
  // last assertion checks.
  await fillIn(' an@example.com', 'Secret12! ')
  await press()
  expect(mockLogin).toHaveBeenCalledWith({ email: 'an@example.com', password: 'Secret12!' })
  expect(screen.getByText(MESSAGE)).toBeOnTheScreen()

  await fireEvent(screen.getByLabelText('Email'), 'focus')
  expect(screen.queryByText(MESSAGE)).toBeNull()
  expect(screen.getByLabelText('Password')).toHaveProp('value', 'Secret12! ')
})

test('signs in only once while a request is pending', async () => {
  let resolveLogin = (_: { error: boolean }) => {}
  mockLogin.mockReturnValue(
    new Promise((resolve) => {
      // The promise runs its callback at once, so `resolveLogin` already settles the request when
      // the form is rendered.
      resolveLogin = resolve
    }),
  )
  await fillIn('an@example.com', 'Secret12!')
  await press()
  // Submits by the keyboard instead of the button, so both ways have to share the same guard.
  await fireEvent(screen.getByLabelText('Password'), 'submitEditing')
  expect(mockLogin).toHaveBeenCalledTimes(1)

  // `act` lets the updates after the response finish before the next submit. The second call then
  // proves that a failed attempt leaves the form usable.
  await act(async () => resolveLogin({ error: true }))
  await fireEvent(screen.getByLabelText('Password'), 'submitEditing')
  expect(mockLogin).toHaveBeenCalledTimes(2)
})
