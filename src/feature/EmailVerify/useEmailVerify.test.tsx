import { act, renderHook } from '@testing-library/react-native'
import type { LiveDocument } from '@/core/server/ddp/LiveDocuments'
import { meteorCore } from '@/core/server/meteorCore'
import { store } from '@/core/store/store'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'
import { Providers } from '@/test/Providers'
import { mailedToken, startServer } from '@/test/serverDouble'
import { useEmailVerify } from './useEmailVerify'

const anna = { name: 'Anna', email: 'anna@example.vn', password: 'Secret-1' }

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/platform/notifications', () => ({}))
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ params: { email: 'anna@example.vn' } }),
  useIsFocused: () => true,
}))

test('who verifies the address anywhere comes in here', async () => {
  startServer()
  let users: LiveDocument[] = []
  let tellOfChange = () => {}
  jest.spyOn(meteorCore.client, 'list').mockImplementation(() => users)
  jest.spyOn(meteorCore.client, 'listen').mockImplementation((reader) => {
    tellOfChange = reader
    return () => true
  })
  const { result } = await renderHook(() => ({ ...useAuthByDDP(), ...useEmailVerify() }), {
    wrapper: Providers,
  })
  const { signUpWithEmailPassword, resendVerificationEmail, verifyEmail } = result.current
  const isVerified = () => store.getState().user.userInfo?.emails?.[0]?.verified

  await act(async () => {
    await signUpWithEmailPassword(anna)
    await resendVerificationEmail(anna.email)
    await verifyEmail(mailedToken())
  })
  expect(isVerified()).toBe(false)

  await act(async () => {
    users = [{ _id: 'anna', emails: [{ address: anna.email, verified: true }] }]
    tellOfChange()
  })
  expect(isVerified()).toBe(true)
})
