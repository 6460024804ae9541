import type { Account } from '../accounts/account.ts'
import type { Input } from '../base/schemaTypes.ts'
import { fold } from '../base/text.ts'
import { isGroup, type Profile } from '../profiles/profile.ts'
import { transactionIn } from './editHistory.ts'
import { isNoLongerInvolved, shareOf, type Transaction, transactions } from './transaction.ts'

export type Filter = Omit<Input<'TransactionFilterInput'>, 'accountProfileId'>

type Test = (transaction: Transaction) => boolean

/** The chosen members, each seen from the caller's side; a transaction has to fit one of them. */
function memberTests(me: string, filter: Filter): Test[] {
  const paid = (row: Transaction, id: string) => row.type === 'GROUP_EXPENSE' && row.userId === id
  const bears = (row: Transaction, id: string) => shareOf(row, id) > 0
  const tests: [(string | null)[] | null | undefined, (id: string) => Test][] = [
    [filter.paidBy, (id) => (row) => paid(row, id) && (id === me || bears(row, me))],
    [filter.paidFor, (id) => (row) => bears(row, id) && (id === me || paid(row, me))],
    [filter.sentTo, (id) => (row) => row.userId === me && row.recipientId === id],
    [filter.receivedFrom, (id) => (row) => row.userId === id && row.recipientId === me],
  ]
  return tests.flatMap(([ids, test]) => (ids ?? []).map((id) => test(id ?? '')))
}

/** The transactions of a profile that the caller may see and asked for, in the order of recording. */
export function findTransactions(
  caller: Account,
  profile: Profile,
  filter: Filter,
  searchText = '',
): Transaction[] {
  const until = profile.past?.until ?? Number.POSITIVE_INFINITY
  const from = filter.from ?? Number.NEGATIVE_INFINITY
  const to = filter.to ?? Number.POSITIVE_INFINITY
  // A group's transactions have no categories to choose from.
  const categories = isGroup(profile) ? [] : [...(filter.income ?? []), ...(filter.expense ?? [])]
  const tags = filter.tags ?? []
  const memberConditions = memberTests(caller._id, filter)
  const searched = fold(searchText.trim())

  const tests: Test[] = [
    (row) => row.createdAt <= until,
    (row) => row.date >= from && row.date <= to,
    (row) => row.isDeleted === Boolean(filter.showDeletedTransaction),
    (row) => isNoLongerInvolved(row, caller._id) === Boolean(filter.showNoLongerInvolved),
    (row) => categories.length === 0 || categories.includes(row.category),
    (row) => tags.length === 0 || row.tags.some((tag) => tags.includes(tag)),
    (row) => memberConditions.length === 0 || memberConditions.some((test) => test(row)),
    (row) => [row.description, ...row.tags].some((text) => fold(text).includes(searched)),
  ]
  return transactions
    .find({ accountProfileId: profile._id })
    .map((row) => transactionIn(profile, row))
    .filter((row) => tests.every((test) => test(row)))
}
