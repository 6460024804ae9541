import type { LogEntry, StoredRecord } from './log'
import type { Table } from './Table'

/** What one write transaction changes, and what it takes to undo it. */
export class Write {
  private readonly before = new Map<Table, Map<string, StoredRecord | undefined>>()
  private startsAnew = false

  get isEmpty() {
    return this.before.size === 0 && !this.startsAnew
  }

  set(table: Table, id: string, record: StoredRecord | undefined) {
    const before = this.before.get(table) ?? new Map<string, StoredRecord | undefined>()
    this.before.set(table, before)
    if (!before.has(id)) before.set(id, table.get(id))
    table.set(id, record)
  }

  deleteAll(tables: Iterable<Table>) {
    this.startsAnew = true
    for (const table of tables) {
      for (const record of table.all()) this.set(table, record._id, undefined)
    }
  }

  undo() {
    for (const [table, before] of this.before) {
      for (const [id, record] of before) table.set(id, record)
    }
  }

  toLogEntry(schemaVersion: number): LogEntry {
    const changes = [...this.before].map(([table, before]) => {
      const ids = [...before.keys()]
      return [
        table.schema.name,
        {
          put: ids.map(table.get).filter((record) => record !== undefined),
          deleted: this.startsAnew ? [] : ids.filter((id) => !table.get(id)),
        },
      ]
    })
    return { schemaVersion, startsAnew: this.startsAnew, changes: Object.fromEntries(changes) }
  }
}
