import { type Language, SUPPORTED_LANGUAGE } from '@/core/constants/languages'
import type { Database } from '@/core/database/Database'
import type { TranslationKey } from '@/core/translation/keys'
import TranslateService from '@/core/translation/TranslateService'
import { updateAccountProfileTrial } from '@/data/accountProfile/profileOnDevice'
import { findGuestProfile } from './handOverGuest'

/** A name that the app has given, in another language. What somebody has typed stays. */
function translateName(key: TranslationKey, name: string, lng: Language): string {
  const names = SUPPORTED_LANGUAGE.map((language) =>
    TranslateService.translate(key, { lng: language }),
  )
  return names.includes(name) ? TranslateService.translate(key, { lng }) : name
}

export const guestNameIn = (language: Language, name: string) =>
  translateName('trialUser', name, language)

/** A guest's profile is there before its owner can choose a language, and gets its name with that. */
export async function nameGuestProfile(realm: Database, language: Language) {
  const profile = findGuestProfile(realm)
  if (!profile) return
  const name = translateName('accountProfile.personalProfile', profile.name, language)
  if (name !== profile.name) await updateAccountProfileTrial(realm, { name }, profile._id)
}
