/*
 * Walks through one recovery on the rendered screen, with the route, the toast and the sending of
 * mail replaced by mocks. The steps build on each other: an incomplete address, a send with Enter,
 * then the wait.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import { PasswordRecoveryScreen } from './PasswordRecoveryScreen'

const mockSend = jest.fn()

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // This address has no top-level domain, so the form starts out filled in but incomplete.
  useRoute: () => ({ params: { email: 'an@example' } }),
}))
jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/data/auth/useAuthByDDP', () => ({
  useAuthByDDP: () => ({ sendResetPasswordToEmail: mockSend }),
}))

test('sends one link to a complete address, also on Enter, and then waits before the next one', async () => {
  await render(<PasswordRecoveryScreen />)
  const field = screen.getByLabelText('Email')
  await fireEvent.press(screen.getByRole('button', { name: 'Send Reset Link' }))
  expect(mockSend).not.toHaveBeenCalled()

  await fireEvent.changeText(field, 'an@example.com')
  await fireEvent(field, 'submitEditing')
  expect(mockSend).toHaveBeenCalledWith('an@example.com')
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ type: 'success' }))

  expect(field).toHaveProp('editable', false)
  // The button now shows the countdown, and pressing it must leave the count at one mail.
  await fireEvent.press(screen.getByRole('button', { name: /Resend in/ }))
  expect(mockSend).toHaveBeenCalledTimes(1)
})
