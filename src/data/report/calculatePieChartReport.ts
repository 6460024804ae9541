import { round } from '@/core/money/round'
import type { AmountOfType, TransactionReport } from '@/core/types/report'

export interface PieSlice {
  /** The code of a category. */
  x: string
  /** The category's share in percent. */
  y: number
  amount: number
}

export interface PieChartReport {
  totalExpense: number
  totalIncome: number
  expenses: PieSlice[]
  incomes: PieSlice[]
}

/** Calculates the share of each category in the total expenses and in the total incomes. */
export function calculatePieChartReport(
  report: TransactionReport | null | undefined,
): PieChartReport {
  const getTotal = (type: AmountOfType['type']) =>
    report?.amountsByType?.find((entry) => entry.type === type)?.totalAmount ?? 0

  const createSlices = (type: AmountOfType['type']) =>
    (report?.amountsByCategory ?? [])
      .filter((entry) => entry.type === type)
      .map(({ category, amount }) => {
        const total = getTotal(type)
        return { x: category, y: total === 0 ? 0 : round((amount / total) * 100, 10), amount }
      })

  return {
    totalExpense: getTotal('EXPENSE'),
    totalIncome: getTotal('INCOME'),
    expenses: createSlices('EXPENSE'),
    incomes: createSlices('INCOME'),
  }
}
