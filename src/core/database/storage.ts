import { openDatabaseAsync } from 'expo-sqlite'
import type { LogStorage, StoredEntry } from './log'

export async function openStorage(): Promise<LogStorage> {
  const database = await openDatabaseAsync('records.db')
  await database.execAsync(`
    PRAGMA journal_mode = WAL;
    PRAGMA synchronous = FULL;
    CREATE TABLE IF NOT EXISTS log (position INTEGER PRIMARY KEY, entry TEXT NOT NULL);
  `)

  return {
    async positions() {
      const rows = await database.getAllAsync<{ position: number }>(
        'SELECT position FROM log ORDER BY position',
      )
      return rows.map(({ position }) => position)
    },

    read: (first, last) =>
      database.getAllAsync<StoredEntry>(
        'SELECT position, entry FROM log WHERE position BETWEEN ? AND ? ORDER BY position',
        first,
        last,
      ),

    // Nobody else writes to the app's own file, so `last` is the last one.
    async append(last, entries) {
      let position = last
      await database.withTransactionAsync(async () => {
        for (const entry of entries) {
          position += 1
          await database.runAsync(
            'INSERT INTO log (position, entry) VALUES (?, ?)',
            position,
            entry,
          )
        }
      })
      return position
    },

    async remove(first, last) {
      await database.runAsync('DELETE FROM log WHERE position BETWEEN ? AND ?', first, last)
    },

    close: () => database.closeAsync(),
  }
}
