import { RecoverableTable } from './RecoverableTable'
import { addChecksum, removeChecksum } from './textChecksum'

const table = new RecoverableTable({
  file: 'items.db',
  name: 'items',
  columns: 'name TEXT PRIMARY KEY, item TEXT NOT NULL',
})

/** Removes the checksum. Items from older versions are JSON arrays without one. */
const readItem = (item: string) => (item.startsWith('[') ? item : removeChecksum(item))

/** Reads all items in one query. Reading thousands of them separately would take seconds on a phone. */
export async function readItems(): Promise<string[]> {
  const rows = await table.run((database) =>
    database.getAllAsync<{ item: string }>(
      "SELECT item AS item FROM items WHERE typeof(item) = 'text'",
    ),
  )
  return rows.map(({ item }) => readItem(item)).filter((item) => item !== undefined)
}

/** Saves the items by name. A null value deletes the item. */
export function writeItems(changes: ReadonlyMap<string, string | null>): Promise<void> {
  return table.run((database) =>
    database.withTransactionAsync(async () => {
      for (const [name, item] of changes) {
        if (item === null) await database.runAsync('DELETE FROM items WHERE name = ?', name)
        else {
          const checked = addChecksum(item)
          await database.runAsync('INSERT OR REPLACE INTO items VALUES (?, ?)', name, checked)
        }
      }
    }),
  )
}

/** Deletes all items except those whose names start with one of the given words. */
export async function clearItems(wordsToKeep: readonly string[] = []): Promise<void> {
  const isOther = wordsToKeep.map(() => "AND name NOT LIKE ? || ' %'").join(' ')
  await table.run((database) =>
    database.runAsync(`DELETE FROM items WHERE TRUE ${isOther}`, ...wordsToKeep),
  )
  await table.deleteDamagedFiles()
}

// There are no tabs on a phone.

export const isOnlyTab = async () => true

export const subscribeToOtherTabs = (_listener: () => void) => () => {}
