import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite'

let opening: Promise<SQLiteDatabase> | undefined

async function openItems() {
  const database = await openDatabaseAsync('items.db')
  await database.execAsync(`
    PRAGMA journal_mode = WAL;
    PRAGMA synchronous = FULL;
    CREATE TABLE IF NOT EXISTS items (name TEXT PRIMARY KEY, item TEXT NOT NULL);
  `)
  return database
}

async function connect() {
  opening ??= openItems()
  try {
    return await opening
  } catch (error) {
    opening = undefined
    throw error
  }
}

/** All at once: one by one, thousands of them would take a phone seconds. */
export async function readItems(): Promise<string[]> {
  const database = await connect()
  const rows = await database.getAllAsync<{ item: string }>('SELECT item FROM items')
  return rows.map(({ item }) => item)
}

/** Puts each item under its name, or takes it away, and leaves all others as they are. */
export async function writeItems(changes: ReadonlyMap<string, string | null>): Promise<void> {
  const database = await connect()
  await database.withTransactionAsync(async () => {
    for (const [name, item] of changes) {
      if (item === null) await database.runAsync('DELETE FROM items WHERE name = ?', name)
      else await database.runAsync('INSERT OR REPLACE INTO items VALUES (?, ?)', name, item)
    }
  })
}

/** All but those under names that begin with one of these words. */
export async function removeItems(keptWords: readonly string[] = []): Promise<void> {
  const database = await connect()
  const isOther = keptWords.map(() => "AND name NOT LIKE ? || ' %'").join(' ')
  await database.runAsync(`DELETE FROM items WHERE TRUE ${isOther}`, ...keptWords)
}

// A phone has the app open once.

export const isOnlyTab = async () => true

export const listenToOtherTabs = (_listener: () => void) => () => {}
