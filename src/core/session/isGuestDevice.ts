import { trialUserId } from '@/core/constants/guest'
import { UserCollection } from '@/core/database/collections/UserCollection'
import type { Database } from '@/core/database/Database'

/** Whether the records on this device are a guest's, whoever is signed in. */
export const isGuestDevice = (realm: Database) => Boolean(realm.get(UserCollection, trialUserId))
