/*
 * Renders the real screen with its real hook and validation, and mocks the route, the navigation
 * and the invitation request. One member is already in the profile, so the test can submit first a
 * duplicate and then a new address.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { store } from '@/core/store/store'
import { AddPartnerScreen } from './AddPartnerScreen'

const mockInvite = jest.fn().mockResolvedValue(true)
const mockGoBack = jest.fn()

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // `isFocused` returns true, so a successful invitation goes back to the previous screen.
  useNavigation: () => ({ goBack: mockGoBack, isFocused: () => true }),
  useRoute: () => ({ params: { familyMembers: [{ emailAddress: 'Binh@example.vn' }] } }),
}))
jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/data/accountProfile/useAccountProfileAPI', () => ({
  useAccountProfileAPI: () => ({ addAccountProfilePartner: mockInvite }),
}))
// Runs delayed tasks at once, so that the test does not have to wait for the toast.
jest.mock('@/data/shared/useCommonFunction', () => ({
  useCommonFunction: () => ({ delay: (task: () => void) => task() }),
}))

test('refuses to invite a member twice, regardless of case and spaces in the address', async () => {
  await render(
    <Provider store={store}>
      <AddPartnerScreen />
    </Provider>,
  )
  const field = screen.getByLabelText('Email address')
  const share = async (address: string) => {
    await fireEvent.changeText(field, address)
    await act(async () => fireEvent(field, 'submitEditing'))
  }

  await share(' BINH@example.vn')
  expect(screen.getByText(/already exists/)).toBeOnTheScreen()
  // Submitting also blurs the field. This must not clear the error.
  await fireEvent(field, 'blur')
  expect(screen.getByText(/already exists/)).toBeOnTheScreen()
  expect(mockInvite).not.toHaveBeenCalled()

  await share(' CHI@Example.vn ')
  // The request receives the address as converted by the validation schema, not as typed.
  expect(mockInvite).toHaveBeenCalledWith('chi@example.vn')
  expect(mockGoBack).toHaveBeenCalled()
})
