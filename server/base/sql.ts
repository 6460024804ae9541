import type { SQLInputValue } from 'node:sqlite'

/** A part of an SQL query, with the values for its placeholders. */
export class Sql {
  readonly text: string
  readonly values: readonly SQLInputValue[]

  constructor(text: string, values: readonly SQLInputValue[] = []) {
    this.text = text
    this.values = values
  }
}

/** Creates SQL from a template string. Inserted values become placeholders, which prevents SQL injection. */
export function sql(texts: TemplateStringsArray, ...inserts: (Sql | SQLInputValue)[]): Sql {
  const pieces = inserts.map((insert) => (insert instanceof Sql ? insert : new Sql('?', [insert])))
  return new Sql(
    texts.map((text, index) => text + (pieces[index]?.text ?? '')).join(''),
    pieces.flatMap((piece) => piece.values),
  )
}

export const joinSql = (pieces: readonly Sql[], separator: string) =>
  new Sql(
    pieces.map((piece) => piece.text).join(separator),
    pieces.flatMap((piece) => piece.values),
  )

/**
 * Returns a condition that works like `IN (1, 2, 3)`. The list is passed as one JSON value, so that lists of
 * any length can share a prepared statement.
 */
export const createInCondition = (list: readonly unknown[]) =>
  sql`IN (SELECT value FROM json_each(${JSON.stringify(list)}))`
