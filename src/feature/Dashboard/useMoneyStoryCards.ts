/*
 * Builds the two cards of the chosen period. The period's key and dates are kept together in
 * state, and the dates feed the local shares and all four server reports. Each source is first
 * brought to the same form of story, loading and failure, then turned into card data with a
 * translated header and rows. Groups get debts and receivables, other profiles expenses and
 * income.
 */
import type { UseQueryResult } from '@tanstack/react-query'
import { useState } from 'react'
import { useNewDayListener } from '@/core/platform/useNewDayListener'
import { useRole } from '@/core/session/useRole'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import { useGetDashboardDebtReport } from '@/data/dashboard/useGetDashboardDebtReport'
import { useGetDashboardExpenseReport } from '@/data/dashboard/useGetDashboardExpenseReport'
import { useGetDashboardIncomeReport } from '@/data/dashboard/useGetDashboardIncomeReport'
import { useGetDashboardReceivableReport } from '@/data/dashboard/useGetDashboardReceivableReport'
import { useLocalCategoryShares } from '@/data/dashboard/useLocalCategoryShares'
import { getMoneyStoryPeriod, type StoryPeriodKey } from './moneyStoryPeriod'
import { type StoryRow, toCategoryRows, toMemberRows } from './moneyStoryRows'

export type StoryKind = 'EXPENSE' | 'INCOME' | 'DEBT' | 'RECEIVABLE'

export interface MoneyStoryCardData {
  key: StoryKind
  label: string
  /** The name of the period. */
  timeRange: string
  /** The first and the last day of the period, in brackets. */
  days: string
  /**
   * Also 0 while loading or after a failure, so check those two fields before reading it as a real
   * zero.
   */
  total: number
  report: readonly StoryRow[]
  loading: boolean
  hasFailed: boolean
}

const LABELS: Record<StoryKind, TranslationKey> = {
  EXPENSE: 'dashboard.expense',
  INCOME: 'dashboard.income',
  DEBT: 'dashboard.debt',
  RECEIVABLE: 'dashboard.receivable',
}

/** Hides the previous data while new data is loading. */
const toQueryState = <Data>({ data, isFetching, isLoadingError }: UseQueryResult<Data>) => ({
  story: isFetching ? undefined : data,
  loading: isFetching,
  hasFailed: isLoadingError,
})

/**
 * Matches the form of toQueryState, so that createCard can treat both sources alike. Local data is
 * there at once and cannot fail to load.
 */
const toLocalState = <Story>(story: Story) => ({ story, loading: false, hasFailed: false })

/** Provides the home screen's cards: expenses and income, or a group's debts and receivables. */
export function useMoneyStoryCards(isGroup: boolean) {
  const { t, dateFormatter } = useTranslate()
  const { isPaidRole } = useRole()
  // The dates are fixed when the period is set, not at each render, so the range stays the same
  // object between renders.
  const [{ key: timeRange, range }, setPeriod] = useState(() => getMoneyStoryPeriod('today'))
  // Keeps the chosen period but computes its dates again, as "today" would otherwise go on meaning
  // yesterday.
  useNewDayListener(() => setPeriod(getMoneyStoryPeriod(timeRange)))

  // All five hooks run whatever the profile and role, since hooks must not be called
  // conditionally. The choice among their results is made below.
  const local = useLocalCategoryShares(range)
  const expenseReport = useGetDashboardExpenseReport(range)
  const incomeReport = useGetDashboardIncomeReport(range)
  const debtReport = useGetDashboardDebtReport(range)
  const receivableReport = useGetDashboardReceivableReport(range)

  // For "today" this is a single date, as in "(A)". The other periods give both ends, as in "(A ~
  // B)", with a no-break space before the tilde.
  const days = (timeRange === 'today' ? [range.from] : [range.from, range.to])
    .map((day) => dateFormatter(day, 'date'))
    // A line can break after the tilde, but not before it.
    .join('\u00a0~ ')
  const createHeader = (key: StoryKind) => ({
    key,
    label: t(LABELS[key]),
    timeRange: t(timeRange),
    days: `(${days})`,
  })

  function createGroupCards(): MoneyStoryCardData[] {
    // Taking the story out leaves just loading and hasFailed to be spread into the card. While
    // fetching, the story is undefined, which gives a total of 0 and no rows.
    const { story: debt, ...debtState } = toQueryState(debtReport)
    const { story: receivable, ...receivableState } = toQueryState(receivableReport)
    return [
      {
        ...createHeader('DEBT'),
        ...debtState,
        total: debt?.totalDebtAmount ?? 0,
        report: toMemberRows(debt?.amountInDebtToUsers),
      },
      {
        ...createHeader('RECEIVABLE'),
        ...receivableState,
        total: receivable?.totalReceivableAmount ?? 0,
        report: toMemberRows(receivable?.receivableAmountFromUsers),
      },
    ]
  }

  // The role picks the source: server reports for a paid role, otherwise the local shares stored
  // under the same key.
  function createCard(key: 'EXPENSE' | 'INCOME'): MoneyStoryCardData {
    const report = key === 'EXPENSE' ? expenseReport : incomeReport
    const { story, ...state } = isPaidRole ? toQueryState(report) : toLocalState(local[key])
    return {
      ...createHeader(key),
      ...state,
      total: story?.total?.amount ?? 0,
      report: toCategoryRows(story?.amountPercentsByCategory),
    }
  }

  return {
    timeRange,
    // Choosing the period that is already selected also computes its dates anew.
    onChangeTimeRange: (key: StoryPeriodKey) => setPeriod(getMoneyStoryPeriod(key)),
    reportByRange: isGroup ? createGroupCards() : [createCard('EXPENSE'), createCard('INCOME')],
  }
}
