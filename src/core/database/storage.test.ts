import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { keepFilesIn } from '@/test/sqliteDouble'
import { ExchangeRateCollection } from './collections/ExchangeRateCollection'
import { Database } from './Database'
import { realmConfig } from './realmConfig'
import { openStorage } from './storage'

const PAGE = 4096
const RATES = 200

let folder: string

function startAnew() {
  folder = mkdtempSync(join(tmpdir(), 'records-'))
  keepFilesIn(folder)
}

beforeEach(startAnew)
afterEach(() => rmSync(folder, { recursive: true }))

const open = () => Database.open(realmConfig, openStorage)

const add = (realm: Database, value: number) =>
  realm.write(() =>
    realm.create(ExchangeRateCollection, ExchangeRateCollection.generate({ code: 'USD', value })),
  )

const valuesOf = (realm: Database) => realm.all(ExchangeRateCollection).map(({ value }) => value)

test('a damaged page costs what lies on it, is told of once, and takes no later record', async () => {
  const before = await open()
  for (let value = 1; value <= RATES; value++) await add(before, value)
  await before.close()
  const file = join(folder, 'records.db')
  const whole = readFileSync(file)
  // The first two lead to all others.
  for (let page = 2; page < whole.length / PAGE; page++) {
    rmSync(folder, { recursive: true })
    startAnew()
    const damaged = Buffer.from(whole)
    damaged.writeUInt8(damaged.readUInt8(page * PAGE) ^ 4, page * PAGE)
    writeFileSync(join(folder, 'records.db'), damaged)

    const realm = await open()
    const left = valuesOf(realm)
    expect(left.length).toBeGreaterThan(RATES * 0.8)
    expect(realm.hasNewDamage).toBe(true)
    await add(realm, 1000)
    while (await realm.tidyUp()) {}
    await realm.close()

    const after = await open()
    expect([valuesOf(after), after.hasNewDamage]).toEqual([[...left, 1000], false])
    await after.close()
  }
})
