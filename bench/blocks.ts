import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { Database } from '@/core/database/Database'
import { realmConfig } from '@/core/database/realmConfig'
import { openStorage } from '@/core/database/storage'
import { findLocalProfiles } from '@/data/accountProfile/localProfiles'
import { handOverGuest } from '@/data/user/handOverGuest'
import { longestBlock } from './longestBlock'

let realm: Database

/** The longest time that a page is busy with all records at once, in milliseconds. */
export const blocks = {
  open: () =>
    longestBlock(async () => {
      realm = await Database.open(realmConfig, openStorage)
    }),

  handOver: () => longestBlock(() => handOverGuest(realm, 'account')),

  /** While another tab hands the records over. */
  hearOfHandOver: () =>
    longestBlock(
      () =>
        new Promise<void>((resolve) => {
          const stop = realm.subscribe(() => {
            if (findLocalProfiles(realm, 'account').length === 0) return
            stop()
            resolve()
          })
        }),
    ),

  /** Makes the log long: each transaction has been written several times then. */
  changeAll: () =>
    realm.write(() => realm.updateAll(TransactionsCollection, () => true, { isDeleted: false })),

  sumUp: () =>
    longestBlock(async () => {
      while (await realm.tidyUp()) {}
    }),
}
