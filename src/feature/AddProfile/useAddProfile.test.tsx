/*
 * Runs useAddProfile together with the sign-in hook against a server double, from registration to
 * the added profiles. A new user signs up, verifies the mailed token and logs in, because the
 * offers and profiles are then loaded for that account. Two hook instances share the one store, so
 * the second stands for a later visit that already finds a personal profile.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { store } from '@/core/store/store'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'
import { Providers } from '@/test/Providers'
import { getMailedToken, startServer } from '@/test/serverDouble'
import { useAddProfile } from './useAddProfile'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/platform/notifications', () => ({}))
// The app's client module is replaced by the same double that the test starts and reads the mailed
// token from, so both sides work on one server state.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Without isSelectProfile the hook falls back to false, which is the mode where the check for an
  // existing personal profile applies.
  useRoute: () => ({ params: {} }),
}))

const anna = { name: 'Anna', email: 'anna@example.vn', password: 'Secret-1' }

const profileTypes = () =>
  store.getState().accountProfile.accountProfiles.map(({ profileType }) => profileType)

test('creates one profile when the button is pressed twice, and allows only one personal profile', async () => {
  startServer()
  const { result } = await renderHook(() => ({ auth: useAuthByDDP(), ...useAddProfile() }), {
    wrapper: Providers,
  })
  // Each operation is awaited inside act, so its state updates are rendered before the next line
  // reads result.current. The void drops the operation's own result.
  const run = (operation: () => unknown) => act(async () => void (await operation()))
  await run(() => result.current.auth.signUpWithEmailPassword(anna))
  await run(() => result.current.auth.resendVerificationEmail(anna.email))
  await run(() => result.current.auth.verifyEmail(getMailedToken()))
  await run(() => result.current.auth.loginWithEmailPassword(anna))
  await waitFor(() => expect(result.current.data).toHaveLength(4))

  // Both calls start before either has finished, as with a quick double tap. Only one profile may
  // result.
  const pressTwice = () => Promise.all([result.current.submit(), result.current.submit()])
  await run(() => result.current.selectCard(2))
  await run(pressTwice)
  expect(profileTypes()).toEqual(['FAMILY'])

  await run(() => result.current.selectCard(0))
  expect(result.current.disableAddProfileBtn).toBe(false)
  await run(pressTwice)
  expect(profileTypes()).toEqual(['PERSONAL', 'FAMILY'])
  // The button must stay enabled until the next screen has opened.
  expect(result.current.disableAddProfileBtn).toBe(false)
  // A fresh mount repeats the check that the first instance made before any profile existed, so
  // only this one disables card 0.
  const { result: nextVisit } = await renderHook(useAddProfile, { wrapper: Providers })
  await waitFor(() => expect(nextVisit.current.data).toHaveLength(4))
  await run(() => nextVisit.current.selectCard(0))
  expect(nextVisit.current.disableAddProfileBtn).toBe(true)
})
