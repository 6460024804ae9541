/** Both ends belong to it, in milliseconds. */
export interface TimeRange {
  from: number
  to: number
}

const of = (name: string) => (profileId: string) => [name, profileId] as const

const ofPeriod =
  (name: string) =>
  (profileId: string, { from, to }: TimeRange) =>
    [name, profileId, from, to] as const

/** A currency follows: after another choice of it the amounts are asked for anew. */
export const DashboardQueryKeys = {
  getTotalBudget: of('totalBudget'),
  getTotalExpenseIncome: of('totalExpenseIncome'),
  getTotalDebtReceivable: of('totalDebtReceivable'),
  getDashboardExpenseReport: ofPeriod('expenseReport'),
  getDashboardIncomeReport: ofPeriod('incomeReport'),
  getDashboardDebtReport: ofPeriod('debtReport'),
  getDashboardReceivableReport: ofPeriod('receivableReport'),
  getRecentTransactions: of('recentTransactions'),
}
