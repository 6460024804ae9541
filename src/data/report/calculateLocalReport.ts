import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '@/core/constants/categories'
import type { PeriodKey } from '@/core/constants/dateRanges'
import { DAY } from '@/core/money/calendarDay'
import { convertHundredths } from '@/core/money/convertCurrency'
import { toHundredths } from '@/core/money/hundredths'
import { calculateReportSums, chooseRangeKind } from '@/core/money/reportSums'
import type { TransactionReport } from '@/core/types/report'
import { LoggerService } from '@/core/utils/logger'
import { type StoredRates, toExchangeRates } from '@/data/exchangeRate/exchangeRates'
import { filterStoredTransactions } from '@/data/transaction/queryStoredTransactions'
import type { StoredTransaction } from '@/data/transaction/storedTransaction'
import { PERIOD_BAR_KINDS } from './periodBarKinds'

type Moment = Date | string | number

type Codes = readonly string[]

export interface ReportQuery {
  /** Category codes. If both lists are empty, the report includes all categories. */
  expenseTypes: Codes
  incomeTypes: Codes
  /**
   * Tag names. The report includes transactions with at least one of these tags. If empty, it includes all
   * transactions.
   */
  tags: Codes
  /** The period of the report, including both ends. If an end is missing, the report covers all time. */
  fromTo: { from?: Moment | null; to?: Moment | null; key: PeriodKey }
}

export interface Ledger {
  userId: string
  accountProfileId: string
  /** The profile's main currency. */
  currency?: string
  stored: readonly StoredTransaction[]
  storedRates: StoredRates
}

const getKeys = (categories: readonly { key: string }[]) => categories.map(({ key }) => key)

const EXPENSE_CODES = getKeys(EXPENSE_CATEGORIES)
const INCOME_CODES = getKeys(INCOME_CATEGORIES)

/**
 * Returns the number of days since 1970 in local time. The UTC offset depends on the date, because of daylight saving
 * time.
 */
const getLocalDay = ({ date }: { date: Date }) =>
  Math.floor((date.getTime() - date.getTimezoneOffset() * 60_000) / DAY)

/** Converts all amounts to the main currency. An amount without an exchange rate counts as 0. */
function convertAmounts(rows: readonly StoredTransaction[], { currency, storedRates }: Ledger) {
  if (!currency) {
    LoggerService({
      funcName: 'getReportPieChartRealm - Exchange rate',
      text: 'defaultCurrency is null, pls check',
      type: 'warn',
    })
  }
  const rates = toExchangeRates(storedRates)
  const withoutRate = new Set<string>()
  const converted = rows.map((row) => {
    const amount = convertHundredths(
      toHundredths(row.amount),
      row.currency,
      currency || row.currency,
      rates,
    )
    if (amount === undefined) withoutRate.add(row.currency)
    return { type: row.type, category: row.category, date: row.date, amount: amount ?? 0 }
  })
  if (withoutRate.size > 0) {
    LoggerService({
      funcName: 'useReportAPI.getTransactionsReportFromRealm',
      text: `No rate from ${[...withoutRate].join(', ')} to ${currency}`,
    })
  }
  return converted
}

/** Returns the start and end of the period as timestamps, or undefined for all time. */
function getBounds({ from, to, key }: ReportQuery['fromTo']) {
  if (key === 'all-the-time' || !from || !to) return undefined
  return { from: new Date(from).getTime(), to: new Date(to).getTime() }
}

/** Returns the timestamps of the first and the last transaction. Without transactions, both are the current time. */
function getRecordedPeriod(rows: readonly StoredTransaction[]) {
  const start = (rows[0]?.date ?? new Date()).getTime()
  return {
    from: rows.reduce((first, { date }) => Math.min(first, date.getTime()), start),
    to: rows.reduce((last, { date }) => Math.max(last, date.getTime()), start),
  }
}

const createCategories = <Type extends 'EXPENSE' | 'INCOME'>(
  type: Type,
  chosen: Codes,
  all: Codes,
) => (chosen.length > 0 ? chosen : all).map((category) => ({ type, category }))

/** Calculates a report from the transactions on the device. The result has the same format as the server's reports. */
export function calculateLocalReport(query: ReportQuery, ledger: Ledger): TransactionReport {
  const { expenseTypes, incomeTypes, tags, fromTo } = query
  const range = getBounds(fromTo)
  const rows = filterStoredTransactions(ledger.stored, {
    userId: ledger.userId,
    accountProfileId: ledger.accountProfileId,
    categories: [...expenseTypes, ...incomeTypes],
    tags,
    range,
  })
  const { from, to } = range ?? getRecordedPeriod(rows)

  return {
    from,
    to,
    currency: ledger.currency,
    ...calculateReportSums(convertAmounts(rows, ledger), {
      kind: PERIOD_BAR_KINDS[fromTo.key] ?? chooseRangeKind(from, to),
      categories: [
        ...createCategories('EXPENSE', expenseTypes, EXPENSE_CODES),
        ...createCategories('INCOME', incomeTypes, INCOME_CODES),
      ],
      getDay: getLocalDay,
    }),
  }
}
