import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { persistor, store } from '@/core/store/store'
import { SignInScreen } from './SignInScreen'

const mockLogin = jest.fn()

jest.mock('@/data/auth/useAuthByDDP', () => ({
  useAuthByDDP: () => ({ loginWithEmailPassword: mockLogin }),
}))
jest.mock('@/feature/shared/signIn/OtherWaysIn', () => ({ OtherWaysIn: () => null }))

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
afterAll(persistor.flush)

test.each([
  ['no password', 'an@example.com', ''],
  ['no address', '', 'Secret12!'],
])('sends nothing with %s', async (_, email, password) => {
  await fillIn(email, password)
  await press()
  expect(mockLogin).not.toHaveBeenCalled()
})

test('a wrong password shows until the person is back in a field', async () => {
  mockLogin.mockResolvedValue({ error: true })
  await fillIn(' an@example.com', 'Secret12! ')
  await press()
  expect(mockLogin).toHaveBeenCalledWith({ email: 'an@example.com', password: 'Secret12!' })
  expect(screen.getByText(MESSAGE)).toBeOnTheScreen()

  await fireEvent(screen.getByLabelText('Email'), 'focus')
  expect(screen.queryByText(MESSAGE)).toBeNull()
  expect(screen.getByLabelText('Password')).toHaveProp('value', 'Secret12! ')
})

test('signs in once, however often it is asked to while that takes', async () => {
  let answer = (_: { error: boolean }) => {}
  mockLogin.mockReturnValue(
    new Promise((resolve) => {
      answer = resolve
    }),
  )
  await fillIn('an@example.com', 'Secret12!')
  await press()
  await fireEvent(screen.getByLabelText('Password'), 'submitEditing')
  expect(mockLogin).toHaveBeenCalledTimes(1)

  await act(async () => answer({ error: true }))
  await fireEvent(screen.getByLabelText('Password'), 'submitEditing')
  expect(mockLogin).toHaveBeenCalledTimes(2)
})
