import { act, renderHook } from '@testing-library/react-native'
import { ModalProviderService } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { reset } from '@/core/navigation/navigationRef'
import { client } from '@/core/server/client'
import type { LiveDocument } from '@/core/server/ddp/LiveDocuments'
import { useLiveCollection } from '@/core/server/useLiveCollection'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { startLoadingRoot, stopLoadingRoot } from '@/core/store/slices/loading'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import type { AccountProfile, MemberState } from '@/core/types/accountProfile'
import { UPDATE_USER_INFO } from '@/data/user/documents'
import { Providers } from '@/test/Providers'
import { sampleProfile } from '@/test/samples'
import { useUserTracker } from './useUserTracker'

jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client')
jest.mock('@/core/server/useLiveCollection')
jest.mock('@/core/server/useSubscription', () => ({ useSubscription: () => true }))

type LiveProfile = AccountProfile & LiveDocument

function profile(name: string, state: MemberState = 'Accepted'): LiveProfile {
  const members = [{ userId: 'an', nickname: 'An', state, role: 'Member' as const }]
  return { ...sampleProfile(name), members, avatar: '' }
}
const own: AccountProfile = { ...profile('own'), profileType: 'PERSONAL' }

const list = () => store.getState().accountProfile.accountProfiles.map(({ _id }) => _id)

/** Tracks from a list that agrees with the server; answers how the server shows something else. */
async function track(...profiles: LiveProfile[]) {
  jest
    .mocked(client.request)
    .mockResolvedValue({ getAccountProfileMembersShared: [{ userId: 'an' }] })
  jest.mocked(useLiveCollection).mockReturnValue(profiles)
  store.dispatch(updateUserInfo({ _id: 'an' }))
  store.dispatch(setAccountProfiles([own, ...profiles]))
  store.dispatch(setSelectedAccountProfileId('home'))
  const { rerender } = await renderHook(useUserTracker, { wrapper: Providers })
  await act(async () => {})
  return async (...changed: LiveProfile[]) => {
    jest.mocked(useLiveCollection).mockReturnValue(changed)
    await rerender(undefined)
  }
}

test('profiles come, change and go with the server, whatever invitations are open', async () => {
  const show = await track(profile('home'), profile('club'))
  const strangers = { ...profile('strangers'), members: [] }
  await show(profile('club', 'Removed'), profile('trip'), profile('invited', 'Pending'), strangers)
  expect(list()).toEqual(['own', 'club', 'trip'])
  expect(store.getState().accountProfile).toMatchObject({
    selectedAccountProfileId: 'own',
    accountProfiles: [
      {},
      { isUserNotInProfile: true },
      { isUserNotInProfile: false, avatarDefault: {} },
    ],
  })

  // Nothing is live without a login, either: the server has the last word.
  await show()
  expect(list()).toEqual(['own', 'club', 'trip'])
  jest.mocked(client.request).mockResolvedValue({ getAccountProfilesByUserId: [] })
  await show()
  expect(list()).toEqual(['own'])
})

test('who is taken out of the open profile is told so, and who loses it goes home', async () => {
  const dialog = jest.spyOn(ModalProviderService, 'show')
  const show = await track(profile('home'), profile('club'))
  jest.useFakeTimers()
  await show(profile('home'), profile('club', 'RemovedFormer'))
  await act(() => jest.runAllTimers())
  expect(dialog).not.toHaveBeenCalled()
  await show(profile('home', 'RemovedFormer'), profile('club', 'RemovedFormer'))
  await act(() => jest.runAllTimers())
  jest.useRealTimers()
  expect(dialog).toHaveBeenCalledWith(
    expect.objectContaining({ title: 'You are no longer in home' }),
  )

  await show(profile('club', 'RemovedFormer'))
  expect(reset).toHaveBeenCalledWith('MAIN_BOTTOM_TAB')
  expect(showToast).toHaveBeenCalledWith(
    expect.objectContaining({ text1: 'home has been deleted' }),
  )
})

test('who is back in a profile is shown what was recorded meanwhile', async () => {
  const show = await track(profile('home'))
  await show(profile('home', 'PendingFormer'))
  expect(store.getState().dashboard.isTransactionChanged).toBe(false)
  await show(profile('home'))
  expect(store.getState().dashboard.isTransactionChanged).toBe(true)
})

test('an operation that holds the overlay on is not disturbed, and its profile is not given up', async () => {
  const show = await track(profile('home'))
  await act(async () => store.dispatch(startLoadingRoot()))
  await show(profile('home'), profile('club'))
  expect(list()).toEqual(['own', 'home'])
  await act(async () => store.dispatch(stopLoadingRoot()))
  expect(list()).toEqual(['own', 'home', 'club'])

  await act(async () => {
    store.dispatch(startLoadingRoot())
    store.dispatch(setAccountProfiles([own, profile('home'), profile('club'), profile('new')]))
  })
  await act(async () => store.dispatch(stopLoadingRoot()))
  expect(list()).toEqual(['own', 'home', 'club', 'new'])
})

test('the selected profile is remembered, and its members are at hand', async () => {
  await track(profile('home'), profile('club'))
  await act(async () => store.dispatch(setSelectedAccountProfileId('club')))
  expect(client.request).toHaveBeenCalledWith(
    UPDATE_USER_INFO,
    expect.objectContaining({
      userId: 'an',
      profile: expect.objectContaining({ latestActiveAccountProfileId: 'club' }),
    }),
    expect.anything(),
  )
  expect(store.getState().accountProfile.groupMembers).toMatchObject([{ userId: 'an' }])
})

test('members that were asked for before a change do not take the place of the later ones', async () => {
  const show = await track(profile('home'))
  const late = Promise.withResolvers()
  jest
    .mocked(client.request)
    .mockReturnValueOnce(late.promise)
    .mockResolvedValue({ getAccountProfileMembersShared: [{ userId: 'binh' }] })
  await show({ ...profile('home'), name: 'Our home' })
  await show({ ...profile('home'), name: 'Our new home' })
  await act(async () => late.resolve({ getAccountProfileMembersShared: [{ userId: 'an' }] }))
  expect(store.getState().accountProfile.groupMembers).toMatchObject([{ userId: 'binh' }])
})

test('members that could not be loaded come as soon as the server answers again', async () => {
  jest.useFakeTimers()
  jest.spyOn(console, 'log').mockReturnValue()
  await track(profile('home'), profile('club'))
  jest.mocked(client.request).mockRejectedValue(new Error('The server gave no answer'))
  await act(async () => store.dispatch(setSelectedAccountProfileId('club')))
  await act(() => jest.advanceTimersByTimeAsync(15_000))
  expect(store.getState().accountProfile.groupMembers).toEqual([])
  jest
    .mocked(client.request)
    .mockResolvedValue({ getAccountProfileMembersShared: [{ userId: 'an' }] })
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  jest.useRealTimers()
  expect(store.getState().accountProfile.groupMembers).toMatchObject([{ userId: 'an' }])
})
