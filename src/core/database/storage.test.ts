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

/** Flips one in the byte that is found in the file. */
function flipBit(name: string, find: (bytes: Buffer) => number, bit: number) {
  const file = join(folder, name)
  const bytes = readFileSync(file)
  const place = find(bytes)
  bytes.writeUInt8(bytes.readUInt8(place) ^ bit, place)
  writeFileSync(file, bytes)
}

const valuesOf = (realm: Database) => realm.all(ExchangeRateCollection).map(({ value }) => value)

test('a damaged page costs what lies on it, is told of once, and takes no later record', async () => {
  const before = await open()
  for (let value = 1; value <= RATES; value++) await add(before, value)
  await before.close()
  const whole = readFileSync(join(folder, 'records.db'))
  // The first two lead to all others.
  for (let page = 2; page < whole.length / PAGE; page++) {
    rmSync(folder, { recursive: true })
    startAnew()
    writeFileSync(join(folder, 'records.db'), whole)
    flipBit('records.db', () => page * PAGE, 4)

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

test('a damaged page costs no more in a log that has been summed up thousands of entries later', async () => {
  const before = await openStorage()
  const entries = Array.from({ length: 9000 }, (_, index) => `entry ${index + 1} `.padEnd(50))
  await before.append(0, entries)
  await before.remove(1, 8000)
  await before.close()
  const toPage = (place: number) => place - (place % PAGE)
  flipBit('records.db', (bytes) => toPage(bytes.indexOf('entry 8001 ')), 4)
  const after = await openStorage()
  expect((await after.positions()).length).toBeGreaterThan(800)
  await after.close()
})

test('an entry that a flipped bit has given the position 0 keeps the others from nobody', async () => {
  const before = await openStorage()
  await before.append(0, ['first', 'second'])
  await before.close()
  // Between the position and the text lie three bytes.
  flipBit('records.db', (bytes) => bytes.indexOf('first') - 4, 1)
  const after = await openStorage()
  expect(await after.positions()).toEqual([2])
  await after.close()
})

test('an entry is not written over others where a flipped bit says that there is room', async () => {
  const before = await openStorage()
  const entries = Array.from({ length: 20 }, (_, index) => `entry ${index + 1} `.padEnd(50))
  await before.append(0, entries)
  await before.close()
  // Where the rows of the only page of the table begin.
  flipBit('records.db', () => PAGE + 5, 4)
  const after = await openStorage()
  await after.append(20, ['later'])
  expect((await after.read(1, 21)).map(({ entry }) => entry)).toEqual([...entries, 'later'])
  await after.close()
})

test('who deletes everything after several damages finds what is recorded from then on', async () => {
  const first = await open()
  for (let value = 1; value <= RATES; value++) await add(first, value)
  await first.close()
  for (const file of ['records.db', '2-records.db']) {
    flipBit(file, () => 3 * PAGE, 4)
    await (await open()).close()
  }
  const emptied = await open()
  await emptied.write(() => emptied.deleteAll())
  await add(emptied, 1000)
  await emptied.close()
  const after = await open()
  expect(valuesOf(after)).toEqual([1000])
  await after.close()
})
