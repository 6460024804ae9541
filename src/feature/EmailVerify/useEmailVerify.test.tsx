import { act, renderHook } from '@testing-library/react-native'
import { reset } from '@/core/navigation/navigationRef'
import { client } from '@/core/server/client'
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

const isVerified = () => store.getState().user.userInfo?.emails?.[0]?.verified

/** Signs up here and follows the link elsewhere; answers how the server tells this device. */
async function verifyElsewhere() {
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
  await act(async () => {
    await signUpWithEmailPassword(anna)
    await resendVerificationEmail(anna.email)
    await verifyEmail(mailedToken())
  })
  expect(isVerified()).toBe(false)

  return () =>
    act(async () => {
      users = [{ _id: 'anna', emails: [{ address: anna.email, verified: true }] }]
      tellOfChange()
    })
}

test('who verifies the address anywhere comes in here', async () => {
  const tell = await verifyElsewhere()
  await tell()
  expect(isVerified()).toBe(true)
})

test('who cannot come in is led to the sign-in: there is no mail to wait for any more', async () => {
  const tell = await verifyElsewhere()
  jest.spyOn(client, 'request').mockRejectedValueOnce(new Error('The server gave no answer'))
  await tell()
  expect(isVerified()).toBe(false)
  expect(reset).toHaveBeenCalledWith('SIGN_IN')
})
