/*
 * Renders the whole screen with the real store, form and validation, while navigation, toasts and
 * the user API are mocked. The tests type into fields found by their labels and then check which
 * request was sent, if any. They cover rejected input, the lock after a wrong old password, and
 * the mode for accounts without a password.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { showToast } from '@/components/ToastMessage/showToast'
import { setAccessToken } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { ChangePasswordScreen } from './ChangePasswordScreen'

/**
 * Jest moves the mock calls above the imports and lets their factories use outer variables only if
 * the names begin with "mock". The route reads this one at render time, so a test must set it
 * before fillIn.
 */
let mockParams = {}
const mockUser = { changePassword: jest.fn(), setPassword: jest.fn() }
const mockLeave = jest.fn()

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ params: mockParams }),
  // Being focused lets leaveScreen continue. Its tablet branch dispatches to navigation, so a call
  // of mockLeave shows that the screen was left.
  useNavigation: () => ({ dispatch: mockLeave, isFocused: () => true }),
}))
jest.mock('@/components/ToastMessage/showToast')
// An empty object is enough here and in the next mock, as long as no test reaches a path that
// calls the functions.
jest.mock('@/core/session/useSignOut', () => ({ useSignOut: () => ({}) }))
jest.mock('@/data/shared/useCommonFunction', () => ({ useCommonFunction: () => ({}) }))
jest.mock('@/data/user/useUserByDDP', () => ({ useUserByDDP: () => mockUser }))

async function fillIn(fields: Record<string, string>) {
  await render(<ChangePasswordScreen />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  for (const [label, text] of Object.entries(fields)) {
    // Throws if no field has the label, so a changed text fails the test here.
    await fireEvent.changeText(screen.getByLabelText(label), text)
  }
}

const submit = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

const filledIn = {
  'YOUR OLD PASSWORD': 'Secret12!',
  'YOUR NEW PASSWORD': 'Secret34!',
  'RE-ENTER YOUR NEW PASSWORD': 'Secret34!',
}

beforeEach(() => {
  // Clears the recorded calls but keeps resolved values, so each test that sends a request sets
  // its own answer.
  jest.clearAllMocks()
  mockParams = {}
})

// In the weak case both fields hold "secret", so a mismatch cannot be what stops it. In the last
// case the form is valid, and the comparison of old and new password stops the request.
test.each([
  ['repeated wrongly', { ...filledIn, 'RE-ENTER YOUR NEW PASSWORD': 'Secret34' }],
  [
    'changed after it was repeated',
    { ...filledIn, 'RE-ENTER YOUR NEW PASSWORD': 'a', 'YOUR NEW PASSWORD': 'b' },
  ],
  [
    'too weak',
    { ...filledIn, 'YOUR NEW PASSWORD': 'secret', 'RE-ENTER YOUR NEW PASSWORD': 'secret' },
  ],
  ['the old one', { ...filledIn, 'YOUR OLD PASSWORD': 'Secret34!' }],
])('does not send a new password that is %s', async (_, fields) => {
  await fillIn(fields)
  await submit('Change Password')
  expect(mockUser.changePassword).not.toHaveBeenCalled()
})

test('locks the form after a wrong old password until the user changes it', async () => {
  const pressEnter = () =>
    fireEvent(screen.getByLabelText('RE-ENTER YOUR NEW PASSWORD'), 'submitEditing')
  mockUser.changePassword.mockResolvedValue({ success: false, isOldPassDontCorrect: true })
  await fillIn(filledIn)
  await pressEnter()
  expect(screen.getByText('Old password is incorrect')).toBeOnTheScreen()
  // The second Enter finds the form incomplete because of the rejected old password, so the count
  // stays at 1.
  await pressEnter()
  expect(mockUser.changePassword).toHaveBeenCalledTimes(1)

  mockUser.changePassword.mockResolvedValue({ success: true })
  // Editing the old password lifts the lock, although the new ones are unchanged.
  await fireEvent.changeText(screen.getByLabelText('YOUR OLD PASSWORD'), 'Secret56!')
  await pressEnter()
  expect(mockUser.changePassword).toHaveBeenLastCalledWith({
    oldPass: 'Secret56!',
    newPass: 'Secret34!',
  })
  expect(mockLeave).toHaveBeenCalled()
})

test('asks only for a new password if the account has none', async () => {
  mockParams = { isSetPassword: true }
  mockUser.setPassword.mockResolvedValue({ success: true })
  // The screen takes the token for the request from the store, not from the route.
  store.dispatch(setAccessToken('token'))
  await fillIn({ 'Your password': 'Secret34!', 'Re-enter your password': 'Secret34!' })
  expect(screen.queryByLabelText('YOUR OLD PASSWORD')).toBeNull()

  await submit('Set Password')
  expect(mockUser.setPassword).toHaveBeenCalledWith({ userToken: 'token', password: 'Secret34!' })
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ type: 'success' }))
})
