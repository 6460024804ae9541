// Uses SQLite instead of the platform's usual key-value storage, which is limited to 6 MB on Android and cannot
// read entries of more than 2 MB. Older versions stored the whole chat here, which can be larger.

import { RecoverableTable } from './RecoverableTable'
import { addChecksum, removeChecksum } from './textChecksum'

const table = new RecoverableTable({
  // The file name that the SQLite package gives to its own key-value store, which older versions of the app
  // used.
  file: 'ExpoSQLiteStorage',
  name: 'storage',
  columns: 'key TEXT PRIMARY KEY NOT NULL, value TEXT',
})

/** Removes the checksum. Values from older versions have none. */
const readValue = (value: string) => (/^\d+ /.test(value) ? removeChecksum(value) : value)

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
  const checked = addChecksum(value)
  await table.run((database) =>
    database.runAsync('INSERT OR REPLACE INTO storage VALUES (?, ?)', key, checked),
  )
}

export async function removeItem(key: string): Promise<void> {
  await table.run((database) => database.runAsync('DELETE FROM storage WHERE key = ?', key))
}
