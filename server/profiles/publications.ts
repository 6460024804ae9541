import type { Publication } from '../ddp/liveDocument.ts'
import { readableProfiles } from './access.ts'
import { toProfile } from './views.ts'

export const profilePublications: Record<string, Publication> = {
  accountProfile: (account, userId) =>
    userId === account._id
      ? readableProfiles(account).map((profile) => {
          const { _id, createdAt, modifiedAt, past, ...fields } = toProfile(profile)
          return { collection: 'account_profiles', id: _id, fields }
        })
      : [],
}
