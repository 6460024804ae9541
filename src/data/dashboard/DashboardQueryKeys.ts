/** A period between two timestamps in milliseconds, including both. */
export interface TimeRange {
  from: number
  to: number
}

const createProfileKey = (name: string) => (profileId: string) => [name, profileId] as const

const createPeriodKey =
  (name: string) =>
  (profileId: string, { from, to }: TimeRange) =>
    [name, profileId, from, to] as const

/** `useDashboardQuery` adds the main currency to each key, so that the amounts are loaded again when it changes. */
export const DashboardQueryKeys = {
  getTotalBudget: createProfileKey('totalBudget'),
  getTotalExpenseIncome: createProfileKey('totalExpenseIncome'),
  getTotalDebtReceivable: createProfileKey('totalDebtReceivable'),
  getDashboardExpenseReport: createPeriodKey('expenseReport'),
  getDashboardIncomeReport: createPeriodKey('incomeReport'),
  getDashboardDebtReport: createPeriodKey('debtReport'),
  getDashboardReceivableReport: createPeriodKey('receivableReport'),
  getRecentTransactions: createProfileKey('recentTransactions'),
}
