import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getAccountProfiles } from '@/core/store/selectors/accountProfile'
import {
  addAccountProfile,
  modifyAccountProfile,
  removeAccountProfile,
  withAvatar,
} from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import type { AccountProfile } from '@/core/types/accountProfile'
import { deepEqual } from '@/core/utils/deepEqual'
import { leaveDeletedProfile, tellOfRemoval } from './lostProfile'
import { isUserNotInProfile } from './membership'

/** What both sides have in common; the one lacks what the other leaves empty. */
const comparable = ({ name, avatar, profileType, currencies, members }: AccountProfile) => ({
  name,
  avatar: avatar || '',
  profileType,
  currencies: currencies.map(({ code, type }) => [code, type]),
  members: members.map(({ userId, nickname, state, role }) =>
    [userId, nickname, state, role].map((value) => value || ''),
  ),
})

/**
 * Brings the list in line with the user's profiles on the server. One that the user has not accepted
 * yet stays out; one that the user has left stays in, for its past.
 */
export function reconcileProfiles(live: readonly AccountProfile[], userId: string) {
  // Those of a former account go a moment after it has signed out.
  const own = live.filter(({ members }) => members?.some((member) => member.userId === userId))
  // A connection without its login shows nothing, which is no reason to give up everything.
  if (!own.length) return
  const stored = new Map(
    getAccountProfiles(store.getState())
      .filter(({ profileType }) => profileType !== 'PERSONAL')
      .map((profile) => [profile._id, profile]),
  )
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
      const isRemoved = profile.isUserNotInProfile && !known.isUserNotInProfile
      if (isRemoved && profile._id === selectedId) tellOfRemoval(profile)
    }
  }
  store.dispatch(addAccountProfile({ accountProfiles: added, userId }))
  store.dispatch(removeAccountProfile([...stored.values()]))
  const deleted = stored.get(selectedId)
  if (deleted) leaveDeletedProfile(deleted)
}
