/*
 * Checks that a member who was removed from a shared profile keeps getting the same answers,
 * whatever the owner does later. The test records three transactions, removes the second person
 * and reads the sample queries as that person. Then it changes members, names, currencies and
 * transactions, and compares a second reading with the first. Two live subscriptions are checked
 * at the end, since the queries don't go through them.
 */
import {
  sendRequest,
  signUp,
  startTestServer,
  stopTestServer,
  type TestUser,
} from '../test/clients.ts'
import { addMember, createSharedProfile, recordTransaction } from '../test/records.ts'
import { sampleRequests } from '../test/sampleRequests.ts'

beforeAll(() => startTestServer())
afterAll(() => stopTestServer())

const ALL = {
  from: 0,
  to: null,
  searchText: '',
  limit: 100,
  currency: 'VND',
  currencyCode: 'VND',
  income: null,
  expense: null,
  tags: null,
  paidBy: null,
  paidFor: null,
  sentTo: null,
  receivedFrom: null,
}

/** Returns the answers to all queries of the schema about a profile and one of its transactions. */
async function readEverything(
  { id, token }: TestUser,
  accountProfileId: string,
  transactionId: string,
) {
  const answers: Record<string, unknown> = {}
  for (const { name, query, variables } of sampleRequests) {
    // Mutations among the samples are skipped, as they would change the data between the two
    // readings.
    if (!query.startsWith('query')) continue
    // The same variable `_id` means a transaction in one query and the profile in the others.
    const _id = name === 'transactionDetail' ? transactionId : accountProfileId
    const own = { _id, userId: id, accountProfileId, transactionId }
    const known: Record<string, unknown> = { ...ALL, ...own }
    const { data, error } = await sendRequest(
      token,
      query,
      variables((field) => known[field]),
    )
    // An error is kept as the answer, so a query that fails must fail in the same way both times.
    answers[name] = data?.[name] ?? error
  }
  return answers
}

async function change({ token }: TestUser, call: string) {
  expect(await sendRequest(token, `mutation { ${call} { _id } }`)).toMatchObject({
    error: undefined,
  })
}

test.each([
  ['FAMILY', 'An', 'Binh', 'Chi'],
  ['GROUP', 'Dung', 'Giang', 'Hoa'],
])('shows a removed member the %s as it was before', async (type, first, second, third) => {
  const { people, profileId } = await createSharedProfile(type, [first, second])
  const [owner, former] = people
  const splitFor = people.map(({ id }) => ({ memberId: id, amount: 20 }))
  const bill = { accountProfileId: profileId, amount: 40, splitFor }
  const edited = await recordTransaction(owner, { ...bill, description: 'Rice', tags: ['food'] })
  const deleted = await recordTransaction(owner, bill)
  const tagged = await recordTransaction(former, bill)
  const place = `accountProfileId: "${profileId}", emailAddr: "${former.address}"`
  await change(owner, `removeAccountProfilePartner(${place})`)
  // Has to run after the removal and before the changes below, because it is the reference for the
  // comparison.
  const seen = await readEverything(former, profileId, edited)

  await addMember(owner, await signUp(third), profileId)
  const dollars = '[{ code: "USD", type: "DEFAULT" }]'
  await change(
    owner,
    `updateAccountProfile(_id: "${profileId}", name: "New", currencies: ${dollars})`,
  )
  await change(owner, `updateUser(userId: "${owner.id}", profile: { name: "Another" })`)
  const noodles = '{ description: "Noodles", tags: ["dinner"], date: 1700000000000 }'
  await change(owner, `updateTransaction(_id: "${edited}", transaction: ${noodles})`)
  await change(owner, `updateTransaction(_id: "${tagged}", transaction: { tags: ["late"] })`)
  await change(owner, `deleteTransaction(_id: "${deleted}")`)
  // This bill is new since the removal, so it must not appear in the second reading.
  await recordTransaction(owner, { ...bill, splitFor: [{ memberId: owner.id, amount: 40 }] })

  expect(await readEverything(former, profileId, edited)).toEqual(seen)
  await former.device.subscribe('accountProfile', former.id)
  expect(former.device.records('account_profiles')).toMatchObject([{ name: 'Home' }])
  await former.device.subscribe('mainGlobalChatMessages', { userId: former.id })
  // "Another" is the name that the owner took after the removal.
  expect(JSON.stringify(former.device.records('user_global_chat'))).not.toContain('Another')
})
