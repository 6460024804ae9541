import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { Database } from '@/core/database/Database'
import { openStorage } from '@/core/database/openStorage'
import { realmConfig } from '@/core/database/realmConfig'
import { findLocalProfiles } from '@/data/accountProfile/localProfiles'
import { moveGuestRecords } from '@/data/user/moveGuestRecords'
import { measureLongestBlock } from './measureLongestBlock'

let realm: Database

/** Each function measures the longest time in which the page cannot respond to a touch, in milliseconds. */
export const blockingTimes = {
  open: () =>
    measureLongestBlock(async () => {
      realm = await Database.open(realmConfig, openStorage)
    }),

  handOverGuest: () => measureLongestBlock(() => moveGuestRecords(realm, 'account')),

  /** Measures another tab while this one hands the records over. */
  receiveHandOver: () =>
    measureLongestBlock(
      () =>
        new Promise<void>((resolve) => {
          const stop = realm.subscribe(() => {
            if (findLocalProfiles(realm, 'account').length === 0) return
            stop()
            resolve()
          })
        }),
    ),

  /** Writes all transactions again, so that the log is long enough to be compacted. */
  lengthenLog: () =>
    realm.write(() => realm.updateAll(TransactionsCollection, () => true, { isDeleted: false })),

  compactLog: () =>
    measureLongestBlock(async () => {
      while (await realm.compactLog()) {}
    }),
}
