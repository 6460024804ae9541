import type { Schema } from './schema'

const createContent = <Item>() => ({
  /**
   * The position of each id in `records`. A deleted record keeps its position, so that undoing the deletion
   * restores the order.
   */
  indexes: new Map<string, number>(),
  records: [] as (Item | undefined)[],
  hasGaps: false,
})

/** Holds the records of one collection in memory, oldest first. */
export class Table<Item extends { readonly _id: string } = { readonly _id: string }> {
  private content = createContent<Item>()
  private list: readonly Item[] | undefined

  constructor(readonly schema: Schema<Item, never>) {}

  get(id: string): Item | undefined {
    const { indexes, records } = this.content
    const index = indexes.get(id)
    return index === undefined ? undefined : records[index]
  }

  /** Stores a record, or deletes it if `record` is undefined. Returns the previous record. */
  set(id: string, record: Item | undefined) {
    const { indexes, records } = this.content
    const index = indexes.get(id) ?? records.length
    if (index === records.length) indexes.set(id, index)
    const previous = records[index]
    records[index] = record
    if (!record) this.content.hasGaps = true
    this.list = undefined
    return previous
  }

  /**
   * Replaces each record with the result of `change`, and returns a function that restores the previous
   * records. With thousands of records, this is much faster than calling `set` for each.
   */
  changeAll(change: (record: Item) => Item) {
    const { records } = this.content
    const replaceRecords = (values: readonly (Item | undefined)[]) => {
      values.forEach((record, index) => {
        records[index] = record
      })
      this.list = undefined
    }
    const previous = records.slice()
    replaceRecords(records.map((record) => record && change(record)))
    return () => replaceRecords(previous)
  }

  /** Deletes all records. Returns a function that restores them. */
  clear() {
    const previousContent = this.content
    this.content = createContent()
    this.list = undefined
    return () => {
      this.content = previousContent
      this.list = undefined
    }
  }

  /**
   * Returns all records. The array stays the same until a record changes, so that components can skip
   * rendering.
   */
  all(): readonly Item[] {
    if (!this.list) {
      const { records, hasGaps } = this.content
      const list = hasGaps ? records.filter((record) => record !== undefined) : records.slice()
      this.list = Object.freeze(list as Item[])
    }
    return this.list
  }
}
