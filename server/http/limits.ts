/*
 * Measures the arguments of a GraphQL field against limits on text length and list size. The check
 * walks the values and their schema types side by side, through lists and into input objects. The
 * limits travel down with it: they start from two defaults, and a `most` directive on an argument
 * or input field replaces them for that place and everything inside it.
 */
import {
  type GraphQLArgument,
  type GraphQLField,
  type GraphQLInputField,
  type GraphQLInputType,
  isInputObjectType,
  isListType,
  isNonNullType,
  valueFromASTUntyped,
} from 'graphql'
import { MOST_CHARACTERS } from '../base/untyped.ts'

const MOST_ENTRIES = 100

interface Most {
  characters: number
  entries: number
}

/** What the schema's directive "most" says at this place, over what holds around it. */
function mostAt({ astNode }: GraphQLArgument | GraphQLInputField, around: Most): Most {
  // A directive that gives only one of the two limits leaves the other as it is around this place.
  const said = astNode?.directives?.find(({ name }) => name.value === 'most')?.arguments ?? []
  const values = said.map(({ name, value }) => [name.value, valueFromASTUntyped(value)])
  return { ...around, ...Object.fromEntries(values) }
}

function fits(value: unknown, type: GraphQLInputType, most: Most): boolean {
  if (value === null || value === undefined) return true
  if (isNonNullType(type)) return fits(value, type.ofType, most)
  if (isListType(type)) {
    const entries = value as unknown[]
    return (
      entries.length <= most.entries && entries.every((entry) => fits(entry, type.ofType, most))
    )
  }
  if (isInputObjectType(type)) return allFit(value, Object.values(type.getFields()), most)
  // Any other value counts by its JSON text, so the number 12.5 has 4 characters.
  const text = typeof value === 'string' ? value : JSON.stringify(value)
  return text.length <= most.characters
}

const allFit = (
  values: object,
  places: readonly (GraphQLArgument | GraphQLInputField)[],
  most: Most,
) =>
  places.every((place) =>
    fits(values[place.name as keyof typeof values], place.type, mostAt(place, most)),
  )

/** Whether no text and no list among a field's arguments is longer than the schema lets in. */
export const isModest = (values: object, { args }: GraphQLField<unknown, unknown>) =>
  allFit(values, args, { characters: MOST_CHARACTERS, entries: MOST_ENTRIES })
