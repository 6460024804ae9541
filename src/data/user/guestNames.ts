import { type Language, SUPPORTED_LANGUAGE } from '@/core/constants/languages'
import type { Database } from '@/core/database/Database'
import type { TranslationKey } from '@/core/translation/keys'
import TranslateService from '@/core/translation/TranslateService'
import { updateAccountProfileTrial } from '@/data/accountProfile/profileOnDevice'
import { findGuestProfile } from './moveGuestRecords'

/** Translates a default name. Keeps the name if the user has changed it. */
function translateDefaultName(key: TranslationKey, name: string, lng: Language): string {
  const names = SUPPORTED_LANGUAGE.map((language) =>
    TranslateService.translate(key, { lng: language }),
  )
  return names.includes(name) ? TranslateService.translate(key, { lng }) : name
}

export const translateGuestName = (language: Language, name: string) =>
  translateDefaultName('trialUser', name, language)

/** Translates the default name of a guest's profile, which was created before the guest could choose a language. */
export async function translateGuestProfileName(realm: Database, language: Language) {
  const profile = findGuestProfile(realm)
  if (!profile) return
  const name = translateDefaultName('accountProfile.personalProfile', profile.name, language)
  if (name !== profile.name) await updateAccountProfileTrial(realm, { name }, profile._id)
}
