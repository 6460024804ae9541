import { readFileSync } from 'node:fs'
import {
  buildSchema,
  executeSync,
  GraphQLError,
  type GraphQLResolveInfo,
  GraphQLScalarType,
  parse,
  specifiedRules,
  type ValidationRule,
  validate,
} from 'graphql'
import type { Account } from '../accounts/account.ts'
import { findAccountByToken } from '../accounts/loginTokens.ts'
import { runInTransaction } from '../base/database.ts'
import { type Extensions, parseExtensions } from '../base/extensions.ts'
import { parseFields } from '../base/parseUnknown.ts'
import { Refusal, type RefusalReason, refuse, toRefusal } from '../base/refusal.ts'
import { now } from '../base/time.ts'
import { authenticatedOperations, publicOperations } from '../operations.ts'
import { areArgumentsWithinLimits } from './areArgumentsWithinLimits.ts'

export const schema = buildSchema(readFileSync('server/schema.graphql', 'utf8'))

const date = schema.getType('Date')
if (date instanceof GraphQLScalarType) {
  date.serialize = (value) => {
    const time = new Date(value as string | number | Date)
    return Number.isNaN(time.getTime()) ? null : time.toISOString()
  }
}

interface Context {
  caller: Account | undefined
  extensions: Extensions
  /** The number of operations that the request has called so far. */
  operationCount: number
}

function requireAccount({ caller }: Context): Account {
  if (!caller) refuse('Not authorized')
  // When the app receives this error, it deletes the account's data from the device.
  if (caller.isWiped) refuse('Invalid user')
  return caller
}

/** Limits the operations in one request, so that one client cannot block the server. The app sends only one. */
const MAX_OPERATIONS = 20

type Resolver = (args: never, context: Context) => unknown

/** Wraps a resolver to refuse requests with too many operations or too large arguments. */
const withLimits =
  (resolve: Resolver) =>
  (args: never, context: Context, { parentType, fieldName }: GraphQLResolveInfo) => {
    const field = parentType.getFields()[fieldName]
    context.operationCount += 1
    if (
      context.operationCount > MAX_OPERATIONS ||
      !field ||
      !areArgumentsWithinLimits(args, field)
    ) {
      refuse('Bad request')
    }
    return resolve(args, context)
  }

/** The resolvers of all operations. Only `publicOperations` can be called without an account. */
const rootValue = Object.fromEntries([
  ...Object.entries(publicOperations).map(([name, operation]) => [
    name,
    withLimits((args, { caller, extensions }) =>
      operation(args, caller?.isWiped ? undefined : caller, extensions),
    ),
  ]),
  ...Object.entries(authenticatedOperations).map(([name, operation]) => [
    name,
    withLimits((args, context) => operation(args, requireAccount(context), context.extensions)),
  ]),
])

export interface GraphqlRequest {
  query?: unknown
  variables?: unknown
  operationName?: unknown
  /** Additional data that is not part of the query, such as the times of edits. */
  extensions?: unknown
}

type GraphqlAnswer = ({ data: unknown } | { errors: { message: RefusalReason }[] }) & {
  /** The server's time. The app uses it to date edits, because the clock of the device may be wrong. */
  extensions: { time: number }
}

/** Limits the length of a query, because parsing a very long one would block the server. */
const MAX_TOKENS = 2000

const operationFields = new Set<unknown>(
  [schema.getQueryType(), schema.getMutationType()].flatMap((type) =>
    Object.values(type?.getFields() ?? {}),
  ),
)

/**
 * Allows aliases only for operations, whose number is limited. Otherwise, a short query could request the same field
 * hundreds of times, and creating the answer would block the server.
 */
const refuseFieldAliases: ValidationRule = (context) => ({
  Field({ alias }) {
    if (alias && !operationFields.has(context.getFieldDef())) {
      context.reportError(new GraphQLError('Only operations can have aliases'))
    }
  },
})

function execute(
  { query, variables, operationName, extensions }: GraphqlRequest,
  token: string | undefined,
) {
  const document = parse(String(query), { maxTokens: MAX_TOKENS })
  if (validate(schema, document, [...specifiedRules, refuseFieldAliases]).length > 0) {
    refuse('Bad request')
  }
  const context: Context = {
    caller: findAccountByToken(token),
    extensions: parseExtensions(extensions),
    operationCount: 0,
  }
  const { data, errors = [] } = executeSync({
    schema,
    document,
    rootValue,
    contextValue: context,
    variableValues: parseFields(variables),
    operationName: operationName as string,
  })
  // An error with a longer path, such as `user.name`, only affects this field: its stored value does not match
  // the schema. The answer then contains null for the field.
  const failure = errors.find(({ path = [] }) => path.length < 2)
  if (failure) throw failure.originalError ?? failure
  for (const { path } of errors) console.error('Left out of an answer:', path?.join('.'))
  return data
}

/**
 * Executes a request in one database transaction. If an operation fails, nothing is stored, so that the app
 * can safely repeat the whole request.
 */
export function executeGraphqlRequest(
  request: GraphqlRequest,
  token: string | undefined,
): GraphqlAnswer {
  try {
    const data = runInTransaction(() => execute(request, token))
    return { data, extensions: { time: now() } }
  } catch (error) {
    // Replace the error messages of the GraphQL library, because they quote the request.
    const { reason } = error instanceof GraphQLError ? new Refusal('Bad request') : toRefusal(error)
    return { errors: [{ message: reason }], extensions: { time: now() } }
  }
}
