/*
 * Streams the matches of a text search as an async generator: each page is requested only when the
 * consumer asks for it, so a consumer that stops early causes no further requests.
 */
import { client } from '@/core/server/client'
import { getTimeZoneOffset } from '@/core/utils/date'
import { GET_TRANSACTIONS } from './documents'
import { type TransactionFilterSortInput, toPage } from './serverTransaction'
import { DEFAULT_SORT } from './transactionView'

/** The server's most. */
const PAGE_LENGTH = 100

interface Search {
  accountProfileId: string
  isGroup: boolean
  currency: string
  searchText: string
}

/** The transactions of a server's profile that have a text, newest first and page by page. */
export async function* requestNamed({ isGroup, accountProfileId, ...search }: Search) {
  const filterSortParams: TransactionFilterSortInput = {
    ...search,
    utcOffset: getTimeZoneOffset(),
    filter: { accountProfileId },
    sortGroup: DEFAULT_SORT,
  }
  let page: number | null | undefined = 1
  // Every answer names the page that follows, and the loop ends when it names none. A page without
  // matches is still yielded, as an empty list.
  while (page) {
    const pagination = { page, limit: PAGE_LENGTH }
    const variables = { filterSortParams, pagination, isGroup }
    const answer: ReturnType<typeof toPage> = toPage(
      (await client.request(GET_TRANSACTIONS, variables)).filterTransactions,
    )
    yield answer.transactionGroups.flatMap(({ transactions }) => transactions)
    page = answer.nextPage
  }
}
