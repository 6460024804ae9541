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
import { findLocalProfiles, toStoreProfile } from './localProfiles'
import { removeDeletedProfiles } from './removedProfiles'

const getCurrentProfiles = () => getAccountProfiles(store.getState())

/** Selects the first profile if none is selected, because the app does not work without a selected profile. */
function selectFirstIfNone() {
  const [first] = getCurrentProfiles()
  if (!first || getSelectedAccountProfile(store.getState())) return
  store.dispatch(setSelectedAccountProfileId(first._id))
}

/**
 * Replaces the profile list: first the user's profiles on the device, then those on the server. Selects the preferred
 * profile, or keeps the selection. If the selected profile no longer exists, selects the first one.
 */
export function setProfileList(
  realm: Database,
  userId: string,
  serverProfiles: AccountProfile[],
  preferredId?: string | null,
) {
  const profiles = [...findLocalProfiles(realm, userId).map(toStoreProfile), ...serverProfiles]
  if (profiles.length === 0) return
  store.dispatch(setAccountProfiles(profiles))
  if (preferredId) store.dispatch(setSelectedAccountProfileId(preferredId))
  selectFirstIfNone()
}

/**
 * Updates the saved profile list with the profiles in the device's database. The list may have been saved by another
 * tab that did not know about a profile that was created or deleted here.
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
  selectFirstIfNone()
}

/** Puts a new profile at the top of the user's list without asking the server. */
export function addProfileFirst(profile: AccountProfile, userId: string) {
  const others = getCurrentProfiles().filter(
    ({ _id, members }) => _id !== profile._id && members.some((member) => member.userId === userId),
  )
  store.dispatch(setAccountProfiles([profile, ...others]))
  selectFirstIfNone()
}
