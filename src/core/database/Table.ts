import type { Schema } from './schema'

const newContent = <Kept>() => ({
  /** Where each id has its place. A deleted record leaves its own behind, for when that is undone. */
  places: new Map<string, number>(),
  records: [] as (Kept | undefined)[],
  hasGaps: false,
})

/** The records of one collection in memory, in the order in which they were created. */
export class Table<Kept extends { readonly _id: string } = { readonly _id: string }> {
  private content = newContent<Kept>()
  private list: readonly Kept[] | undefined

  constructor(readonly schema: Schema<Kept, never>) {}

  get(id: string): Kept | undefined {
    const { places, records } = this.content
    const place = places.get(id)
    return place === undefined ? undefined : records[place]
  }

  /** Answers what was there before. */
  set(id: string, record: Kept | undefined) {
    const { places, records } = this.content
    const place = places.get(id) ?? records.length
    if (place === records.length) places.set(id, place)
    const before = records[place]
    records[place] = record
    if (!record) this.content.hasGaps = true
    this.list = undefined
    return before
  }

  /**
   * Puts what `change` answers in the place of each record; answers how to undo it. With thousands of
   * records it is far quicker than to look up one after another.
   */
  changeAll(change: (record: Kept) => Kept) {
    const { records } = this.content
    const fill = (values: readonly (Kept | undefined)[]) => {
      values.forEach((record, place) => {
        records[place] = record
      })
      this.list = undefined
    }
    const before = records.slice()
    fill(records.map((record) => record && change(record)))
    return () => fill(before)
  }

  /** Answers how to undo it. */
  clear() {
    const former = this.content
    this.content = newContent()
    this.list = undefined
    return () => {
      this.content = former
      this.list = undefined
    }
  }

  /**
   * The same list until a record changes: screens see by it whether to draw again. Copied as a whole, a
   * new one takes no time to speak of, however many records there are.
   */
  all(): readonly Kept[] {
    if (!this.list) {
      const { records, hasGaps } = this.content
      const list = hasGaps ? records.filter((record) => record !== undefined) : records.slice()
      this.list = Object.freeze(list as Kept[])
    }
    return this.list
  }
}
