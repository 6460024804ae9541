/*
 * Builds the GraphQL requests of the benchmark as plain objects and sends nothing itself. The
 * query texts are constants that share lists of fields, so requests with the same text differ just
 * in their variables. Small functions inside `createBenchmarkRequests` combine a text with a
 * profile, filters or a time range, and the returned record gives each request its label. Filters
 * use categories, tags and words that `createBenchmarkLedgers` records, and time ranges count back
 * from the moment of the call.
 */
import type { Account } from '../accounts/account.ts'
import { DAY, now } from '../base/time.ts'
import type { GraphqlRequest } from '../http/graphql.ts'
import type { Profile } from '../profiles/profile.ts'

const SHARE = '{ memberId memberAvatar amount userProfileName }'
/**
 * Used for the history and twice in the chat query, so a field added here makes all of these
 * requests larger.
 */
const ROW = `{
  _id amount currency description date type category isDeleted isNoLongerInvolvedUser
  splitFor ${SHARE} paidBy ${SHARE} sendBy ${SHARE} recipient ${SHARE}
  transactionEdit { userProfileName isUserDeactivated type createdAt }
}`
const TOTALS = `totalIncome totalExpense totalDebt totalReceivable
  totalPaidBy totalPaidFor totalSend totalReceived`
const MEMBER = '{ amount _id userProfileName userProfileAvatar }'

const HISTORY = `query ($request: TransactionFilterSortInput!, $page: Int) {
  filterTransactions(filterSortParams: $request, pagination: { page: $page, limit: 20 }) {
    nextPage ${TOTALS}
    transactionGroups { groupId { date week month year } transactions ${ROW} }
  }
}`
const REPORT = `query ($params: TransactionReportInput!) {
  transactionReport(params: $params) {
    from to expense { totalAmount } amountsByCategory { amount type category }
    amountsByType { type totalAmount amountsByTime { date week month year amount } }
    sendBy ${MEMBER} received ${MEMBER} paidBy ${MEMBER} paidFor ${MEMBER}
    reportFilter { _id receivable debt userProfileName userProfileAvatar }
  }
}`
/**
 * Asks for three reports in one request, so their times are measured together. The time range
 * applies to the last report; the two totals are requested without one.
 */
const DASHBOARD = `query (
  $accountProfile: AccountProfileInputForTotalAmount!, $timeRange: TimeRangeInput!
) {
  totalExpenseIncomeAmounts(accountProfile: $accountProfile) { totalExpense totalIncome }
  accountProfileMemberTotalDebtReceivableAmounts(accountProfile: $accountProfile) {
    totalDebt totalReceivable
  }
  homePageAccountProfileExpenseTransactionAmountByCategoryReport(
    accountProfile: $accountProfile, timeRange: $timeRange
  ) { total { amount } amountPercentsByCategory { category percent } }
}`
const DEBTS = `query (
  $accountProfile: AccountProfileInputForTotalAmount!, $timeRange: TimeRangeInput!
) {
  homePageAccountProfileMemberDebtAmountToOthersReport(
    accountProfile: $accountProfile, timeRange: $timeRange
  ) { totalDebtAmount amountInDebtToUsers { amount } }
}`
/**
 * Here `$id` is the id of a profile, whereas the next query passes the id of a user under the same
 * name.
 */
const FILTER_TAGS = `query ($id: String!) {
  getFilterTransactionTags(accountProfileId: $id, isGroup: false, pagination: { limit: 100 }) {
    tags
  }
}`
/**
 * The search text "f" is the first letter of "food & beverage", a tag that the ledgers contain on
 * expenses.
 */
const SUGGESTED_TAGS = `query ($id: String!) {
  suggestTags(userId: $id, language: "en", transactionType: "EXPENSE", searchText: "f") { name }
}`
const CHAT = `query ($id: String!, $page: Int) {
  getChatList(pagination: { page: $page, limit: 20 }, chatFilter: { accountProfileId: $id }) {
    nextPage
    chatMessages {
      _id lastMessageAt threadMessageCount processedTransactions ${ROW}
      payload { texts editedTransaction ${ROW} }
    }
  }
}`
const CREATE = `mutation ($transaction: TransactionInput!) {
  createTransaction(transaction: $transaction) { _id }
}`

/**
 * The order of `friends` matters: the first one is the user whose tags are suggested, and the
 * second is the payer to filter by. Both are expected to exist, since a shorter list would put
 * undefined into the variables.
 */
interface Ledgers {
  friends: readonly Account[]
  family: Profile
  group: Profile
}

/** Returns the requests to measure. The keys are the labels in the result table. */
export function createBenchmarkRequests({
  friends,
  family,
  group,
}: Ledgers): Record<string, GraphqlRequest> {
  const [me, friend] = friends
  // With one transaction every three hours, 30 days hold about 240 transactions per profile.
  const month = { from: now() - 30 * DAY, to: now() }
  // At 8 transactions a day, a ledger reaches back 1000 days with about 8000 transactions. With
  // fewer, this range contains none.
  const longAgo = { from: now() - 1030 * DAY, to: now() - 1000 * DAY }

  // `filter` adds to the filter of the profile, while `others` replaces whole entries of the
  // request. A `sortGroup` passed there must be complete: the request "all time, by amount" leaves
  // out `groupBy`, so none is sent. Page 40 starts after 39 * 20 = 780 transactions, so a smaller
  // ledger would give an empty page.
  const history = ({ _id }: Profile, filter: object = {}, others: object = {}, page = 1) => ({
    query: HISTORY,
    variables: {
      page,
      request: {
        utcOffset: '+07:00',
        filter: { accountProfileId: _id, ...filter },
        sortGroup: { sortBy: 1, orderBy: 11, groupBy: 1 },
        ...others,
      },
    },
  })
  // Without `from` and `to` in the filter, the request sets no time limits, which is how the
  // reports of all time are made.
  const report = ({ _id }: Profile, filter: object = {}) => {
    const params = { utcOffset: '+07:00', filter: { accountProfileId: _id, ...filter } }
    return { query: REPORT, variables: { params } }
  }
  const dashboard = ({ _id }: Profile) => ({
    query: DASHBOARD,
    variables: { accountProfile: { _id }, timeRange: month },
  })
  // Uses the group profile for both ranges, so the two measurements differ just in the period.
  const debts = (timeRange: object) => ({
    query: DEBTS,
    variables: { accountProfile: { _id: group._id }, timeRange },
  })
  const chat = (page: number) => ({ query: CHAT, variables: { id: family._id, page } })
  // This request writes: each time it is sent, it adds an expense to the family profile, so the
  // ledger grows during the measurements.
  const spent = { accountProfileId: family._id, amount: 5, category: 'play', description: 'Tea' }

  // The search "tien dien" is the start of the note "Tiền điện tháng này" without accents. This
  // text, the tag "work" and the categories "play" and "give" must stay in step with the lists in
  // `createBenchmarkLedgers`, or the filters would match nothing there.
  return {
    'history, first page': history(family),
    'history, page 40': history(family, {}, {}, 40),
    'history of a month': history(family, month),
    'report of a month': report(family, month),
    'report of all time': report(family),
    dashboard: dashboard(family),
    'group: history': history(group),
    'group: report of a month': report(group, month),
    'group: report of all time': report(group),
    'group: dashboard': dashboard(group),
    'group: debts of a month': debts(month),
    'group: debts of a month long ago': debts(longAgo),
    'chat, first page': chat(1),
    'chat, page 40': chat(40),
    'create, with the chat open': { query: CREATE, variables: { transaction: spent } },
    'all time, by amount': history(family, {}, { sortGroup: { sortBy: 2, orderBy: 21 } }),
    'all time, by amount in weeks': history(
      family,
      {},
      { sortGroup: { sortBy: 2, orderBy: 21, groupBy: 2 } },
    ),
    'all time, two categories': history(family, { expense: ['play', 'give'] }),
    'all time, a tag': history(family, { tags: ['work'] }),
    'all time, a search': history(family, {}, { searchText: 'tien dien' }),
    'all time, paid by a friend': history(group, { paidBy: [friend?._id] }),
    'tags to filter by': { query: FILTER_TAGS, variables: { id: family._id } },
    'tags while typing': { query: SUGGESTED_TAGS, variables: { id: me?._id } },
  }
}
