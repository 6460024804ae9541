/*
 * Publishes the readable profiles of an account as live documents, and an empty list if another
 * user's id is requested.
 */
import type { Publication } from '../ddp/liveDocument.ts'
import { findReadableProfiles } from './access.ts'
import { toProfileView } from './toProfileView.ts'

export const profilePublications: Record<string, Publication> = {
  accountProfile: (account, userId) =>
    userId === account._id
      ? findReadableProfiles(account).map((profile) => {
          // The id moves to the document itself.
          const { _id, createdAt, modifiedAt, past, ...fields } = toProfileView(profile)
          return { collection: 'account_profiles', id: _id, fields }
        })
      : [],
}
