import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import type { Database } from '@/core/database/Database'
import {
  getAccountProfiles,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import {
  removeAccountProfile,
  setAccountProfiles,
  setSelectedAccountProfileId,
} from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import type { AccountProfile } from '@/core/types/accountProfile'
import { findLocalProfiles, toStoreProfile } from './localProfiles'

const presentProfiles = () => getAccountProfiles(store.getState())

/** A profile without a picture keeps the animal that stands for it. */
function storeProfiles(profiles: AccountProfile[]) {
  const avatars = new Map(presentProfiles().map(({ _id, avatarDefault }) => [_id, avatarDefault]))
  store.dispatch(
    setAccountProfiles(
      profiles.map((profile) => ({ ...profile, avatarDefault: avatars.get(profile._id) })),
    ),
  )
}

/** Nothing in the app works without a selected profile, so the first one is selected when none is. */
function selectFirstWhenNone() {
  const [first] = presentProfiles()
  if (!first || getSelectedAccountProfile(store.getState())) return
  store.dispatch(setSelectedAccountProfileId(first._id))
}

/**
 * Shows the profiles that the device holds for this user, then those of the server. The preferred
 * one is selected; without it what was selected stays so, and when that is gone the first one is.
 */
export function showProfiles(
  realm: Database,
  userId: string,
  serverProfiles: AccountProfile[],
  preferredId?: string | null,
) {
  const profiles = [...findLocalProfiles(realm, userId).map(toStoreProfile), ...serverProfiles]
  if (profiles.length === 0) return
  storeProfiles(profiles)
  if (preferredId) store.dispatch(setSelectedAccountProfileId(preferredId))
  selectFirstWhenNone()
}

/**
 * Brings the saved list in line with what the device holds. Another tab may have written it, one that
 * knew nothing of a profile that was made here, or deleted.
 */
export function restoreLocalProfiles(realm: Database) {
  const user = getUserInfo(store.getState())
  if (!user) return
  const isLocal = ({ profileType }: AccountProfile) => profileType === 'PERSONAL'
  const isGone = ({ _id }: AccountProfile) => !realm.get(AccountProfilesCollection, _id)
  store.dispatch(removeAccountProfile(presentProfiles().filter(isLocal).filter(isGone)))
  showProfiles(
    realm,
    user._id,
    presentProfiles().filter((profile) => !isLocal(profile)),
  )
  selectFirstWhenNone()
}

/** Puts a new profile in front of the others that this user has, without asking the server. */
export function showFirst(profile: AccountProfile, userId: string) {
  const others = presentProfiles().filter(
    ({ _id, members }) => _id !== profile._id && members.some((member) => member.userId === userId),
  )
  storeProfiles([profile, ...others])
  selectFirstWhenNone()
}
