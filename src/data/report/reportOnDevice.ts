import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '@/core/constants/categories'
import type { PeriodKey } from '@/core/constants/dateRanges'
import { DAY } from '@/core/money/calendarDay'
import { convert } from '@/core/money/exchange'
import { toHundredths } from '@/core/money/hundredths'
import { rangeKind, reportSums } from '@/core/money/reportSums'
import type { TransactionReport } from '@/core/types/report'
import { LoggerService } from '@/core/utils/logger'
import { type StoredRates, toRates } from '@/data/exchangeRate/rates'
import { filterLedger } from '@/data/transaction/readLedger'
import type { StoredTransaction } from '@/data/transaction/storedTransaction'
import { PERIOD_KINDS } from './periodKinds'

type Moment = Date | string | number

type Codes = readonly string[]

export interface ReportQuery {
  /** Codes of categories; all of them when both lists are empty. */
  expenseTypes: Codes
  incomeTypes: Codes
  /** Names, of which a transaction has to have one; none for all. */
  tags: Codes
  /** Both ends belong to the period; without them it is all time. */
  fromTo: { from?: Moment | null; to?: Moment | null; key: PeriodKey }
}

export interface Ledger {
  userId: string
  accountProfileId: string
  /** The profile's main one. */
  currency?: string
  stored: readonly StoredTransaction[]
  storedRates: StoredRates
}

const keysOf = (categories: readonly { key: string }[]) => categories.map(({ key }) => key)

const EXPENSES = keysOf(EXPENSE_CATEGORIES)
const INCOMES = keysOf(INCOME_CATEGORIES)

/** Summer time moves the clock: each moment has an offset of its own. */
const dayOf = ({ date }: { date: Date }) =>
  Math.floor((date.getTime() - date.getTimezoneOffset() * 60_000) / DAY)

/** The records as they count in the main currency; one without a rate is no money. */
function toCounted(rows: readonly StoredTransaction[], { currency, storedRates }: Ledger) {
  if (!currency) {
    LoggerService({
      funcName: 'getReportPieChartRealm - Exchange rate',
      text: 'defaultCurrency is null, pls check',
      type: 'warn',
    })
  }
  const rates = toRates(storedRates)
  const withoutRate = new Set<string>()
  const counted = rows.map((row) => {
    const amount = convert(toHundredths(row.amount), row.currency, currency || row.currency, rates)
    if (amount === undefined) withoutRate.add(row.currency)
    return { type: row.type, category: row.category, date: row.date, amount: amount ?? 0 }
  })
  if (withoutRate.size > 0) {
    LoggerService({
      funcName: 'useReportAPI.getTransactionsReportFromRealm',
      text: `No rate from ${[...withoutRate].join(', ')} to ${currency}`,
    })
  }
  return counted
}

/** Undefined for all time. */
function boundsOf({ from, to, key }: ReportQuery['fromTo']) {
  if (key === 'all-the-time' || !from || !to) return undefined
  return { from: new Date(from).getTime(), to: new Date(to).getTime() }
}

/** From the first to the last record; without any it is the present moment. */
function allTimeOf(rows: readonly StoredTransaction[]) {
  const start = (rows[0]?.date ?? new Date()).getTime()
  return {
    from: rows.reduce((first, { date }) => Math.min(first, date.getTime()), start),
    to: rows.reduce((last, { date }) => Math.max(last, date.getTime()), start),
  }
}

const ofType = <Type extends 'EXPENSE' | 'INCOME'>(type: Type, chosen: Codes, all: Codes) =>
  (chosen.length > 0 ? chosen : all).map((category) => ({ type, category }))

/** What the server answers for its profiles, from the device's own records. */
export function readReport(query: ReportQuery, ledger: Ledger): TransactionReport {
  const { expenseTypes, incomeTypes, tags, fromTo } = query
  const range = boundsOf(fromTo)
  const rows = filterLedger(ledger.stored, {
    userId: ledger.userId,
    accountProfileId: ledger.accountProfileId,
    categories: [...expenseTypes, ...incomeTypes],
    tags,
    range,
  })
  const { from, to } = range ?? allTimeOf(rows)

  return {
    from,
    to,
    currency: ledger.currency,
    ...reportSums(toCounted(rows, ledger), {
      kind: PERIOD_KINDS[fromTo.key] ?? rangeKind(from, to),
      categories: [
        ...ofType('EXPENSE', expenseTypes, EXPENSES),
        ...ofType('INCOME', incomeTypes, INCOMES),
      ],
      dayOf,
    }),
  }
}
