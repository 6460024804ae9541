import { client } from '@/core/server/client'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { getAccountProfiles } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import {
  addAccountProfile,
  addDefaultAvatar,
  modifyAccountProfile,
} from '@/core/store/slices/accountProfile'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { store } from '@/core/store/store'
import type { AccountProfile } from '@/core/types/accountProfile'
import { deepEqual } from '@/core/utils/deepEqual'
import { LoggerService } from '@/core/utils/logger'
import { GET_ACCOUNT_PROFILES_BY_USER_ID } from './documents'
import { isUserNotInProfile } from './membership'
import { pickProfileSettings } from './pickProfileSettings'
import { removeDeletedProfiles, showRemovedFromProfileDialog } from './removedProfiles'

/**
 * Prepares a profile for `deepEqual`. Stored and live profiles represent empty values differently, for example as null
 * or as an empty text.
 */
const toComparable = ({ profileType, members, ...profile }: AccountProfile) => ({
  profileType,
  settings: Object.values(
    pickProfileSettings({
      ...profile,
      // Leave out the exchange rates, which only live profiles contain.
      currencies: profile.currencies.map(({ code, type }) => ({ code, type })),
    }),
  ).map((value) => value ?? ''),
  members: members.map(({ userId, nickname, state, role }) =>
    [userId, nickname, state, role].map((value) => value || ''),
  ),
})

const getServerProfiles = () =>
  getAccountProfiles(store.getState()).filter(({ profileType }) => profileType !== 'PERSONAL')

/**
 * Removes all server profiles from the list if the server confirms that they were deleted. The empty live collection
 * does not prove this, because it is also empty until the connection is logged in.
 */
async function removeAllIfDeleted(userId: string) {
  const profiles = getServerProfiles()
  if (!profiles.length) return
  try {
    const answer = await client.request(GET_ACCOUNT_PROFILES_BY_USER_ID, { userId })
    const isDeleted = answer.getAccountProfilesByUserId?.length === 0
    if (isDeleted && getUserInfo(store.getState())?._id === userId) removeDeletedProfiles(profiles)
  } catch (error) {
    LoggerService({ funcName: 'syncServerProfiles.removeAllIfDeleted', text: error })
  }
}

/**
 * Updates the profile list from the live profiles, which the server pushes. Leaves out profiles to which the user is
 * only invited. Keeps profiles that the user has left, so that their earlier transactions can still be read.
 */
export function syncServerProfiles(liveProfiles: readonly AccountProfile[], userId: string) {
  // For a moment after signing out, the live collection still contains the profiles of the previous user.
  const ownProfiles = liveProfiles.filter(({ members }) =>
    members?.some((member) => member.userId === userId),
  )
  if (!ownProfiles.length) {
    removeAllIfDeleted(userId)
    return
  }
  const stored = new Map(getServerProfiles().map((profile) => [profile._id, profile]))
  const selectedId = getSelectedProfileId()
  const added: AccountProfile[] = []
  for (const liveProfile of ownProfiles) {
    const profile = {
      ...liveProfile,
      // The server omits empty fields.
      currencies: liveProfile.currencies ?? [],
      isUserNotInProfile: isUserNotInProfile(liveProfile, userId),
    }
    const current = stored.get(profile._id)
    stored.delete(profile._id)
    if (!current) added.push(addDefaultAvatar(profile))
    else if (!deepEqual(toComparable(current), toComparable(profile))) {
      store.dispatch(modifyAccountProfile(profile))
      // The user has joined the profile again. Load the transactions that were recorded in the meantime.
      if (current.isUserNotInProfile && !profile.isUserNotInProfile) {
        store.dispatch(onChangeTransaction(true))
      }
      const isRemoved = profile.isUserNotInProfile && !current.isUserNotInProfile
      if (isRemoved && profile._id === selectedId) showRemovedFromProfileDialog(profile)
    }
  }
  store.dispatch(addAccountProfile({ accountProfiles: added, userId }))
  removeDeletedProfiles([...stored.values()])
}
