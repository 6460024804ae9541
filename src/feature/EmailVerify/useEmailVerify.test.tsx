/*
 * Tests how this device reacts when its address is verified on another one. A shared setup signs
 * up, requests the mail and uses its token against a server double, but holds back the live
 * update. Each test then delivers that update and checks the outcome of the automatic sign-in.
 */
import { act, renderHook } from '@testing-library/react-native'
import { reset } from '@/core/navigation/navigationRef'
import { client } from '@/core/server/client'
import type { LiveDocument } from '@/core/server/ddp/LiveDocuments'
import { meteorCore } from '@/core/server/meteorCore'
import { store } from '@/core/store/store'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'
import { Providers } from '@/test/Providers'
import { getMailedToken, startServer } from '@/test/serverDouble'
import { useEmailVerify } from './useEmailVerify'

const anna = { name: 'Anna', email: 'anna@example.vn', password: 'Secret-1' }

// Automatic mocking turns `reset` into a mock function, which the last test inspects.
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/platform/notifications', () => ({}))
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Has to equal `anna.email`, because the hook compares this address with the one in the live
  // record.
  useRoute: () => ({ params: { email: 'anna@example.vn' } }),
  // Without focus the hook would ignore the verification.
  useIsFocused: () => true,
}))

const isVerified = () => store.getState().user.userInfo?.emails?.[0]?.verified

/**
 * Signs up on this device and verifies the address on another one. Returns a function that notifies
 * this device.
 */
async function verifyElsewhere() {
  startServer()
  let users: LiveDocument[] = []
  let notifyClient = () => {}
  // Reads `users` at each call, so the list assigned later is found without another mock.
  jest.spyOn(meteorCore.client, 'list').mockImplementation(() => users)
  jest.spyOn(meteorCore.client, 'listen').mockImplementation((reader) => {
    notifyClient = reader
    return () => true
  })
  const { result } = await renderHook(() => ({ ...useAuthByDDP(), ...useEmailVerify() }), {
    wrapper: Providers,
  })
  const { signUpWithEmailPassword, resendVerificationEmail, verifyEmail } = result.current
  await act(async () => {
    await signUpWithEmailPassword(anna)
    await resendVerificationEmail(anna.email)
    await verifyEmail(getMailedToken())
  })
  expect(isVerified()).toBe(false)

  return () =>
    act(async () => {
      // The list changes before the notification, so a reader that looks again when notified finds
      // the verified record.
      users = [{ _id: 'anna', emails: [{ address: anna.email, verified: true }] }]
      notifyClient()
    })
}

test('signs the user in when the address is verified on another device', async () => {
  const reportVerification = await verifyElsewhere()
  await reportVerification()
  expect(isVerified()).toBe(true)
})

test('opens the sign-in screen when the automatic sign-in fails', async () => {
  const reportVerification = await verifyElsewhere()
  // Set after the setup, so that the single rejection meets the automatic sign-in and not the
  // sign-up or the mail request.
  jest.spyOn(client, 'request').mockRejectedValueOnce(new Error('The server gave no answer'))
  await reportVerification()
  expect(isVerified()).toBe(false)
  expect(reset).toHaveBeenCalledWith('SIGN_IN')
})
