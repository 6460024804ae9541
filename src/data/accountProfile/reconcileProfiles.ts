import { client } from '@/core/server/client'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getAccountProfiles } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import {
  addAccountProfile,
  modifyAccountProfile,
  removeAccountProfile,
  withAvatar,
} from '@/core/store/slices/accountProfile'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { store } from '@/core/store/store'
import type { AccountProfile } from '@/core/types/accountProfile'
import { deepEqual } from '@/core/utils/deepEqual'
import { LoggerService } from '@/core/utils/logger'
import { GET_ACCOUNT_PROFILES_BY_USER_ID } from './documents'
import { leaveDeletedProfile, tellOfRemoval } from './lostProfile'
import { isUserNotInProfile } from './membership'
import { settingsOf } from './settingsOf'

/** What both sides have in common; the one lacks what the other leaves empty. */
const comparable = ({ profileType, members, ...profile }: AccountProfile) => ({
  profileType,
  settings: Object.values(
    settingsOf({
      ...profile,
      // Live they come with their rates.
      currencies: profile.currencies.map(({ code, type }) => ({ code, type })),
    }),
  ).map((value) => value ?? ''),
  members: members.map(({ userId, nickname, state, role }) =>
    [userId, nickname, state, role].map((value) => value || ''),
  ),
})

const listedFromServer = () =>
  getAccountProfiles(store.getState()).filter(({ profileType }) => profileType !== 'PERSONAL')

/** Takes out of the list what is no longer on the server. */
function giveUp(profiles: AccountProfile[]) {
  const selectedId = selectedProfileId()
  store.dispatch(removeAccountProfile(profiles))
  const selected = profiles.find(({ _id }) => _id === selectedId)
  if (selected) leaveDeletedProfile(selected)
}

/**
 * Live there are no profiles. So it looks when the last one has been deleted, and as well on a connection
 * without its login, which is no reason to give up everything: the server is asked.
 */
async function giveUpAllIfGone(userId: string) {
  const listed = listedFromServer()
  if (!listed.length) return
  try {
    const answer = await client.request(GET_ACCOUNT_PROFILES_BY_USER_ID, { userId })
    const isGone = answer.getAccountProfilesByUserId?.length === 0
    if (isGone && getUserInfo(store.getState())?._id === userId) giveUp(listed)
  } catch (error) {
    LoggerService({ funcName: 'reconcileProfiles.giveUpAllIfGone', text: error })
  }
}

/**
 * Brings the list in line with the user's profiles on the server. One that the user has not accepted
 * yet stays out; one that the user has left stays in, for its past.
 */
export function reconcileProfiles(live: readonly AccountProfile[], userId: string) {
  // Those of a former account go a moment after it has signed out.
  const own = live.filter(({ members }) => members?.some((member) => member.userId === userId))
  if (!own.length) {
    giveUpAllIfGone(userId)
    return
  }
  const stored = new Map(listedFromServer().map((profile) => [profile._id, profile]))
  const selectedId = selectedProfileId()
  const added: AccountProfile[] = []
  for (const document of own) {
    const profile = {
      ...document,
      // The server leaves out what is empty.
      currencies: document.currencies ?? [],
      isUserNotInProfile: isUserNotInProfile(document, userId),
    }
    const known = stored.get(profile._id)
    stored.delete(profile._id)
    if (!known) added.push(withAvatar(profile))
    else if (!deepEqual(comparable(known), comparable(profile))) {
      store.dispatch(modifyAccountProfile(profile))
      // Who is back in sees what has been recorded meanwhile.
      if (known.isUserNotInProfile && !profile.isUserNotInProfile) {
        store.dispatch(onChangeTransaction(true))
      }
      const isRemoved = profile.isUserNotInProfile && !known.isUserNotInProfile
      if (isRemoved && profile._id === selectedId) tellOfRemoval(profile)
    }
  }
  store.dispatch(addAccountProfile({ accountProfiles: added, userId }))
  giveUp([...stored.values()])
}
