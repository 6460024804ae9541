/*
 * Reads a user's profiles from the device's database and turns them into plain copies for the
 * store, with dates as ISO strings.
 */
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import type { Database } from '@/core/database/Database'
import type { RecordOf } from '@/core/database/schema'
import type { AccountProfile } from '@/core/types/accountProfile'

/** Converts a profile from the device's database for the Redux store, which cannot contain `Date` objects. */
export const convertStoredProfile = (
  storedProfile: RecordOf<typeof AccountProfilesCollection>,
): AccountProfile => ({
  ...storedProfile,
  members: [...storedProfile.members],
  currencies: [...storedProfile.currencies],
  createdAt: storedProfile.createdAt.toISOString(),
  modifiedAt: storedProfile.modifiedAt.toISOString(),
})

/**
 * Any entry in `members` with this `userId` is enough, whatever its role or state. The result is
 * empty if nothing matches, and the records still hold `Date` objects until `convertStoredProfile`
 * is applied.
 */
export const findLocalProfiles = (realm: Database, userId: string) =>
  realm
    .all(AccountProfilesCollection)
    .filter(({ members }) => members.some((member) => member.userId === userId))
