/*
 * Damages single bits in the SQLite files behind `openStorage` and checks which entries survive,
 * through the bare storage as well as through `Database`. Each test starts with a new temporary
 * folder, which it shares with the SQLite double. The tests close the database before they change
 * its file, and open it again to see the effect.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { storeFilesIn } from '@/test/sqliteDouble'
import { ExchangeRateCollection } from './collections/ExchangeRateCollection'
import { Database } from './Database'
import { openStorage } from './openStorage'
import { realmConfig } from './realmConfig'

/**
 * Places in the file are calculated from this size, so it must equal the page size of the files
 * that the double writes.
 */
const PAGE = 4096
const RATES = 200

let folder: string

function createFolder() {
  folder = mkdtempSync(join(tmpdir(), 'records-'))
  storeFilesIn(folder)
}

beforeEach(createFolder)
afterEach(() => rmSync(folder, { recursive: true }))

const open = () => Database.open(realmConfig, openStorage)

const add = (realm: Database, value: number) =>
  realm.write(() =>
    realm.create(ExchangeRateCollection, ExchangeRateCollection.generate({ code: 'USD', value })),
  )

/** Flips a bit of the byte at the position that `find` returns. */
function flipBit(name: string, find: (bytes: Buffer) => number, bit: number) {
  // `bit` is a mask, not an index: 4 turns the byte 0x61 into 0x65. A negative place, as when a
  // searched text is missing, makes `readUInt8` throw.
  const file = join(folder, name)
  const bytes = readFileSync(file)
  const place = find(bytes)
  bytes.writeUInt8(bytes.readUInt8(place) ^ bit, place)
  writeFileSync(file, bytes)
}

const getValues = (realm: Database) => realm.all(ExchangeRateCollection).map(({ value }) => value)

test('loses only the records on a damaged page, reports it once, and saves later records elsewhere', async () => {
  const before = await open()
  for (let value = 1; value <= RATES; value++) await add(before, value)
  await before.close()
  const undamaged = readFileSync(join(folder, 'records.db'))
  // Skip the first two pages, which lead to all others.
  for (let page = 2; page < undamaged.length / PAGE; page++) {
    // Each round needs the undamaged file alone, without files that an earlier recovery created.
    // The old folder is deleted here because `afterEach` only knows the latest one.
    rmSync(folder, { recursive: true })
    createFolder()
    writeFileSync(join(folder, 'records.db'), undamaged)
    flipBit('records.db', () => page * PAGE, 4)

    const realm = await open()
    const remaining = getValues(realm)
    // At least 161 of the 200 records must survive the loss of a page.
    expect(remaining.length).toBeGreaterThan(RATES * 0.8)
    expect(realm.hasUnreportedDamage).toBe(true)
    await add(realm, 1000)
    // Compacts until nothing is left to do, so that the next opening also proves that compaction
    // loses no records.
    while (await realm.compactLog()) {}
    await realm.close()

    const after = await open()
    expect([getValues(after), after.hasUnreportedDamage]).toEqual([[...remaining, 1000], false])
    await after.close()
  }
})

test('loses only a damaged page of a log whose first thousands of entries were deleted', async () => {
  const before = await openStorage()
  const entries = Array.from({ length: 9000 }, (_, index) => `entry ${index + 1} `.padEnd(50))
  await before.append(0, entries)
  await before.remove(1, 8000)
  await before.close()
  const toPage = (place: number) => place - (place % PAGE)
  // Rounds down to the start of the page that contains the text: 10000 becomes 10000 - 1808 =
  // 8192.
  flipBit('records.db', (bytes) => toPage(bytes.indexOf('entry 8001 ')), 4)
  const after = await openStorage()
  // Entries 8001 to 9000 were left, so fewer than 200 of these 1000 may be lost.
  expect((await after.getPositions()).length).toBeGreaterThan(800)
  await after.close()
})

test('reads the other entries when a flipped bit has changed a position to 0', async () => {
  const before = await openStorage()
  await before.append(0, ['first', 'second'])
  await before.close()
  // There are three bytes between the position and the text.
  flipBit('records.db', (bytes) => bytes.indexOf('first') - 4, 1)
  const after = await openStorage()
  // The flipped bit turned position 1 into 0, which `getPositions` leaves out. Only the second
  // entry remains.
  expect(await after.getPositions()).toEqual([2])
  await after.close()
})

test('does not overwrite entries when a flipped bit marks their space as free', async () => {
  const before = await openStorage()
  const entries = Array.from({ length: 20 }, (_, index) => `entry ${index + 1} `.padEnd(50))
  await before.append(0, entries)
  await before.close()
  // This field of the page header stores where the rows begin.
  flipBit('records.db', () => PAGE + 5, 4)
  const after = await openStorage()
  // This append also requires that 20 is still found as the newest position, or it would throw a
  // conflict.
  await after.append(20, ['later'])
  expect((await after.read(1, 21)).map(({ entry }) => entry)).toEqual([...entries, 'later'])
  await after.close()
})

test('saves records after everything was deleted from a database that was damaged twice', async () => {
  const first = await open()
  for (let value = 1; value <= RATES; value++) await add(first, value)
  await first.close()
  // Opening the damaged first file moves the table to `2-records.db`, which the second round
  // damages in turn.
  for (const file of ['records.db', '2-records.db']) {
    flipBit(file, () => 3 * PAGE, 4)
    await (await open()).close()
  }
  const emptied = await open()
  await emptied.write(() => emptied.deleteAll())
  await add(emptied, 1000)
  await emptied.close()
  const after = await open()
  // Records from neither of the two damaged files may come back.
  expect(getValues(after)).toEqual([1000])
  await after.close()
})
