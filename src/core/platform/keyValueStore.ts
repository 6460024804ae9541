// SQLite rather than the platform's usual key-value storage: on Android that one holds 6 MB in all
// and cannot read an entry above 2 MB. Earlier builds kept the chat here, which may be longer.
import { readChecked, toChecked } from './checkedText'
import { SturdyTable } from './sturdyTable'

const table = new SturdyTable({
  // Earlier builds used the store that comes with the SQLite package, whose file this is.
  file: 'ExpoSQLiteStorage',
  name: 'storage',
  columns: 'key TEXT PRIMARY KEY NOT NULL, value TEXT',
})

/** Theirs have no checksum. */
const readValue = (value: string) => (/^\d+ /.test(value) ? readChecked(value) : value)

export async function getItem(key: string): Promise<string | null> {
  const [row] = await table.run((database) =>
    database.getAllAsync<{ value: string }>(
      "SELECT value AS value FROM storage WHERE key = ? AND typeof(value) = 'text'",
      key,
    ),
  )
  return (row && readValue(row.value)) ?? null
}

export async function setItem(key: string, value: string): Promise<void> {
  const checked = toChecked(value)
  await table.run((database) =>
    database.runAsync('INSERT OR REPLACE INTO storage VALUES (?, ?)', key, checked),
  )
}

export async function removeItem(key: string): Promise<void> {
  await table.run((database) => database.runAsync('DELETE FROM storage WHERE key = ?', key))
}
