/*
 * Drives the real hook, inside the app's providers, through failed password resets. The rejected
 * server call passes through the hook's own reset logic, and the outcome shows in two places: the
 * toast mock and the modal spy. Each case must end in either one toast or a modal whose confirm
 * button leads to password recovery.
 */
import { act, renderHook } from '@testing-library/react-native'
import { ModalProviderService } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { navigate } from '@/core/navigation/navigationRef'
import { meteorCore } from '@/core/server/meteorCore'
import { ServerError } from '@/core/server/ServerError'
import { Providers } from '@/test/Providers'
import { useUpdatePassword } from './useUpdatePassword'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ params: { meteorToken: 'link' } }),
}))
jest.mock('@/components/ToastMessage/showToast')
// With false, confirming the modal takes the branch that opens the sign-in and then calls
// navigate, which the last assertion relies on.
jest.mock('@/core/navigation/isMainStackShown', () => ({ isMainStackShown: () => false }))
jest.mock('@/core/navigation/navigationRef')

test.each([
  ['offers a new mail if the link no longer works', new ServerError('Not allowed', 403), true],
  ['asks the user to try again if the server fails', new ServerError('Internal error', 500), false],
  ['asks the user to try again without a connection', new Error('offline'), false],
])('%s', async (_, error, isOffered) => {
  // The module mocks are shared by all rows, so calls left from an earlier row would break the
  // exact counts below.
  jest.clearAllMocks()
  jest.spyOn(meteorCore, 'call').mockRejectedValue(error)
  const show = jest.spyOn(ModalProviderService, 'show').mockReset()
  const { result } = await renderHook(useUpdatePassword, { wrapper: Providers })
  const passwords = { newPassword: 'Secret-1', confirmPassword: 'Secret-1' }
  await act(() => result.current.onUpdatePassword(passwords))

  expect(showToast).toHaveBeenCalledTimes(isOffered ? 0 : 1)
  // Without a modal the optional chain does nothing, so navigate must have no calls.
  show.mock.lastCall?.[0]?.onPressYes?.()
  expect(jest.mocked(navigate).mock.calls).toEqual(isOffered ? [['PASSWORD_RECOVERY']] : [])
})
