/**
 * What a document has to ask for to bring such a record: every field, down to the last one. The schema
 * leaves each of them open; the server does not.
 */
type AnswerOf<Kept> = Kept extends string
  ? string
  : Kept extends readonly (infer Item)[]
    ? readonly (AnswerOf<Item> | null)[]
    : Kept extends object
      ? { [Field in keyof Kept]-?: AnswerOf<Kept[Field]> | null }
      : Kept

/** An answer of the server as the record that it is. A field that the document forgot does not compile. */
export const toRecord = <Kept>(answer: AnswerOf<Kept>) => answer as Kept
