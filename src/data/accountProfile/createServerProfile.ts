/*
 * Creates a profile on the server in such a way that a repeated attempt finds the profile of an
 * earlier one instead of adding a second. Each attempt records the ids of the profiles known
 * beforehand, and an owned profile of the same type that is not among them counts as the result.
 * The record stays in the outbox until the user opens a new profile, which is when the second
 * function has to be called.
 */
import { client } from '@/core/server/client'
import { getAccountProfiles } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { removePendingCreation } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { AccountProfile, ProfileType } from '@/core/types/accountProfile'
import type { UserInfo } from '@/core/types/user'
import { getProfileNameDefaultByType } from '@/core/utils/labels'
import { createRecordOnce } from '@/data/shared/createRecordOnce'
import { ADD_PREMIUM_ACCOUNT_PROFILE, GET_ACCOUNT_PROFILES_BY_USER_ID } from './documents'
import { isOwner } from './membership'
import { getNewProfileCurrencies } from './profileCurrencies'
import { toAccountProfile, toAccountProfiles } from './toAccountProfile'

/**
 * The profile type follows this prefix in the key, so attempts for different types stay apart,
 * while the cleanup below finds them all by the prefix.
 */
const KEY_PREFIX = 'profile/new '

interface Attempt {
  /** The ids of all profiles that existed before the attempt, to recognise the new one. */
  knownIds: string[]
}

/** Creates a profile on the server. If an earlier attempt has already created it, returns that profile. */
export const createServerProfile = (
  { _id: userId, profile }: UserInfo,
  profileType: Exclude<ProfileType, 'PERSONAL'>,
) =>
  createRecordOnce<Attempt, AccountProfile>({
    key: `${KEY_PREFIX}${profileType}`,
    identifyingFields: { knownIds: getAccountProfiles(store.getState()).map(({ _id }) => _id) },
    // Compares with the ids of the recorded attempt, not with the current list, which may already
    // contain the new profile. If no ids were recorded, the first owned profile of this type
    // matches.
    async find([first]) {
      const answer = await client.request(GET_ACCOUNT_PROFILES_BY_USER_ID, { userId })
      return toAccountProfiles(answer.getAccountProfilesByUserId, userId).find(
        (found) =>
          found.profileType === profileType &&
          isOwner(found, userId) &&
          !first?.knownIds?.includes(found._id),
      )
    },
    async create(extensions) {
      const accountProfile = {
        members: [{ userId, nickname: profile?.name }],
        profileType,
        language: TranslateService.language(),
        currencies: getNewProfileCurrencies(),
        name: TranslateService.translate(getProfileNameDefaultByType(profileType)),
      }
      const answer = await client.request(
        ADD_PREMIUM_ACCOUNT_PROFILE,
        { accountProfile },
        extensions,
      )
      // An answer without a profile has to count as a failure, because there is nothing to convert
      // or return.
      if (!answer.addPremiumAccountProfile) throw new Error('The server gave no profile')
      return toAccountProfile(answer.addPremiumAccountProfile, userId)
    },
  })

/**
 * Call this when the user opens a newly created profile. Otherwise, adding another profile would return the same one
 * again.
 */
export function removePendingProfileCreation(profileId: string) {
  const state = store.getState()
  const currentUserId = getUserInfo(state)?._id
  for (const { _id, userId, key, given } of state.outbox.creations) {
    const [{ knownIds = [] } = {}] = given as Partial<Attempt>[]
    // With known ids "a" and "b", opening "c" ends the pending creation, but opening "a" keeps it.
    // A creation without recorded ids counts as new for every profile.
    const isNew =
      key.startsWith(KEY_PREFIX) && userId === currentUserId && !knownIds.includes(profileId)
    if (isNew) store.dispatch(removePendingCreation(_id))
  }
}
