import { round } from '@/core/money/round'
import type { AmountOfType, TransactionReport } from '@/core/types/report'

export interface PieSlice {
  /** The code of a category. */
  x: string
  /** Its share in percent. */
  y: number
  amount: number
}

export interface PieChartReport {
  totalExpense: number
  totalIncome: number
  expenses: PieSlice[]
  incomes: PieSlice[]
}

/** What each category has of all expenses, and of all incomes. */
export function calculatePieChartReport(
  report: TransactionReport | null | undefined,
): PieChartReport {
  const totalOf = (type: AmountOfType['type']) =>
    report?.amountsByType?.find((entry) => entry.type === type)?.totalAmount ?? 0

  const slicesOf = (type: AmountOfType['type']) =>
    (report?.amountsByCategory ?? [])
      .filter((entry) => entry.type === type)
      .map(({ category, amount }) => {
        const total = totalOf(type)
        return { x: category, y: total === 0 ? 0 : round((amount / total) * 100, 10), amount }
      })

  return {
    totalExpense: totalOf('EXPENSE'),
    totalIncome: totalOf('INCOME'),
    expenses: slicesOf('EXPENSE'),
    incomes: slicesOf('INCOME'),
  }
}
