/*
 * Checks that a changed live collection makes the hook request the profile list again, and that
 * the answer ends up in the real store. Each load uses up one prepared answer: first an empty
 * list, then one with a profile.
 */
import { act, renderHook } from '@testing-library/react-native'
import { client } from '@/core/server/client'
import { useLiveCollection } from '@/core/server/useLiveCollection'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { createSampleProfile } from '@/test/samples'
import { useReloadProfileList } from './useReloadProfileList'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client')
jest.mock('@/core/server/useLiveCollection')
jest.mock('@/core/server/useSubscription', () => ({ useSubscription: () => true }))

test('shows a profile that the user joins on another device', async () => {
  const family = createSampleProfile('family', { members: [{ userId: 'an' }] })
  store.dispatch(updateUserInfo({ _id: 'an' }))
  jest.mocked(client.request).mockResolvedValueOnce({ getAccountProfilesByUserId: [] })
  jest.mocked(useLiveCollection).mockReturnValue([])
  const { rerender } = await renderHook(useReloadProfileList, { wrapper: Providers })
  await act(async () => {})

  jest.mocked(client.request).mockResolvedValueOnce({ getAccountProfilesByUserId: [family] })
  // The mock returns the same array on each render until this line replaces it. The hook's effect
  // compares by identity, so the new array is what triggers the second load.
  jest.mocked(useLiveCollection).mockReturnValue([{ ...family }])
  await act(() => rerender(undefined))
  const { accountProfiles, selectedAccountProfileId } = store.getState().accountProfile
  expect(accountProfiles.map(({ _id }) => _id)).toEqual(['family'])
  expect(selectedAccountProfileId).toBe('family')
})
