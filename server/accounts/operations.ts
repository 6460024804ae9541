/*
 * Lets callers read and change only their own account. Both methods refuse a user id other than
 * the caller's, then work from the caller's record that was passed in. An update is merged into a
 * copy of that record, stored, and returned as a user view.
 */
import { toSupportedLanguage } from '../../src/core/constants/languages.ts'
import type { Extensions } from '../base/extensions.ts'
import { pickLatestFields } from '../base/fieldTimes.ts'
import { refuse } from '../base/refusal.ts'
import type { Input } from '../base/schemaTypes.ts'
import { pickPictureUrl } from '../base/text.ts'
import { deviceTokens } from '../notices/deviceTokens.ts'
import { findReadableProfiles } from '../profiles/access.ts'
import { toProfileView } from '../profiles/toProfileView.ts'
import { type Account, accounts, toUserView } from './account.ts'

interface Update {
  userId: string
  language?: string | null
  profile?: Input<'ProfileInput'> | null
  isReadTutorial?: boolean | null
}

export const accountOperations = {
  getFullUser({ userId }: { userId: string }, caller: Account) {
    if (userId !== caller._id) refuse('Not allowed')
    return {
      ...toUserView(caller),
      latestDeviceToken: deviceTokens.find({ accountId: caller._id }).at(-1)?._id,
      accountProfiles: findReadableProfiles(caller).map(toProfileView),
    }
  },

  updateUser({ userId, profile, ...others }: Update, caller: Account, extensions: Extensions = {}) {
    if (userId !== caller._id) refuse('Not allowed')
    // The order of the spreads matters: a top-level `language` or `isReadTutorial` overrides a
    // field of that name in `profile`, even with null.
    const latest = pickLatestFields('user', userId, { ...profile, ...others }, extensions)
    const { language, isReadTutorial } = latest
    // Null or missing values keep what the account has. An `isReadTutorial` of false is still
    // stored, while an empty `language` changes nothing.
    const changed: Account = {
      ...caller,
      language: language ? toSupportedLanguage(language) : caller.language,
      isReadTutorial: isReadTutorial ?? caller.isReadTutorial,
      name: latest.name ?? caller.name,
      picture: pickPictureUrl(latest.profile_pic, caller.picture),
      latestActiveAccountProfileId:
        latest.latestActiveAccountProfileId ?? caller.latestActiveAccountProfileId,
    }
    accounts.put(changed)
    return toUserView(changed)
  },
}
