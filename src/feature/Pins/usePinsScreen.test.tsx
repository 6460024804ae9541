/*
 * Checks that `usePinsScreen` recovers by itself: the first requests fail, the server then
 * answers, and the failure state has to clear without a call to `onRetry`.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { createSampleProfile } from '@/test/samples'
import { usePinsScreen } from './usePinsScreen'

jest.mock('@/core/server/client')
// Everything but `useIsFocused` stays real; the hook always counts as being on the focused screen.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

test('loads the pins when the server can be reached again', async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  jest.spyOn(meteorCore.client, 'isAlive').mockResolvedValue(true)
  store.dispatch(updateUserInfo({ _id: 'an' }))
  store.dispatch(setAccountProfiles([createSampleProfile('home')]))
  store.dispatch(setSelectedAccountProfileId('home'))
  const request = jest.mocked(client.request).mockRejectedValue(new Error('offline'))

  // Switched on before rendering, so that timers started by the hook can be moved forward.
  jest.useFakeTimers()
  const { result } = await renderHook(usePinsScreen, { wrapper: Providers })
  // `hasFailed` is also false while loading, so the failure must be seen first for the last check
  // to mean anything.
  await waitFor(() => expect(result.current.hasFailed).toBe(true))
  request.mockResolvedValue({ getPinpages: [] })
  // The async variant also lets promises settle between timers.
  await act(() => jest.advanceTimersByTimeAsync(20_000))
  expect(result.current.hasFailed).toBe(false)
  jest.useRealTimers()
})
