import { type Field, isObject } from './fields'

type Fields = Readonly<Record<string, Field>>
type Values = Readonly<Record<string, unknown>>

type KeptBy<F> = F extends { restore(stored: unknown): infer Kept } ? Kept : never
type GivenTo<F> = F extends { accept(given: infer Given): unknown } ? Given : never

/** What may be undefined can as well be left out. */
type Omittable<Type> = {
  [Name in keyof Type as undefined extends Type[Name] ? never : Name]: Type[Name]
} & {
  [Name in keyof Type as undefined extends Type[Name] ? Name : never]?: Type[Name]
}

type Flat<Type> = { [Name in keyof Type]: Type[Name] }

type KeptFields<F extends Fields> = Flat<Omittable<{ readonly [Name in keyof F]: KeptBy<F[Name]> }>>
type GivenFields<F extends Fields> = Flat<Omittable<{ [Name in keyof F]: GivenTo<F[Name]> }>>

/** The fields of a record. It is a field itself, so that one record can be embedded in another. */
export interface Schema<Kept, Given> extends Field<Kept, Given> {
  readonly name: string
  /** The record with other values in some of its fields; undefined leaves a field as it is. */
  amend(record: Kept, changes: Partial<Given>): Kept
}

/** What a writer hands in for a record. */
export type GivenOf<S> = S extends Schema<unknown, infer Given> ? Given : never

/** Records of one type that are kept under their `_id`. */
export interface Collection<Kept extends { readonly _id: string }, Given> {
  readonly schema: Schema<Kept, Given>
}

/** What readers of a collection get: a frozen record that no later write changes. */
export type RecordOf<C> = C extends Collection<infer Kept, never> ? Kept : never

export function defineSchema<F extends Fields>(
  name: string,
  fields: F,
): Schema<KeptFields<F>, GivenFields<F>> {
  const entries = Object.entries(fields).map(([fieldName, field]) => ({ fieldName, field }))

  function acceptField(field: Field, fieldName: string, given: unknown) {
    try {
      return field.accept(given)
    } catch (error) {
      throw new TypeError(`${name}.${fieldName}: ${error instanceof Error ? error.message : error}`)
    }
  }

  return {
    name,
    accept(given) {
      const values: Values = given
      const record: Record<string, unknown> = {}
      for (const { fieldName, field } of entries) {
        const value = acceptField(field, fieldName, values[fieldName])
        if (value !== undefined) record[fieldName] = value
      }
      return Object.freeze(record) as KeptFields<F>
    },
    amend(record, changes) {
      const values: Values = changes
      const amended: Record<string, unknown> = { ...record }
      for (const fieldName in changes) {
        const field = fields[fieldName]
        if (!field || fieldName === '_id' || values[fieldName] === undefined) continue
        const value = acceptField(field, fieldName, values[fieldName])
        if (value === undefined) delete amended[fieldName]
        else amended[fieldName] = value
      }
      return Object.freeze(amended) as KeptFields<F>
    },
    restore(stored) {
      const record: Record<string, unknown> = isObject(stored) ? stored : {}
      // Phones do not compile this code, and there a loop over an iterator takes twice as long.
      entries.forEach(({ fieldName, field }) => {
        const value = field.restore(record[fieldName])
        if (value !== record[fieldName]) record[fieldName] = value
      })
      return Object.freeze(record) as KeptFields<F>
    },
  }
}
