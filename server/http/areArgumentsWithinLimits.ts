/*
 * Checks the size of a GraphQL field's arguments by walking their values and schema types
 * together. `areAllowed` goes through the declared fields and `isAllowed` through one value, and
 * they call each other for nested input objects. Limits pass from the outside in.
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
import { MAX_TEXT_LENGTH } from '../base/parseUnknown.ts'

const MAX_ENTRIES = 100

interface Limits {
  characters: number
  entries: number
}

/**
 * Returns the size limits of an argument or field. The directive `@most`
 * in the schema overrides the inherited limits.
 */
function getLimits({ astNode }: GraphQLArgument | GraphQLInputField, inherited: Limits): Limits {
  const overrides = astNode?.directives?.find(({ name }) => name.value === 'most')?.arguments ?? []
  const values = overrides.map(({ name, value }) => [name.value, valueFromASTUntyped(value)])
  return { ...inherited, ...Object.fromEntries(values) }
}

function isAllowed(value: unknown, type: GraphQLInputType, limits: Limits): boolean {
  if (value === null || value === undefined) return true
  // The non-null wrapper must come off first, because it hides the list or object type inside.
  if (isNonNullType(type)) return isAllowed(value, type.ofType, limits)
  if (isListType(type)) {
    const entries = value as unknown[]
    // The count is checked first, so the entries of an overlong list are never visited.
    return (
      entries.length <= limits.entries &&
      entries.every((entry) => isAllowed(entry, type.ofType, limits))
    )
  }
  if (isInputObjectType(type)) return areAllowed(value, Object.values(type.getFields()), limits)
  // Numbers and other non-text values are measured by their JSON, so `12.5` counts as four
  // characters.
  const text = typeof value === 'string' ? value : JSON.stringify(value)
  return text.length <= limits.characters
}

const areAllowed = (
  values: object,
  fields: readonly (GraphQLArgument | GraphQLInputField)[],
  limits: Limits,
) =>
  fields.every((field) =>
    isAllowed(values[field.name as keyof typeof values], field.type, getLimits(field, limits)),
  )

/** Whether all texts and lists in the arguments of a field are short enough. */
export const areArgumentsWithinLimits = (
  values: object,
  { args }: GraphQLField<unknown, unknown>,
) => areAllowed(values, args, { characters: MAX_TEXT_LENGTH, entries: MAX_ENTRIES })
