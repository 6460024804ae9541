import type { Publication } from '../ddp/liveDocument.ts'
import { readableProfiles } from './access.ts'
import { toProfile } from './views.ts'

export const profilePublications: Record<string, Publication> = {
  accountProfile: (account, userId) =>
    userId === account._id
      ? readableProfiles(account).map((profile) => {
          const { name, avatar, profileType, language, currencies, members } = toProfile(profile)
          return {
            collection: 'account_profiles',
            id: profile._id,
            fields: { name, avatar, profileType, language, currencies, members },
          }
        })
      : [],
}
