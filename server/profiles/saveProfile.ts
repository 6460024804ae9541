/*
 * Creates profiles and applies changes to their settings. Both paths validate the input first,
 * build a complete new profile object, store it, and only then trigger what depends on it: default
 * pins for a new profile, notices for a changed one. Stored profiles are never modified in place,
 * which lets an update compare the states before and after.
 */
import { toSupportedLanguage } from '../../src/core/constants/languages.ts'
import type { ProfileSetting } from '../../src/core/types/accountProfile.ts'
import type { Account } from '../accounts/account.ts'
import type { Extensions } from '../base/extensions.ts'
import { pickLatestFields } from '../base/fieldTimes.ts'
import { refuse } from '../base/refusal.ts'
import type { Input } from '../base/schemaTypes.ts'
import { createId } from '../base/secrets.ts'
import { pickPictureUrl } from '../base/text.ts'
import { now } from '../base/time.ts'
import { notifyMembers, toProfileRef } from '../chat/memberNotices.ts'
import { createDefaultPins } from '../pins/pins.ts'
import { requireWritableProfile } from './access.ts'
import { parseCurrencies } from './parseCurrencies.ts'
import { getMainCurrency, type Profile, profiles, type ServerProfileType } from './profile.ts'

/**
 * Without 'PERSONAL', so a request to create such a profile is refused.
 */
const TYPES: ServerProfileType[] = ['PERSONAL_PREMIUM', 'FAMILY', 'GROUP']

export function createProfile(
  owner: Account,
  input: Input<'AccountProfileInput'>,
  _id = createId(),
): Profile {
  // Read once, so that the creation, the first modification and the owner's joining share the same
  // time.
  const createdAt = now()
  const profile: Profile = {
    _id,
    name: input.name?.trim() || refuse('Bad request'),
    profileType: TYPES.find((type) => type === input.profileType) ?? refuse('Bad request'),
    language: toSupportedLanguage(input.language),
    avatar: '',
    currencies: parseCurrencies(input.currencies),
    members: [
      {
        userId: owner._id,
        emailAddress: owner.address,
        role: 'Owner',
        state: 'Accepted',
        inviterId: null,
        joinedAt: createdAt,
      },
    ],
    createdAt,
    modifiedAt: createdAt,
  }
  profiles.put(profile)
  createDefaultPins(owner._id, profile)
  return profile
}

/** The changes that members are notified about. Each notice shows the new value. */
const NOTICES = [
  { payloadType: 'EDIT_PROFILE_NAME', getShownValue: (profile: Profile) => profile.name },
  { payloadType: 'EDIT_PROFILE_CURRENCY', getShownValue: getMainCurrency },
  { payloadType: 'EDIT_PROFILE_AVATAR', getShownValue: (profile: Profile) => profile.avatar },
] as const

/**
 * Compares shown values, not whole settings. Adding a secondary currency sends no notice, because
 * the main currency stays the same. A new language sends none either.
 */
function notifyOfChanges(actor: Account, before: Profile, after: Profile): void {
  for (const { payloadType, getShownValue } of NOTICES) {
    const [previousInfo, editedInfo] = [getShownValue(before), getShownValue(after)]
    if (previousInfo === editedInfo) continue
    notifyMembers(after, actor._id, () => ({
      payload: { payloadType, accountProfile: toProfileRef(after), previousInfo, editedInfo },
    }))
  }
}

type Setting = ProfileSetting | 'language'

export interface ProfileChange extends Partial<Record<Setting, unknown>> {
  _id: string
  name?: string | null
  language?: string | null
  avatar?: string | null
  currencies?: (Input<'CurrencyInput'> | null)[] | null
}

export function updateProfile(
  actor: Account,
  { _id, ...input }: ProfileChange,
  extensions: Extensions,
): Profile {
  const before = requireWritableProfile(actor, _id)
  // From here on, only the fields that this call returns count, not the raw input.
  const change = pickLatestFields('profile', _id, input, extensions)
  // Missing or empty values keep the current setting, so a blank name is ignored here, whereas
  // createProfile refuses it. An empty currency list is not a missing one: it results in USD as
  // the only currency.
  const settings: Pick<Profile, Setting> = {
    name: change.name?.trim() || before.name,
    language: change.language ? toSupportedLanguage(change.language) : before.language,
    avatar: pickPictureUrl(change.avatar, before.avatar),
    currencies: change.currencies ? parseCurrencies(change.currencies) : before.currencies,
  }
  const after: Profile = { ...before, ...settings, modifiedAt: now() }
  profiles.put(after)
  // Nobody can be invited to a 'PERSONAL_PREMIUM' profile, so there are no other members to
  // notify.
  if (after.profileType !== 'PERSONAL_PREMIUM') notifyOfChanges(actor, before, after)
  return after
}
