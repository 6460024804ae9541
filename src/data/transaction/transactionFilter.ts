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

/** What a screen is opened with: a pinned page, a card of the chat, a jump from another screen. */
export interface ViewSources {
  pinPageData?: Pick<PinnedPage, 'filters' | 'sort'> | null
  chatScreenParams?: { filters: JumpFilter } | null
  params?: { filters: JumpFilter } | null
}

/** The name of a member by the id. */
type NameOf = (userId: string) => string

const toId = (code: string | FilterMember) => (typeof code === 'string' ? code : code.userId)

const WRITTEN: Record<TransactionFilterType, (view: TransactionView) => string[]> = {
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

/** The filters of a view as a pin stores them. */
export function writeFilter(view: TransactionView): TransactionFilter {
  const { key, startDate, endDate } = view.dateRange
  return FILTER_TRANSACTION.map(({ key: type }) => ({
    type,
    codes: WRITTEN[type](view),
    ...(type === 'date-range' && key === 'custom' && { from: startDate, to: endDate }),
  }))
}

const INCOMES = INCOME_CATEGORIES.map(({ key }) => key)
const EXPENSES = EXPENSE_CATEGORIES.map(({ key }) => key)

/** Leads to the incomes, the expenses or both of a period. A group's kinds have no categories. */
export const writeKindJump = (
  kind: TransactionType | 'BOTH',
  { dateRange, tags }: Pick<TransactionView, 'dateRange' | 'tags'>,
): JumpFilter => [
  {
    type: 'date-range',
    codes: [dateRange.key],
    from: dateRange.startDate,
    to: dateRange.endDate,
  },
  { type: 'income', codes: kind === 'INCOME' || kind === 'BOTH' ? INCOMES : [] },
  { type: 'expense', codes: kind === 'EXPENSE' || kind === 'BOTH' ? EXPENSES : [] },
  { type: 'tags', codes: tags },
]

/** The filter in the pin of a screen that shows no list, such as a transaction's detail. */
export const DETAIL_FILTER: TransactionFilter = writeFilter(DEFAULT_VIEW).map((entry) =>
  entry.type === 'date-range' ? { ...entry, codes: [] } : entry,
)

export const writeSort = ({ sortBy, ...sort }: TransactionSort): PinnedSort => ({
  type: sortBy,
  ...sort,
})

export const readSort = (sort?: Partial<PinnedSort> | null): TransactionSort => ({
  sortBy: sort?.type ?? DEFAULT_SORT.sortBy,
  orderBy: sort?.orderBy ?? DEFAULT_SORT.orderBy,
  // Null is a choice: one list without sections.
  groupBy: sort?.groupBy === undefined ? DEFAULT_SORT.groupBy : sort.groupBy,
})

/** A source without filters leaves the screen as it is. */
const given = (source?: { filters: JumpFilter } | null) =>
  source?.filters?.length ? source.filters : undefined

export const entryOf = <Code>(
  filter: TransactionFilter<Code> | undefined,
  type: TransactionFilterType,
) => filter?.find((entry) => entry.type === type)

export const codesOf = <Code>(
  filter: TransactionFilter<Code> | undefined,
  type: TransactionFilterType,
) => entryOf(filter, type)?.codes ?? []

const textsOf = (filter: JumpFilter | undefined, type: TransactionFilterType) =>
  codesOf(filter, type).map(toId)

const isPeriodKey = (key?: string): key is PeriodKey =>
  key !== undefined && Object.hasOwn(TIME_OBJECT, key)

/** Undefined for what is no date. */
function toDateText(date?: string | number | null) {
  const read = dayjs(date ?? null)
  return read.isValid() ? read.toISOString() : undefined
}

function readPeriod(sources: ViewSources, otherwise: Period): Period {
  const { pinPageData, chatScreenParams, params } = sources
  const pinned = entryOf(given(pinPageData), 'date-range')
  const jumps = [chatScreenParams, params].map((jump) => entryOf(given(jump), 'date-range'))
  const key = [pinned, ...jumps].flatMap((entry) => entry?.codes.slice(0, 1) ?? []).map(toId)[0]
  if (!isPeriodKey(key)) return otherwise

  // The other periods of a pin are worked out anew each time it opens.
  const bounded = pinned?.codes[0] === 'custom' ? [pinned, ...jumps] : jumps
  const [startDate] = bounded.flatMap((entry) => toDateText(entry?.from) ?? [])
  const [endDate] = bounded.flatMap((entry) => toDateText(entry?.to) ?? [])
  const period = TIME_OBJECT[key]
  if (!startDate && !endDate) return period
  return {
    ...period,
    startDate: startDate ?? period.startDate,
    endDate: endDate ?? period.endDate,
  }
}

/**
 * What the sources say of a view, for one that is open already too. The period is the pin's before the
 * chat's before the jump's. Of the other lists each is taken from one source whole, so that a jump to
 * one category does not bring the tags of an older one with it.
 */
export function readSources(sources: ViewSources, otherwise: Period, nameOf: NameOf) {
  const chat = given(sources.chatScreenParams)
  const jump = given(sources.params)
  const pin = given(sources.pinPageData)
  const kinds = chat ?? jump ?? pin
  const members = (type: TransactionFilterType) =>
    codesOf(jump ?? chat ?? pin, type).map((code) =>
      typeof code === 'string' ? { userId: code, userName: nameOf(code) } : code,
    )

  return {
    dateRange: readPeriod(sources, otherwise),
    incomeTypes: textsOf(kinds, 'income'),
    expenseTypes: textsOf(kinds, 'expense'),
    tags: textsOf(kinds, 'tags'),
    paidBy: members('paid-by'),
    paidFor: members('paid-for'),
    sentTo: members('sent-to'),
    receivedFrom: members('received-from'),
    // The chat leads to what it has counted, whatever was searched for before.
    ...(chat && { showDeletedTransactions: false, showNoLongerInvolved: false, searchWords: '' }),
  }
}

/** The view that a screen opens with. Search, switches and sort are a pin's alone. */
export function openView(sources: ViewSources, otherwise: Period, nameOf: NameOf): TransactionView {
  const pin = given(sources.pinPageData)
  return {
    showDeletedTransactions: textsOf(pin, 'show-deleted-transactions')[0] === 'true',
    showNoLongerInvolved: textsOf(pin, 'show-no-longer-involved')[0] === 'true',
    sortOptions: readSort(sources.pinPageData?.sort),
    ...readSources(sources, otherwise, nameOf),
    searchWords: textsOf(pin, 'search-query')[0] ?? '',
  }
}
