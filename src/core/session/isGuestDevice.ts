import { trialUserId } from '@/core/constants/guest'
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { UserCollection } from '@/core/database/collections/UserCollection'
import type { Database } from '@/core/database/Database'

/** Whether this device holds records of the user. Any of them may be damaged, so the others count as well. */
export const hasRecordsOf = (realm: Database, userId: string) =>
  realm.get(UserCollection, userId) !== undefined ||
  realm
    .all(AccountProfilesCollection)
    .some(({ members }) => members.some((member) => member.userId === userId)) ||
  realm.all(TransactionsCollection).some((transaction) => transaction.userId === userId)

/** Whether the records on this device are a guest's, whoever is signed in. */
export const isGuestDevice = (realm: Database) => hasRecordsOf(realm, trialUserId)
