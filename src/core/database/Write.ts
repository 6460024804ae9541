import type { LoggedChange } from './logEntry'
import type { StoredRecord } from './logStorage'
import type { Table } from './Table'

/** A write transaction. It records its changes, so that they can be saved or undone. */
export class Write {
  changes: LoggedChange[] = []
  /** Whether the write deleted all records before it made the other changes. */
  startsAnew = false
  /** Set if the write has failed. `Database.write` then rejects with this error. */
  failure: unknown
  private undoSteps: (() => void)[] = []

  constructor(private readonly act: () => void) {}

  get isEmpty() {
    return this.changes.length === 0 && !this.startsAnew
  }

  /** Runs the function, and undoes its changes if it throws. Can be called again after `undo`. */
  run() {
    try {
      this.act()
    } catch (error) {
      this.undo()
      throw error
    }
  }

  undo() {
    for (const undo of this.undoSteps.reverse()) undo()
    this.undoSteps = []
    this.changes = []
    this.startsAnew = false
  }

  set(table: Table, id: string, record: StoredRecord | undefined) {
    const previous = table.set(id, record)
    this.undoSteps.push(() => table.set(id, previous))
    this.changes.push([table.schema.name, record ?? id])
  }

  changeAll<Item extends StoredRecord>(table: Table<Item>, change: (record: Item) => Item) {
    const undo = table.changeAll((record) => {
      const changed = change(record)
      if (changed !== record) this.changes.push([table.schema.name, changed])
      return changed
    })
    this.undoSteps.push(undo)
  }

  deleteAll(tables: Iterable<Table>) {
    for (const table of tables) this.undoSteps.push(table.clear())
    this.changes = []
    this.startsAnew = true
  }
}
