/*
 * Creates the function that types GraphQL operations from the schema, with dates as strings.
 */
import { initGraphQLTada } from 'gql.tada'
import type { introspection } from '@/core/server/schema'

export const graphql = initGraphQLTada<{
  introspection: introspection
  scalars: { Date: string; JSON: unknown }
}>()

export type { FragmentOf, ResultOf, VariablesOf } from 'gql.tada'
