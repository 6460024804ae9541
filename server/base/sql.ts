import type { SQLInputValue } from 'node:sqlite'

/** A piece of SQL with the values of its question marks. */
export class Sql {
  readonly text: string
  readonly values: readonly SQLInputValue[]

  constructor(text: string, values: readonly SQLInputValue[] = []) {
    this.text = text
    this.values = values
  }
}

/** Writes SQL. What is put into it is another piece or a value, which never becomes part of the text. */
export function sql(texts: TemplateStringsArray, ...inserts: (Sql | SQLInputValue)[]): Sql {
  const pieces = inserts.map((insert) => (insert instanceof Sql ? insert : new Sql('?', [insert])))
  return new Sql(
    texts.map((text, index) => text + (pieces[index]?.text ?? '')).join(''),
    pieces.flatMap((piece) => piece.values),
  )
}

export const join = (pieces: readonly Sql[], separator: string) =>
  new Sql(
    pieces.map((piece) => piece.text).join(separator),
    pieces.flatMap((piece) => piece.values),
  )

/** A list goes in as one value: however long it is, the statement stays the same. */
export const among = (list: readonly unknown[]) =>
  sql`IN (SELECT value FROM json_each(${JSON.stringify(list)}))`
