import type { Schema } from './schema'

/** The records of one collection in memory, in the order in which they were created. */
export class Table<Kept extends { readonly _id: string } = { readonly _id: string }> {
  private readonly records = new Map<string, Kept | undefined>()
  private list: readonly Kept[] | undefined

  constructor(readonly schema: Schema<Kept, never>) {}

  get = (id: string): Kept | undefined => this.records.get(id)

  /** A deleted record leaves its place behind, so that undoing the deletion puts it back there. */
  set(id: string, record: Kept | undefined) {
    this.records.set(id, record)
    this.list = undefined
  }

  clear() {
    this.records.clear()
    this.list = undefined
  }

  /** The same list until a record changes: screens see by it whether to draw again. */
  all(): readonly Kept[] {
    this.list ??= Object.freeze([...this.records.values()].filter((record) => record !== undefined))
    return this.list
  }
}
