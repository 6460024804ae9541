import {
  type GraphQLInputType,
  type GraphQLOutputType,
  getNamedType,
  isInputObjectType,
  isListType,
  isNonNullType,
  isObjectType,
} from 'graphql'
import { schema } from '../http/graphql.ts'

/** Returns the value for an input with this name, or undefined if any value will do. */
type KnownValues = (name: string) => unknown

const SCALARS: Record<string, unknown> = {
  String: 'text',
  Int: 1,
  Float: 1,
  Boolean: false,
  JSON: {},
}

/** Returns a value of the type, with all fields set. */
export function createSampleValue(
  type: GraphQLInputType,
  name: string,
  getKnownValue: KnownValues,
): unknown {
  const value = getKnownValue(name)
  if (value !== undefined) return value
  if (isNonNullType(type)) return createSampleValue(type.ofType, name, getKnownValue)
  if (isListType(type)) return [createSampleValue(type.ofType, name, getKnownValue)]
  if (!isInputObjectType(type)) return SCALARS[type.name]
  return Object.fromEntries(
    Object.values(type.getFields()).map((field) => [
      field.name,
      createSampleValue(field.type, field.name, getKnownValue),
    ]),
  )
}

/** Selects all fields of a type, except for those that would lead back to a type above. */
function selectAll(type: GraphQLOutputType, above: string[] = []): string {
  const named = getNamedType(type)
  if (!isObjectType(named)) return ''
  const fields = Object.values(named.getFields())
    .filter((field) => !above.includes(getNamedType(field.type).name))
    .map((field) => `${field.name} ${selectAll(field.type, [...above, named.name])}`)
  return `{ ${fields.join(' ')} }`
}

export interface Operation {
  name: string
  query: string
  variables: (getKnownValue: KnownValues) => Record<string, unknown>
}

/** One request for each root field of the schema. It selects all fields of the answer. */
export const sampleRequests: Operation[] = [
  schema.getQueryType(),
  schema.getMutationType(),
].flatMap((root) =>
  Object.values(root?.getFields() ?? {}).map((field) => {
    const declaredArgs = field.args.map((arg) => `$${arg.name}: ${arg.type}`).join(', ')
    const passedArgs = field.args.map((arg) => `${arg.name}: $${arg.name}`).join(', ')
    const head = declaredArgs && `(${declaredArgs})`
    const call = `${field.name}${passedArgs && `(${passedArgs})`}`
    return {
      name: field.name,
      query: `${root?.name.toLowerCase()} ${head} { ${call} ${selectAll(field.type)} }`,
      variables: (getKnownValue: KnownValues) =>
        Object.fromEntries(
          field.args.map((arg) => [arg.name, createSampleValue(arg.type, arg.name, getKnownValue)]),
        ),
    }
  }),
)
