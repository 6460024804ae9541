import { type Field, isObject } from './fields'

type Fields = Readonly<Record<string, Field>>
type Values = Readonly<Record<string, unknown>>

type OutputOfField<F> = F extends { restore(stored: unknown): infer Output } ? Output : never
type InputOfField<F> = F extends { accept(given: infer Input): unknown } ? Input : never

/** Makes properties optional if they allow undefined. */
type WithOptionalFields<Type> = {
  [Name in keyof Type as undefined extends Type[Name] ? never : Name]: Type[Name]
} & {
  [Name in keyof Type as undefined extends Type[Name] ? Name : never]?: Type[Name]
}

type Flat<Type> = { [Name in keyof Type]: Type[Name] }

type OutputFields<F extends Fields> = Flat<
  WithOptionalFields<{ readonly [Name in keyof F]: OutputOfField<F[Name]> }>
>
type InputFields<F extends Fields> = Flat<
  WithOptionalFields<{ [Name in keyof F]: InputOfField<F[Name]> }>
>

/** Validates a record. A schema is also a field, so that records can contain other records. */
export interface Schema<Output, Input> extends Field<Output, Input> {
  readonly name: string
  /** Returns a copy of the record with the given changes. Ignores undefined values. */
  applyChanges(record: Output, changes: Partial<Input>): Output
}

/** The values that a writer passes to create a record. */
export type InputOf<S> = S extends Schema<unknown, infer Input> ? Input : never

/** A set of records of one type, each with a unique `_id`. */
export interface Collection<Output extends { readonly _id: string }, Input> {
  readonly schema: Schema<Output, Input>
}

/** The immutable records that readers get from a collection. */
export type RecordOf<C> = C extends Collection<infer Output, never> ? Output : never

export function defineSchema<F extends Fields>(
  name: string,
  fields: F,
): Schema<OutputFields<F>, InputFields<F>> {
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
      return Object.freeze(record) as OutputFields<F>
    },
    applyChanges(record, changes) {
      const values: Values = changes
      const amended: Record<string, unknown> = { ...record }
      for (const fieldName in changes) {
        const field = fields[fieldName]
        if (!field || fieldName === '_id' || values[fieldName] === undefined) continue
        const value = acceptField(field, fieldName, values[fieldName])
        if (value === undefined) delete amended[fieldName]
        else amended[fieldName] = value
      }
      return Object.freeze(amended) as OutputFields<F>
    },
    restore(stored) {
      const record: Record<string, unknown> = isObject(stored) ? stored : {}
      // On phones, `forEach` takes half as long as `for…of`.
      entries.forEach(({ fieldName, field }) => {
        const value = field.restore(record[fieldName])
        if (value !== record[fieldName]) record[fieldName] = value
      })
      return Object.freeze(record) as OutputFields<F>
    },
  }
}
