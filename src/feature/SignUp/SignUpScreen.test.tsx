/*
 * Fills in the sign-up form as a user would and checks the resulting request, message or
 * navigation. Requests and navigation are mocked, while the store and the form validation are
 * real. Most tests go through `signUp`, which renders the screen, types three values and presses
 * the button; the last one calls the back handler directly.
 */
import { usePreventRemove } from '@react-navigation/native'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { navigate } from '@/core/navigation/navigationRef'
import { setAccessToken, startGuestSignUp } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { SignUpScreen } from './SignUpScreen'

const mockSignUp = jest.fn()
const mockContinueAsGuest = jest.fn()

// Keeps the real module except for three hooks, so the screen can be rendered without a navigator.
// `usePreventRemove` becomes a recording mock, from which the last test takes the callback.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
  usePreventRemove: jest.fn(),
  useRoute: () => ({}),
}))
// Without a factory, Jest replaces the functions of this module with mocks, so `navigate` only
// records its arguments.
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/data/auth/useAuthByDDP', () => ({
  useAuthByDDP: () => ({
    signUpWithEmailPassword: mockSignUp,
    loginWithoutAccount: mockContinueAsGuest,
  }),
}))
jest.mock('@/feature/shared/signIn/AlternativeSignIn', () => ({ AlternativeSignIn: () => null }))

/**
 * Returns the result of `fireEvent`, so that callers can await it.
 */
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text)

async function signUp(name: string, email: string, password: string) {
  await render(<SignUpScreen />, { wrapper: Providers })
  await type('Name', name)
  await type('Email', email)
  await type('Password', password)
  await fireEvent.press(screen.getByRole('button', { name: 'Sign Up' }))
}

// Clears recorded calls but keeps set return values. Tests that get as far as a request therefore
// set their own response.
beforeEach(() => jest.clearAllMocks())

// Each row breaks one field and leaves the others valid, so the message can only stem from that
// field. For example, `secret12!` differs from the accepted password just in its lower-case first
// letter. A string has to match the whole text, a regular expression only a part.
test.each([
  ['no name', '', 'an@example.com', 'Secret12!', 'Please fill in name'],
  ['half an address', 'An', 'an@', 'Secret12!', 'Invalid email'],
  ['a weak password', 'An', 'an@example.com', 'secret12!', 'Password must contain:'],
  ['a blank in the password', 'An', 'an@example.com', 'Sec ret12!', /must not contain spaces/],
  ['a Vietnamese password', 'An', 'an@example.com', 'Bímật12!', /must not contain Vietnamese/],
])('shows an error for %s and sends nothing', async (_, name, email, password, message) => {
  await signUp(name, email, password)
  expect(screen.getByText(message)).toBeOnTheScreen()
  expect(mockSignUp).not.toHaveBeenCalled()
})

test('opens the email verification for a new account', async () => {
  mockSignUp.mockResolvedValue({ success: true, isEmailExits: false })
  // The blanks around the name check that it is trimmed before it is sent.
  await signUp(' An ', 'an@example.com', 'Secret12!')
  expect(mockSignUp).toHaveBeenCalledWith({
    name: 'An',
    email: 'an@example.com',
    password: 'Secret12!',
  })
  expect(navigate).toHaveBeenCalledWith('EMAIL_VERIFY', { email: 'an@example.com' })
})

test('offers a password reset if the address already has an account', async () => {
  mockSignUp.mockResolvedValue({ success: false, isEmailExits: true })
  await signUp('An', 'an@example.com', 'Secret12!')
  await fireEvent.press(screen.getByText('Forgot password?'))
  expect(navigate).toHaveBeenCalledWith('PASSWORD_RECOVERY', { email: 'an@example.com' })

  // Returning to a field, even one other than the email, has to remove the offer.
  await fireEvent(screen.getByLabelText('Name'), 'focus')
  expect(screen.queryByText('Forgot password?')).toBeNull()
})

test.each([true, false])(
  'continues as a guest on going back (opened from the home screen: %s)',
  async (isGuest) => {
    // The store is shared by both runs, so each sets its own user state before rendering;
    // otherwise the second would start from what the first left behind.
    store.dispatch(isGuest ? startGuestSignUp() : setAccessToken(''))
    await render(<SignUpScreen />, { wrapper: Providers })
    // `lastCall` is undefined if the hook was not called. The empty array then makes the next
    // assertion fail, instead of an error from destructuring.
    const [isPrevented, handleBack] = jest.mocked(usePreventRemove).mock.lastCall ?? []
    expect(isPrevented).toBe(isGuest)
    // The mocked hook does not run its callback, so the test plays the back action itself. This
    // happens in both runs, also where removal is not prevented.
    handleBack?.({ data: { action: { type: 'GO_BACK' } } })
    expect(mockContinueAsGuest).toHaveBeenCalled()
  },
)
