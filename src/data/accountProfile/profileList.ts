import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import type { Database } from '@/core/database/Database'
import {
  getAccountProfiles,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import type { AccountProfile } from '@/core/types/accountProfile'
import { convertStoredProfile, findLocalProfiles } from './localProfiles'
import { removeDeletedProfiles } from './removedProfiles'

const getCurrentProfiles = () => getAccountProfiles(store.getState())

/** Selects the first profile if none is selected, because the app does not work without a selected profile. */
function selectFirstProfileIfNoneSelected() {
  const [first] = getCurrentProfiles()
  if (!first || getSelectedAccountProfile(store.getState())) return
  store.dispatch(setSelectedAccountProfileId(first._id))
}

/**
 * Replaces the profile list with the user's profiles on the device, followed by `serverProfiles`. Selects the profile
 * with `preferredProfileId`. Without this id, keeps the selected profile if it still exists, and otherwise selects the
 * first one.
 */
export function setProfileList(
  realm: Database,
  userId: string,
  serverProfiles: AccountProfile[],
  preferredProfileId?: string | null,
) {
  const profiles = [
    ...findLocalProfiles(realm, userId).map(convertStoredProfile),
    ...serverProfiles,
  ]
  if (profiles.length === 0) return
  store.dispatch(setAccountProfiles(profiles))
  if (preferredProfileId) store.dispatch(setSelectedAccountProfileId(preferredProfileId))
  selectFirstProfileIfNoneSelected()
}

/**
 * Updates the profile list from the device's database. Another browser tab may have saved the list without the latest
 * created and deleted profiles.
 */
export function syncLocalProfiles(realm: Database) {
  const user = getUserInfo(store.getState())
  if (!user) return
  const isLocal = ({ profileType }: AccountProfile) => profileType === 'PERSONAL'
  const isDeleted = ({ _id }: AccountProfile) => !realm.get(AccountProfilesCollection, _id)
  removeDeletedProfiles(getCurrentProfiles().filter(isLocal).filter(isDeleted))
  setProfileList(
    realm,
    user._id,
    getCurrentProfiles().filter((profile) => !isLocal(profile)),
  )
  selectFirstProfileIfNoneSelected()
}

/** Adds a new profile at the top of the list, without reloading the list from the server. */
export function addProfileToTopOfList(newProfile: AccountProfile, userId: string) {
  const others = getCurrentProfiles().filter(
    ({ _id, members }) =>
      _id !== newProfile._id && members.some((member) => member.userId === userId),
  )
  store.dispatch(setAccountProfiles([newProfile, ...others]))
  selectFirstProfileIfNoneSelected()
}
