import type { introspection_types as Types } from '../../src/core/server/schema.d.ts'

interface Scalars {
  String: string
  Int: number
  Float: number
  Boolean: boolean
  JSON: unknown
}

type Value<Type> = Type extends { kind: 'LIST'; ofType: infer Item }
  ? Value<Item>[] | null
  : Type extends { name: infer Name extends keyof Scalars }
    ? Scalars[Name] | null
    : Type extends { name: infer Name extends keyof Types }
      ? Input<Name> | null
      : never

/** An input of the schema as an operation receives it: any field may be missing or null. */
export type Input<Name extends keyof Types> = Types[Name] extends {
  inputFields: infer Fields extends { name: string; type: unknown }[]
}
  ? { [Field in Fields[number] as Field['name']]?: Value<Field['type']> }
  : never

/** Every field of a type of the schema. What an operation answers `satisfies` it: none is forgotten. */
export type Output<Name extends keyof Types> = Types[Name] extends { fields: infer Fields }
  ? Record<keyof Fields, unknown>
  : never
