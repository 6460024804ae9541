/*
 * Runs the user tracker against the real store, with the server client and the live collection
 * replaced by mocks. Tests start with `track`, which fills the store and the live collection with
 * the same shared profiles and selects `home`. They then pass new live profiles through the
 * function it returns, or dispatch to the store directly, and read the outcome from the store or
 * the mocks. Answers of the mocked client stay in force until replaced, so a test has to set a new
 * one before the change that should receive it.
 */
import { act, renderHook } from '@testing-library/react-native'
import { ChatProviderService, ModalProviderService } from '@/components/overlays/references'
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
import { createSampleProfile } from '@/test/samples'
import { useUserTracker } from './useUserTracker'

jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client')
jest.mock('@/core/server/useLiveCollection')
// The subscription counts as ready from the first render, so whether live profiles are applied
// depends on the user, the loading overlay and the collection.
jest.mock('@/core/server/useSubscription', () => ({ useSubscription: () => true }))

type LiveProfile = AccountProfile & LiveDocument

function createProfile(name: string, state: MemberState = 'Accepted'): LiveProfile {
  const members = [{ userId: 'an', nickname: 'An', state, role: 'Member' as const }]
  return { ...createSampleProfile(name), members, avatar: '' }
}
/**
 * This profile is never part of the live profiles, so its place in the expected lists shows that
 * syncing leaves profiles of this type alone.
 */
const localProfile: AccountProfile = { ...createProfile('own'), profileType: 'PERSONAL' }

const getProfileIds = () => store.getState().accountProfile.accountProfiles.map(({ _id }) => _id)

/** Renders the hook with a list that matches the server's. Returns a function that changes the live profiles. */
async function track(...profiles: LiveProfile[]) {
  // Every request gets this answer, whatever it asks for. It contains no profile list, which
  // matters where a deletion needs the server's confirmation.
  jest
    .mocked(client.request)
    .mockResolvedValue({ getAccountProfileMembersShared: [{ userId: 'an' }] })
  // The hook skips a collection that is identical to the one it synced last. This array stays the
  // same across renders, so a plain rerender syncs nothing.
  jest.mocked(useLiveCollection).mockReturnValue(profiles)
  store.dispatch(updateUserInfo({ _id: 'an' }))
  store.dispatch(setAccountProfiles([localProfile, ...profiles]))
  store.dispatch(setSelectedAccountProfileId('home'))
  const { rerender } = await renderHook(useUserTracker, { wrapper: Providers })
  await act(async () => {})
  // The rest parameter creates a new array for each call, even without arguments, so each call
  // counts as a change of the collection.
  return async (...changed: LiveProfile[]) => {
    jest.mocked(useLiveCollection).mockReturnValue(changed)
    await rerender(undefined)
  }
}

test('adds, updates and removes profiles as on the server, but not those with open invitations', async () => {
  const setLiveProfiles = await track(createProfile('home'), createProfile('club'))
  // Without a member entry for the user, this profile has to stay out of the list, just like the
  // pending invitation.
  const strangers = { ...createProfile('strangers'), members: [] }
  await setLiveProfiles(
    createProfile('club', 'Removed'),
    createProfile('trip'),
    createProfile('invited', 'Pending'),
    strangers,
  )
  // `home` was selected and is missing from the live profiles, so it goes and the selection falls
  // back to `own`. `club` stays although the user was removed from it, but is marked accordingly.
  expect(getProfileIds()).toEqual(['own', 'club', 'trip'])
  expect(store.getState().accountProfile).toMatchObject({
    selectedAccountProfileId: 'own',
    accountProfiles: [
      {},
      { isUserNotInProfile: true },
      { isUserNotInProfile: false, avatarDefault: {} },
    ],
  })

  // The live collection is also empty without a login, so the server has to confirm the deletion.
  await setLiveProfiles()
  expect(getProfileIds()).toEqual(['own', 'club', 'trip'])
  // Now the server itself answers with an empty list. The next call passes another empty array,
  // which is synced again because it is a new object, and `club` and `trip` disappear.
  jest.mocked(client.request).mockResolvedValue({ getAccountProfilesByUserId: [] })
  await setLiveProfiles()
  expect(getProfileIds()).toEqual(['own'])
})

test('tells a user who was removed from the selected profile, and opens home when that profile is deleted', async () => {
  const dialog = jest.spyOn(ModalProviderService, 'show')
  const setLiveProfiles = await track(createProfile('home'), createProfile('club'))
  jest.useFakeTimers()
  // Losing membership of `club` must not open the dialog, because `home` is selected. The timers
  // run before the check, so that a delayed dialog would be noticed too.
  await setLiveProfiles(createProfile('home'), createProfile('club', 'RemovedFormer'))
  await act(() => jest.runAllTimers())
  expect(dialog).not.toHaveBeenCalled()
  await setLiveProfiles(
    createProfile('home', 'RemovedFormer'),
    createProfile('club', 'RemovedFormer'),
  )
  await act(() => jest.runAllTimers())
  jest.useRealTimers()
  expect(dialog).toHaveBeenCalledWith(
    expect.objectContaining({ title: 'You are no longer in home' }),
  )

  const closeChat = jest.spyOn(ChatProviderService, 'close')
  // The user had already lost access to `home`, and now the profile itself is gone. As `club` is
  // still in the collection, the absence counts as a deletion without an answer from the server.
  await setLiveProfiles(createProfile('club', 'RemovedFormer'))
  expect(closeChat).toHaveBeenCalled()
  expect(reset).toHaveBeenCalledWith('MAIN_BOTTOM_TAB')
  expect(showToast).toHaveBeenCalledWith(
    expect.objectContaining({ text1: 'home has been deleted' }),
  )
})

test('reloads the data of a profile when the user is a member again', async () => {
  const setLiveProfiles = await track(createProfile('home'))
  // Losing the membership alone must not request a reload. Only the step back to `Accepted` sets
  // the flag.
  await setLiveProfiles(createProfile('home', 'PendingFormer'))
  expect(store.getState().dashboard.isTransactionChanged).toBe(false)
  await setLiveProfiles(createProfile('home'))
  expect(store.getState().dashboard.isTransactionChanged).toBe(true)
})

test('ignores live profiles while the loading overlay is shown, and keeps a profile that was just created', async () => {
  const setLiveProfiles = await track(createProfile('home'))
  await act(async () => store.dispatch(startLoadingRoot()))
  await setLiveProfiles(createProfile('home'), createProfile('club'))
  expect(getProfileIds()).toEqual(['own', 'home'])
  // The collection was not recorded as synced while the overlay was shown. Hiding the overlay
  // therefore applies it now, without another change from the server, and adds `club`.
  await act(async () => store.dispatch(stopLoadingRoot()))
  expect(getProfileIds()).toEqual(['own', 'home', 'club'])

  await act(async () => {
    store.dispatch(startLoadingRoot())
    store.dispatch(
      setAccountProfiles([
        localProfile,
        createProfile('home'),
        createProfile('club'),
        createProfile('new'),
      ]),
    )
  })
  // The collection is still the one that was synced last, so hiding the overlay does not sync it
  // again. Otherwise `new`, which the collection lacks, would be removed.
  await act(async () => store.dispatch(stopLoadingRoot()))
  expect(getProfileIds()).toEqual(['own', 'home', 'club', 'new'])
})

test('saves which profile is selected, and loads its members', async () => {
  await track(createProfile('home'), createProfile('club'))
  await act(async () => store.dispatch(setSelectedAccountProfileId('club')))
  expect(client.request).toHaveBeenCalledWith(
    UPDATE_USER_INFO,
    expect.objectContaining({
      userId: 'an',
      profile: expect.objectContaining({ latestActiveAccountProfileId: 'club' }),
    }),
    expect.anything(),
  )
  // Selecting a profile empties the member list first, so this entry comes from a request made
  // after the selection.
  expect(store.getState().accountProfile.groupMembers).toMatchObject([{ userId: 'an' }])
})

test('keeps the latest members when an earlier request is answered late', async () => {
  const setLiveProfiles = await track(createProfile('home'))
  const outdatedRequest = Promise.withResolvers()
  // The next request stays open until the test resolves it, while later ones are answered at once
  // with `binh`.
  jest
    .mocked(client.request)
    .mockReturnValueOnce(outdatedRequest.promise)
    .mockResolvedValue({ getAccountProfileMembersShared: [{ userId: 'binh' }] })
  // The id stays the same and only the name changes, which makes the hook reload the members. The
  // second rename starts another reload while the first is still unanswered.
  await setLiveProfiles({ ...createProfile('home'), name: 'Our home' })
  await setLiveProfiles({ ...createProfile('home'), name: 'Our new home' })
  await act(async () =>
    outdatedRequest.resolve({ getAccountProfileMembersShared: [{ userId: 'an' }] }),
  )
  expect(store.getState().accountProfile.groupMembers).toMatchObject([{ userId: 'binh' }])
})

test('loads the members as soon as the server answers again', async () => {
  // The fake clock starts before the hook renders, so that the test controls the waiting times
  // between attempts.
  jest.useFakeTimers()
  jest.spyOn(console, 'log').mockReturnValue()
  await track(createProfile('home'), createProfile('club'))
  jest.mocked(client.request).mockRejectedValue(new Error('The server gave no answer'))
  await act(async () => store.dispatch(setSelectedAccountProfileId('club')))
  await act(() => jest.advanceTimersByTimeAsync(15_000))
  // The selection emptied the list, and 15 seconds of failing requests have not filled it.
  expect(store.getState().accountProfile.groupMembers).toEqual([])
  jest
    .mocked(client.request)
    .mockResolvedValue({ getAccountProfileMembersShared: [{ userId: 'an' }] })
  // Nothing is selected or changed here. The hook has to ask again by itself within these 10
  // seconds.
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  jest.useRealTimers()
  expect(store.getState().accountProfile.groupMembers).toMatchObject([{ userId: 'an' }])
})
