/*
 * Checks the stored sums by asking the server the same question twice, once so that it can use
 * them and once so that it has to add up the transactions. Both answers must stay equal for both
 * members while bills are created, moved, split differently and deleted.
 */
import { sendRequest, startTestServer, stopTestServer, type TestUser } from '../test/clients.ts'
import { createSharedProfile, recordTransaction } from '../test/records.ts'

beforeAll(() => startTestServer())
afterAll(() => stopTestServer())

const FIGURES = `query ($request: TransactionFilterSortInput!, $params: TransactionReportInput!) {
  filterTransactions(filterSortParams: $request, pagination: {}) {
    totalIncome totalExpense totalDebt totalReceivable totalPaidBy totalPaidFor totalSend totalReceived
  }
  transactionReport(params: $params) {
    amountsByType { type totalAmount amountsByTime { month year amount } }
    amountsByCategory { category amount } paidBy { _id amount } reportFilter { _id debt receivable }
  }
}`

/**
 * The same object serves as the input of both queries, so the history and the report cover the
 * same transactions.
 */
async function figures({ token }: TestUser, accountProfileId: string, from?: number) {
  const request = { utcOffset: '+07:00', filter: { accountProfileId, from } }
  const { data } = await sendRequest(token, FIGURES, { request, params: request })
  return data
}

const UPDATE = `mutation ($_id: String, $transaction: TransactionInput) {
  updateTransaction(_id: $_id, transaction: $transaction) { _id }
}`
const DELETE = 'mutation ($_id: String!) { deleteTransaction(_id: $_id) { _id } }'

test.each([
  ['FAMILY', 'An', 'Binh'],
  ['GROUP', 'Chi', 'Dung'],
])('updates the sums of a %s after every write', async (type, first, second) => {
  const { people, profileId } = await createSharedProfile(type, [first, second])
  const [one, other] = people
  // The shares go to the people in order: bill(2, 3) is a bill of 5 with 2 for the first and 3 for
  // the second. At least one share is needed, because reduce has no initial value.
  const bill = (...shares: number[]) => ({
    accountProfileId: profileId,
    amount: shares.reduce((total, share) => total + share),
    splitFor: shares.map((amount, index) => ({ memberId: people[index]?.id, amount })),
  })
  const expectCorrectSums = async () => {
    for (const person of [one, other]) {
      // With a start date, the server adds up the transactions instead of using the stored sums.
      const sums = await figures(person, profileId)
      expect(sums).toEqual(await figures(person, profileId, 0))
      // A family has no paidBy list, so its total must be 0.
      const paid: { amount: number }[] = sums.transactionReport.paidBy ?? []
      const total = paid.reduce((sum, { amount }) => sum + amount, 0)
      expect(sums.filterTransactions.totalPaidBy).toBeCloseTo(total, 4)
    }
  }
  await recordTransaction(one, { ...bill(2, 3), date: Date.UTC(2025, 0) })
  // The last hour of January in UTC belongs to February in Hanoi.
  const dinner = await recordTransaction(other, { ...bill(4, 5), date: Date.UTC(2026, 0, 31, 23) })
  // In storedSums.ts, updateStoredSums changes nothing until sums have been stored. This first
  // check reads them, so the later writes have something to update.
  await expectCorrectSums()

  // The converted shares add up to 0.01 more than the converted bill.
  const taxi = await recordTransaction(one, { ...bill(0.07, 0.08), currency: 'EUR' })
  await expectCorrectSums()

  // This changes the month, the amount (9 to 8) and both shares at once, so the old values must be
  // removed from one month and the new ones added to another.
  const moved = { ...bill(7, 1), date: Date.UTC(2025, 6) }
  await sendRequest(other.token, UPDATE, { _id: dinner, transaction: moved })
  await sendRequest(one.token, DELETE, { _id: taxi })
  await expectCorrectSums()

  // The amount stays 8 and only the split changes, from 7 and 1 to 8 for the first person.
  await sendRequest(other.token, UPDATE, { _id: dinner, transaction: bill(8) })
  await expectCorrectSums()
  const { filterTransactions } = await figures(one, profileId)
  // In a group only the person's own shares count, 2 + 8. A family counts whole bills, 5 + 8.
  expect(filterTransactions.totalExpense).toBe(type === 'GROUP' ? 10 : 13)
})
