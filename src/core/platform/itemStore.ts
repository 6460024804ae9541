import { readChecked, toChecked } from './checkedText'
import { SturdyTable } from './sturdyTable'

const table = new SturdyTable({
  file: 'items.db',
  name: 'items',
  columns: 'name TEXT PRIMARY KEY, item TEXT NOT NULL',
})

/** Items of earlier versions are lists without a checksum. */
const readItem = (item: string) => (item.startsWith('[') ? item : readChecked(item))

/** All at once: one by one, thousands of them would take a phone seconds. */
export async function readItems(): Promise<string[]> {
  const rows = await table.run((database) =>
    database.getAllAsync<{ item: string }>(
      "SELECT item AS item FROM items WHERE typeof(item) = 'text'",
    ),
  )
  return rows.map(({ item }) => readItem(item)).filter((item) => item !== undefined)
}

/** Puts each item under its name, or takes it away, and leaves all others as they are. */
export function writeItems(changes: ReadonlyMap<string, string | null>): Promise<void> {
  return table.run((database) =>
    database.withTransactionAsync(async () => {
      for (const [name, item] of changes) {
        if (item === null) await database.runAsync('DELETE FROM items WHERE name = ?', name)
        else {
          const checked = toChecked(item)
          await database.runAsync('INSERT OR REPLACE INTO items VALUES (?, ?)', name, checked)
        }
      }
    }),
  )
}

/** All but those under names that begin with one of these words. */
export async function removeItems(keptWords: readonly string[] = []): Promise<void> {
  const isOther = keptWords.map(() => "AND name NOT LIKE ? || ' %'").join(' ')
  await table.run((database) =>
    database.runAsync(`DELETE FROM items WHERE TRUE ${isOther}`, ...keptWords),
  )
  await table.forgetDamaged()
}

// A phone has the app open once.

export const isOnlyTab = async () => true

export const listenToOtherTabs = (_listener: () => void) => () => {}
