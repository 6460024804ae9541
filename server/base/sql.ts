import type { SQLInputValue } from 'node:sqlite'

/** A piece of SQL, and the values for its placeholders. */
export class Sql {
  readonly text: string
  readonly values: readonly SQLInputValue[]

  constructor(text: string, values: readonly SQLInputValue[] = []) {
    this.text = text
    this.values = values
  }
}

/** Builds SQL from a template. Inserted values become placeholders, which prevents SQL injection. */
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

/** Returns an IN condition. The list is a single value, so lists of any length share one prepared statement. */
export const createInCondition = (list: readonly unknown[]) =>
  sql`IN (SELECT value FROM json_each(${JSON.stringify(list)}))`
