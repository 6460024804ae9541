/*
 * Checks that the English and the Vietnamese name of a built-in tag count as one tag when tags are
 * listed, filtered and suggested. Two members record expenses under different names, and a single
 * request then reads the results as the first member.
 */
import { sendRequest, startTestServer, stopTestServer } from '../test/clients.ts'
import { createSharedProfile, recordTransaction } from '../test/records.ts'

beforeAll(() => startTestServer())
afterAll(() => stopTestServer())

const TAGS = `query ($id: String!, $me: String!, $filter: TransactionFilterSortInput!) {
  getFilterTransactionTags(accountProfileId: $id, isGroup: false, pagination: {}) { tags }
  filterTransactions(filterSortParams: $filter, pagination: {}) { totalExpense }
  suggestTags(userId: $me, language: "vi", transactionType: "EXPENSE", searchText: "do uong") { name }
  all: suggestTags(userId: $me, language: "vi", transactionType: "EXPENSE", searchText: "") { name }
}`

test('treats the translations of a built-in tag as one tag', async () => {
  const { people, profileId: accountProfileId } = await createSharedProfile('FAMILY', [
    'An',
    'Binh',
  ])
  const [an, binh] = people
  await recordTransaction(an, { accountProfileId, amount: 2, tags: ['food & beverage', 'phở'] })
  await recordTransaction(an, { accountProfileId, amount: 3, tags: ['food & beverage'] })
  await recordTransaction(binh, { accountProfileId, amount: 4, tags: ['thực phẩm & đồ uống'] })

  const filter = { filter: { accountProfileId, tags: ['food & beverage'] } }
  const { data } = await sendRequest(an.token, TAGS, { id: accountProfileId, me: an.id, filter })
  expect(data.getFilterTransactionTags.tags).toEqual(['food & beverage', 'phở'])
  // 2 + 3 + 4, so the filter also finds Binh's transaction with the Vietnamese name.
  expect(data.filterTransactions.totalExpense).toBe(9)
  // An's own tags do not contain the searched words, so this one comes from the built-in
  // Vietnamese tags.
  expect(data.suggestTags).toEqual([{ name: 'thực phẩm & đồ uống' }])
  const offered = data.all.map(({ name }: { name: string }) => name)
  // An has used the first tag twice and the second once. Built-in tags follow, without the
  // translation of the first.
  expect(offered.slice(0, 3)).toEqual(['food & beverage', 'phở', 'tiền phí vận chuyển'])
})
