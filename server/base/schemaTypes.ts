import type { introspection_types as Types } from '../../src/core/server/schema.d.ts'

interface Scalars {
  String: string
  Int: number
  Float: number
  Boolean: boolean
  JSON: unknown
}

type InputValue<Type> = Type extends { kind: 'LIST'; ofType: infer Item }
  ? InputValue<Item>[] | null
  : Type extends { name: infer Name extends keyof Scalars }
    ? Scalars[Name] | null
    : Type extends { name: infer Name extends keyof Types }
      ? Input<Name> | null
      : never

/** The TypeScript type of a GraphQL input type. Clients can leave out any field or set it to null. */
export type Input<Name extends keyof Types> = Types[Name] extends {
  inputFields: infer Fields extends { name: string; type: unknown }[]
}
  ? { [Field in Fields[number] as Field['name']]?: InputValue<Field['type']> }
  : never

/**
 * All fields of a GraphQL type. With `satisfies Output<'Transaction'>`,
 * the compiler reports missing fields of an object.
 */
export type Output<Name extends keyof Types> = Types[Name] extends { fields: infer Fields }
  ? Record<keyof Fields, unknown>
  : never
