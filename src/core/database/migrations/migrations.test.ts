/*
 * Writes a log entry as an older schema version would have, opens it with the real configuration,
 * and compares the migrated records. The entry goes straight into the storage instead of through
 * `Database`, so the test can choose its schema version. The table holds versions on both sides of
 * the migrations' limits, and every case is opened twice to show that the result was saved.
 */
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { NotificationCollection } from '@/core/database/collections/NotificationCollection'
import { PinPagesCollection } from '@/core/database/collections/PinPagesCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { Database } from '@/core/database/Database'
import { openStorage } from '@/core/database/openStorage'
import { realmConfig } from '@/core/database/realmConfig'

/**
 * Pads the digit to the length of a record id: `id(2)` is 23 zeros followed by a 2.
 */
const id = (digit: number) => `${digit}`.padStart(24, '0')
/**
 * Both dates are built from local time, like the day computed by the migration, so the result does
 * not depend on the time zone. Month 2 is March.
 */
const evening = new Date(2023, 2, 5, 18, 30)
const midnight = new Date(2023, 2, 5)
const tags = [{ tagId: 'coffee', tag: 'coffee' }]

const profile = { profileType: 'PERSONAL', currencies: [], members: [{ userId: 'trial-user' }] }
/**
 * The pin belongs to the second profile, but the migration assigns the first. The owner therefore
 * shows whether the migration ran: `id(1)` if it did, `id(2)` if not.
 */
const pin = { accountProfileId: id(2), title: 'reports', isNew: false }
const reminder = { days: ['Mon'], isReminded: true, hour: 8, minute: 15 }

/** Before version 7, the parameters of a screen were stored as text. */
const oldScreens = ['{"isIncome":true}', '', '{broken'].map((params) => ({
  name: 'REPORT',
  params,
}))
/**
 * Serves as the expected result for all versions, and as the stored input from version 7 on.
 */
const screens = [{ isIncome: true }, {}, {}].map((params) => ({ name: 'REPORT', params }))

/** Stores records in the way that an app with the given schema version did. */
async function storeOldDatabase(schemaVersion: number, records: Record<string, object[]>) {
  const storage = await openStorage()
  // Records get ids by their place in the list, starting at 1. An `_id` of their own, like that of
  // the user, wins because it is spread last.
  const changes = Object.entries(records).map(([name, values]) => [
    name,
    { put: values.map((value, index) => ({ _id: id(index + 1), ...value })), deleted: [] },
  ])
  const entry = { schemaVersion, startsAnew: true, changes: Object.fromEntries(changes) }
  // An append must name the newest position in the log, or 0 if it is empty. Otherwise it is
  // rejected as a conflict.
  const last = (await storage.getPositions()).at(-1) ?? 0
  await storage.append(last, [JSON.stringify(entry)])
  await storage.close()
}

// From row to row, fewer migrations apply: version 7 no longer changes names and pins, 9 also
// keeps dates, 11 also keeps reminder times, and 12 also keeps tags.
it.each`
  version | date        | searchText  | name               | owner    | time       | keptTags
  ${3}    | ${midnight} | ${'cà phê'} | ${'Hồ sơ cá nhân'} | ${id(1)} | ${[21, 0]} | ${[]}
  ${7}    | ${midnight} | ${'cà phê'} | ${'Mine'}          | ${id(2)} | ${[21, 0]} | ${[]}
  ${9}    | ${evening}  | ${''}       | ${'Mine'}          | ${id(2)} | ${[21, 0]} | ${[]}
  ${11}   | ${evening}  | ${''}       | ${'Mine'}          | ${id(2)} | ${[8, 15]} | ${[]}
  ${12}   | ${evening}  | ${''}       | ${'Mine'}          | ${id(2)} | ${[8, 15]} | ${tags}
`(
  'migrates a database of version $version',
  async ({ version, date, searchText, name, owner, time, keptTags }) => {
    await storeOldDatabase(version, {
      users: [{ _id: 'trial-user', createdAt: evening, profile: {}, language: 'vi' }],
      account_profiles: [profile, profile].map((old) => ({ ...old, name: 'Mine' })),
      transactions: [{ amount: 4.5, date: evening, description: 'Cà Phê', tags }],
      pin_pages: (version < 7 ? oldScreens : screens).map((screen) => ({ ...pin, screen })),
      notification: [{ addTransactionRemind: reminder }, {}],
    })

    // The second time, the database has the current version and needs no migration.
    for (const _opening of [1, 2]) {
      const realm = await Database.open(realmConfig, openStorage)
      expect(realm.all(TransactionsCollection)).toMatchObject([
        { amount: 4.5, date, descriptionNormalize: searchText, isDeleted: false, tags: keptTags },
      ])
      expect(realm.all(AccountProfilesCollection)).toMatchObject([{ name }, { name }])
      expect(realm.all(PinPagesCollection)).toMatchObject(
        screens.map((screen) => ({ accountProfileId: owner, screen, title: 'reports' })),
      )
      const [hour, minute] = time
      // The second settings record was stored without a reminder, so the migration skips it and it
      // must come out switched off.
      expect(realm.all(NotificationCollection)).toMatchObject([
        { addTransactionRemind: { ...reminder, hour, minute } },
        { addTransactionRemind: { isReminded: false } },
      ])
      await realm.close()
    }
  },
)

it('refuses to open the records of a newer version', async () => {
  // This must stay above the `schemaVersion` in `realmConfig`, which is 17. Once the two are
  // equal, nothing is refused.
  await storeOldDatabase(18, { exchange_rate: [{ rate: 25000 }] })
  await expect(Database.open(realmConfig, openStorage)).rejects.toThrow('newer version')
})
