import type { Database } from '@/core/database/Database'
import {
  getAccountProfiles,
  getSelectedAccountProfileId,
} from '@/core/store/selectors/accountProfile'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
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
  const [first] = profiles
  if (!first) return
  storeProfiles(profiles)
  const wantedId = preferredId ?? getSelectedAccountProfileId(store.getState())
  const selected = profiles.find(({ _id }) => _id === wantedId) ?? first
  store.dispatch(setSelectedAccountProfileId(selected._id))
}

/** Puts a new profile in front of the others that this user has, without asking the server. */
export function showFirst(profile: AccountProfile, userId: string) {
  const others = presentProfiles().filter(
    ({ _id, members }) => _id !== profile._id && members.some((member) => member.userId === userId),
  )
  storeProfiles([profile, ...others])
}
