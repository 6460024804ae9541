import { readFileSync } from 'node:fs'
import {
  buildSchema,
  executeSync,
  GraphQLError,
  type GraphQLResolveInfo,
  GraphQLScalarType,
  parse,
  validate,
} from 'graphql'
import type { Account } from '../accounts/account.ts'
import { accountOfToken } from '../accounts/loginTokens.ts'
import { transaction } from '../base/database.ts'
import { type Extensions, readExtensions } from '../base/extensions.ts'
import { type Reason, Refusal, refuse, toRefusal } from '../base/refusal.ts'
import { now } from '../base/time.ts'
import { readFields } from '../base/untyped.ts'
import { closedOperations, openOperations } from '../operations.ts'
import { isModest } from './limits.ts'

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
  /** How many operations the request has asked for so far. */
  asked: number
}

function requireAccount({ caller }: Context): Account {
  if (!caller) refuse('Not authorized')
  // The device of a wiped account deletes its own data when it hears this.
  if (caller.isWiped) refuse('Invalid user')
  return caller
}

/** The app's documents name one each; others wait while a request is answered. */
const MOST_OPERATIONS = 20

type Answer = (args: never, context: Context) => unknown

/** Nothing reaches an operation before its size is known to be sensible. */
const checked =
  (answer: Answer) =>
  (args: never, context: Context, { parentType, fieldName }: GraphQLResolveInfo) => {
    const field = parentType.getFields()[fieldName]
    context.asked += 1
    if (context.asked > MOST_OPERATIONS || !field || !isModest(args, field)) refuse('Bad request')
    return answer(args, context)
  }

/** The functions behind the root fields, by name. What is not listed as open needs an account. */
const rootValue = Object.fromEntries([
  ...Object.entries(openOperations).map(([name, operation]) => [
    name,
    checked((args, { caller, extensions }) =>
      operation(args, caller?.isWiped ? undefined : caller, extensions),
    ),
  ]),
  ...Object.entries(closedOperations).map(([name, operation]) => [
    name,
    checked((args, context) => operation(args, requireAccount(context), context.extensions)),
  ]),
])

export interface GraphqlRequest {
  query?: unknown
  variables?: unknown
  operationName?: unknown
  /** What the protocol leaves to a server and its clients. */
  extensions?: unknown
}

type GraphqlAnswer = ({ data: unknown } | { errors: { message: Reason }[] }) & {
  /** By the server's clock. Devices need it to name the time of an edit. */
  extensions: { time: number }
}

/** The app's longest document has some hundred; a very long one would keep everybody waiting. */
const MOST_TOKENS = 5000

function execute(
  { query, variables, operationName, extensions }: GraphqlRequest,
  token: string | undefined,
) {
  const document = parse(String(query), { maxTokens: MOST_TOKENS })
  if (validate(schema, document).length > 0) refuse('Bad request')
  const context: Context = {
    caller: accountOfToken(token),
    extensions: readExtensions(extensions),
    asked: 0,
  }
  const { data, errors = [] } = executeSync({
    schema,
    document,
    rootValue,
    contextValue: context,
    variableValues: readFields(variables),
    operationName: operationName as string,
  })
  // Operations fail at the root; deeper down a stored value does not fit its field and is null there.
  const failure = errors.find(({ path = [] }) => path.length < 2)
  if (failure) throw failure.originalError ?? failure
  for (const { path } of errors) console.error('Left out of an answer:', path?.join('.'))
  return data
}

/** Answers a whole request or refuses it whole: the app repeats what failed, so nothing is stored then. */
export function answerGraphql(request: GraphqlRequest, token: string | undefined): GraphqlAnswer {
  try {
    const data = transaction(() => execute(request, token))
    return { data, extensions: { time: now() } }
  } catch (error) {
    // The library's own messages quote the request, which no answer may do.
    const { reason } = error instanceof GraphQLError ? new Refusal('Bad request') : toRefusal(error)
    return { errors: [{ message: reason }], extensions: { time: now() } }
  }
}
