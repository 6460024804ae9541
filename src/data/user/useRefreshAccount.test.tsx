/*
 * Exercises `useRefreshAccount` against a server double, with the real store and the real requests
 * in between. The test signs up an account and loads it. It then changes the account twice with
 * direct requests, which bypass the store, so only the hook can bring the new values in. The
 * mocked `useLiveCollection` decides which of the hook's two triggers is under test.
 */
import { act, renderHook } from '@testing-library/react-native'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { useLiveCollection } from '@/core/server/useLiveCollection'
import { setAccessToken } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { startServer } from '@/test/serverDouble'
import { UPDATE_USER_INFO } from './documents'
import { getUserProfile } from './getUserProfile'
import { useRefreshAccount } from './useRefreshAccount'

jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))
jest.mock('@/core/server/useLiveCollection')

const getShown = () => {
  const { language, profile } = store.getState().user.userInfo ?? {}
  return { language, name: profile?.name }
}

test('takes over what another device has changed, at the start and while the app is open', async () => {
  startServer()
  const an = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
  const { id: userId, token } = await meteorCore.signUpWithEmail(an)
  client.setHeader('authorization', token)
  store.dispatch(setAccessToken(token))
  await getUserProfile()
  const changeElsewhere = (language: 'en' | 'vi', name: string) =>
    client.request(UPDATE_USER_INFO, { userId, language, profile: { name } })

  await changeElsewhere('vi', 'An Nguyen')
  // With no live document, nothing can look outdated, so only the load at the start can fetch "An
  // Nguyen".
  jest.mocked(useLiveCollection).mockReturnValue([])
  const { rerender } = await renderHook(useRefreshAccount, { wrapper: Providers })
  // Lets the requests started by the hook's effect finish before the store is read.
  await act(async () => {})
  expect(getShown()).toEqual({ language: 'vi', name: 'An Nguyen' })

  await changeElsewhere('en', 'Ann')
  // The live document has no language. The name differs from the stored "An Nguyen" and causes the
  // reload, which also brings in "en".
  jest.mocked(useLiveCollection).mockReturnValue([{ _id: userId, profile: { name: 'Ann' } }])
  await act(() => rerender(undefined))
  expect(getShown()).toEqual({ language: 'en', name: 'Ann' })
})
