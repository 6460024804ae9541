import type { LoggedChange } from './entry'
import type { StoredRecord } from './log'
import type { Table } from './Table'

/** One write transaction: the function that makes its changes, what they are, and how to undo them. */
export class Write {
  changes: LoggedChange[] = []
  /** Everything was deleted before the changes. */
  startsAnew = false
  /** Why it was given up. */
  failure: unknown
  private undoing: (() => void)[] = []

  constructor(private readonly act: () => void) {}

  get isEmpty() {
    return this.changes.length === 0 && !this.startsAnew
  }

  /** All changes happen or, when the function throws, none. May be called again after an `undo`. */
  run() {
    try {
      this.act()
    } catch (error) {
      this.undo()
      throw error
    }
  }

  undo() {
    for (const undo of this.undoing.reverse()) undo()
    this.undoing = []
    this.changes = []
    this.startsAnew = false
  }

  set(table: Table, id: string, record: StoredRecord | undefined) {
    const before = table.set(id, record)
    this.undoing.push(() => table.set(id, before))
    this.changes.push([table.schema.name, record ?? id])
  }

  changeAll<Kept extends StoredRecord>(table: Table<Kept>, change: (record: Kept) => Kept) {
    const undo = table.changeAll((record) => {
      const changed = change(record)
      if (changed !== record) this.changes.push([table.schema.name, changed])
      return changed
    })
    this.undoing.push(undo)
  }

  deleteAll(tables: Iterable<Table>) {
    for (const table of tables) this.undoing.push(table.clear())
    this.changes = []
    this.startsAnew = true
  }
}
