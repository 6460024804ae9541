/*
 * Takes the GraphQL operations out of the app's source and checks each against the server's
 * schema, then sends it to a test server with sample variables. The operations are read while the
 * module loads, because `test.each` needs its table before `beforeAll` runs. The values in
 * `knownValues` come later, once the test server has a shared profile and a transaction whose ids
 * can be used. `createSampleValue` gets them through a callback, so it reads them only when a test
 * runs.
 */
import { globSync, readFileSync } from 'node:fs'
import {
  type DocumentNode,
  Kind,
  type OperationDefinitionNode,
  parse,
  print,
  separateOperations,
  typeFromAST,
  validate,
} from 'graphql'
import { schema } from './http/graphql.ts'
import { DEFAULT_PERCENTS } from './jars/jars.ts'
import { sendRequest, startTestServer, stopTestServer, type TestUser } from './test/clients.ts'
import { createSharedProfile, recordTransaction } from './test/records.ts'
import { createSampleValue } from './test/sampleRequests.ts'

/** Returns each GraphQL operation in the app's source, together with the fragments that it uses. */
function findDocuments(): { name: string; document: DocumentNode }[] {
  const files = globSync('src/**/*.{ts,tsx}').filter((file) => !/\.test\./.test(file))
  // The text ends at the next backtick, and `${}` parts would stay in it unevaluated.
  const texts = files.flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(/graphql\(\s*`([^`]*)`/g)].map(([, text]) => text),
  )
  // `@_unmask` only affects TypeScript types. The schema does not declare it.
  const definitions = parse(texts.join('\n').replaceAll('@_unmask', ''), {
    noLocation: true,
  }).definitions
  // Fragments are gathered from all files first, since an operation can use one that another file
  // defines.
  const fragments = definitions.filter(({ kind }) => kind === Kind.FRAGMENT_DEFINITION)
  return definitions
    .filter((definition) => definition.kind === Kind.OPERATION_DEFINITION)
    .flatMap((operation) => {
      const name = operation.name?.value ?? ''
      const operationWithFragments = {
        kind: Kind.DOCUMENT,
        definitions: [operation, ...fragments],
      } as const
      // Keeps only the fragments that this operation reaches, directly or through others. With all
      // of them in the document, `validate` would report the rest as unused. The result is keyed
      // by operation name, with an empty key for an operation without one.
      const document = separateOperations(operationWithFragments)[name]
      return document ? [{ name, document }] : []
    })
}

const documents = findDocuments()

let an: TestUser
const knownValues: Record<string, unknown> = {}

beforeAll(async () => {
  await startTestServer()
  const family = await createSharedProfile('FAMILY', ['An', 'Binh'])
  an = family.people[0]
  const accountProfileId = family.profileId
  const transactionId = await recordTransaction(an, {
    accountProfileId,
    amount: 10,
    tags: ['food'],
  })
  // The keys are names of variables or input fields, so one value serves every operation that uses
  // the name.
  Object.assign(knownValues, {
    _id: accountProfileId,
    accountProfileId,
    transactionId,
    userId: an.id,
    memberId: an.id,
    emailAddr: 'chi@example.vn',
    language: 'en',
    code: 'USD',
    currency: 'USD',
    currencyCode: 'USD',
    profileType: 'FAMILY',
    type: null,
    days: ['Mon'],
    featureId: 'record-by-chat-en',
    params: undefined,
    budgetJars: Object.entries(DEFAULT_PERCENTS).map(([type, incomeAutoSplitPercent]) => ({
      type,
      incomeAutoSplitPercent,
    })),
  })
})
afterAll(() => stopTestServer())

test('finds documents in the source of the app', () => {
  expect(documents.length).toBeGreaterThan(0)
})

test.each(documents)('$name matches the schema and gets an answer', async ({ document }) => {
  expect(validate(schema, document)).toEqual([])

  const operation = document.definitions[0] as OperationDefinitionNode
  const variables = Object.fromEntries(
    (operation.variableDefinitions ?? []).map(({ variable, type }) => {
      // Variables are matched by name alone, so `accountProfileId` gets the id of the family
      // profile in each operation.
      const name = variable.name.value
      const sample = createSampleValue(
        typeFromAST(schema, type as never) as never,
        name,
        (field) => knownValues[field],
      )
      return [name, sample]
    }),
  )
  // A request that succeeds has no error, and `undefined` passes the check below too.
  const { error } = await sendRequest(an.token, print(document), variables)
  // Other errors are fine. The caller may lack the right to do this, for example.
  expect(['Bad request', 'Internal error']).not.toContain(error)
})
