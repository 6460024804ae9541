import { openDatabaseAsync } from 'expo-sqlite'
import type { LogEntry, LogStorage } from './log'

export async function openStorage(): Promise<LogStorage> {
  const database = await openDatabaseAsync('records.db')
  await database.execAsync(`
    PRAGMA journal_mode = WAL;
    CREATE TABLE IF NOT EXISTS log (position INTEGER PRIMARY KEY, entry TEXT NOT NULL);
  `)

  return {
    async read() {
      const rows = await database.getAllAsync<{ entry: string }>(
        'SELECT entry FROM log ORDER BY position',
      )
      return rows.map((row): LogEntry => JSON.parse(row.entry))
    },

    append: (entry) =>
      database.withTransactionAsync(async () => {
        if (entry.startsAnew) await database.runAsync('DELETE FROM log')
        await database.runAsync('INSERT INTO log (entry) VALUES (?)', JSON.stringify(entry))
      }),

    close: () => database.closeAsync(),
  }
}
