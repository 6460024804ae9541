import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '@/core/constants/categories'
import { type Period, type PeriodKey, TIME_OBJECT } from '@/core/constants/dateRanges'
import { FILTER_TRANSACTION } from '@/core/constants/transactions'
import type { PinnedPage, PinnedSort } from '@/core/types/pinnedPage'
import type {
  FilterMember,
  JumpFilter,
  TransactionFilter,
  TransactionFilterType,
  TransactionSort,
  TransactionType,
} from '@/core/types/transaction'
import { dayjs } from '@/core/utils/dayjs'
import { DEFAULT_SORT, DEFAULT_VIEW, type TransactionView } from './transactionView'

/** The possible sources of a screen's filters: a pin, a card in the chat, or a link on another screen. */
export interface ViewSources {
  pinPageData?: Pick<PinnedPage, 'filters' | 'sort'> | null
  chatScreenParams?: { filters: JumpFilter } | null
  params?: { filters: JumpFilter } | null
}

/** Returns the name of the member with the given id. */
type GetName = (userId: string) => string

const toId = (code: string | FilterMember) => (typeof code === 'string' ? code : code.userId)

const CODES_BY_TYPE: Record<TransactionFilterType, (view: TransactionView) => string[]> = {
  'date-range': ({ dateRange }) => [dateRange.key],
  income: ({ incomeTypes }) => incomeTypes,
  expense: ({ expenseTypes }) => expenseTypes,
  tags: ({ tags }) => tags,
  'search-query': ({ searchWords }) => (searchWords ? [searchWords.trim()] : []),
  'show-deleted-transactions': ({ showDeletedTransactions }) => [`${showDeletedTransactions}`],
  'show-no-longer-involved': ({ showNoLongerInvolved }) => [`${showNoLongerInvolved}`],
  'paid-by': ({ paidBy }) => paidBy.map(toId),
  'paid-for': ({ paidFor }) => paidFor.map(toId),
  'sent-to': ({ sentTo }) => sentTo.map(toId),
  'received-from': ({ receivedFrom }) => receivedFrom.map(toId),
}

/** Converts the filters of a screen to the format in which a pin stores them. */
export function toPinnedFilter(view: TransactionView): TransactionFilter {
  const { key, startDate, endDate } = view.dateRange
  return FILTER_TRANSACTION.map(({ key: type }) => ({
    type,
    codes: CODES_BY_TYPE[type](view),
    ...(type === 'date-range' && key === 'custom' && { from: startDate, to: endDate }),
  }))
}

const INCOME_CODES = INCOME_CATEGORIES.map(({ key }) => key)
const EXPENSE_CODES = EXPENSE_CATEGORIES.map(({ key }) => key)

/**
 * Returns filters that select the incomes, the expenses or both in a period. Other transaction types, which only groups
 * have, get no category filter.
 */
export const createCategoryFilter = (
  transactionType: TransactionType | 'BOTH',
  { dateRange, tags }: Pick<TransactionView, 'dateRange' | 'tags'>,
): JumpFilter => [
  {
    type: 'date-range',
    codes: [dateRange.key],
    from: dateRange.startDate,
    to: dateRange.endDate,
  },
  {
    type: 'income',
    codes: transactionType === 'INCOME' || transactionType === 'BOTH' ? INCOME_CODES : [],
  },
  {
    type: 'expense',
    codes: transactionType === 'EXPENSE' || transactionType === 'BOTH' ? EXPENSE_CODES : [],
  },
  { type: 'tags', codes: tags },
]

/** The filters of a pin that opens a screen without a list, such as the details of a transaction. */
export const DETAIL_FILTER: TransactionFilter = toPinnedFilter(DEFAULT_VIEW).map((entry) =>
  entry.type === 'date-range' ? { ...entry, codes: [] } : entry,
)

export const toPinnedSort = ({ sortBy, ...sort }: TransactionSort): PinnedSort => ({
  type: sortBy,
  ...sort,
})

export const toTransactionSort = (sort?: Partial<PinnedSort> | null): TransactionSort => ({
  sortBy: sort?.type ?? DEFAULT_SORT.sortBy,
  orderBy: sort?.orderBy ?? DEFAULT_SORT.orderBy,
  // `null` means a list without sections, so do not replace it with the default.
  groupBy: sort?.groupBy === undefined ? DEFAULT_SORT.groupBy : sort.groupBy,
})

/** Returns the filters of a source, or undefined if it has no filters. */
const getFilters = (source?: { filters: JumpFilter } | null) =>
  source?.filters?.length ? source.filters : undefined

export const findFilterEntry = <Code>(
  filter: TransactionFilter<Code> | undefined,
  type: TransactionFilterType,
) => filter?.find((entry) => entry.type === type)

export const getFilterCodes = <Code>(
  filter: TransactionFilter<Code> | undefined,
  type: TransactionFilterType,
) => findFilterEntry(filter, type)?.codes ?? []

const getTexts = (filter: JumpFilter | undefined, type: TransactionFilterType) =>
  getFilterCodes(filter, type).map(toId)

const isPeriodKey = (key?: string): key is PeriodKey =>
  key !== undefined && Object.hasOwn(TIME_OBJECT, key)

/** Converts a date to ISO format. Returns undefined if it is invalid. */
function toDateText(date?: string | number | null) {
  const read = dayjs(date ?? null)
  return read.isValid() ? read.toISOString() : undefined
}

function readPeriod(sources: ViewSources, defaultPeriod: Period): Period {
  const { pinPageData, chatScreenParams, params } = sources
  const pinned = findFilterEntry(getFilters(pinPageData), 'date-range')
  const linkedPeriods = [chatScreenParams, params].map((jump) =>
    findFilterEntry(getFilters(jump), 'date-range'),
  )
  const key = [pinned, ...linkedPeriods]
    .flatMap((entry) => entry?.codes.slice(0, 1) ?? [])
    .map(toId)[0]
  if (!isPeriodKey(key)) return defaultPeriod

  // Ignore the pinned dates of a period such as "this month", because they change over time.
  const periodsWithDates =
    pinned?.codes[0] === 'custom' ? [pinned, ...linkedPeriods] : linkedPeriods
  const [startDate] = periodsWithDates.flatMap((entry) => toDateText(entry?.from) ?? [])
  const [endDate] = periodsWithDates.flatMap((entry) => toDateText(entry?.to) ?? [])
  const period = TIME_OBJECT[key]
  const dates = {
    startDate: startDate ?? period.startDate,
    endDate: endDate ?? period.endDate,
  }
  // If a link contains the current dates, do not copy them. Otherwise, "today" would show yesterday after midnight.
  const isCurrent = dates.startDate === period.startDate && dates.endDate === period.endDate
  return isCurrent ? period : { ...period, ...dates }
}

/**
 * Combines the filters of all sources. The period comes from the pin, the chat card or the link, in this order. Each
 * other group of filters comes from a single source. Otherwise, a link to one category would also apply the tags of an
 * earlier filter.
 */
export function combineFilterSources(
  sources: ViewSources,
  defaultPeriod: Period,
  getName: GetName,
) {
  const chat = getFilters(sources.chatScreenParams)
  const jump = getFilters(sources.params)
  const pin = getFilters(sources.pinPageData)
  const categorySource = chat ?? jump ?? pin
  const getMembers = (type: TransactionFilterType) =>
    getFilterCodes(jump ?? chat ?? pin, type).map((code) =>
      typeof code === 'string' ? { userId: code, userName: getName(code) } : code,
    )

  return {
    dateRange: readPeriod(sources, defaultPeriod),
    incomeTypes: getTexts(categorySource, 'income'),
    expenseTypes: getTexts(categorySource, 'expense'),
    tags: getTexts(categorySource, 'tags'),
    paidBy: getMembers('paid-by'),
    paidFor: getMembers('paid-for'),
    sentTo: getMembers('sent-to'),
    receivedFrom: getMembers('received-from'),
    // A link in the chat must show all transactions that the chat has counted, so reset the search text and the
    // switches.
    ...(chat && { showDeletedTransactions: false, showNoLongerInvolved: false, searchWords: '' }),
  }
}

/**
 * Returns the initial filters, search text and sort order of a screen. Only a pin can contain a search text, switches
 * and a sort order.
 */
export function createInitialTransactionView(
  sources: ViewSources,
  defaultPeriod: Period,
  getName: GetName,
): TransactionView {
  const pin = getFilters(sources.pinPageData)
  return {
    showDeletedTransactions: getTexts(pin, 'show-deleted-transactions')[0] === 'true',
    showNoLongerInvolved: getTexts(pin, 'show-no-longer-involved')[0] === 'true',
    sortOptions: toTransactionSort(sources.pinPageData?.sort),
    ...combineFilterSources(sources, defaultPeriod, getName),
    searchWords: getTexts(pin, 'search-query')[0] ?? '',
  }
}
