import type { VariablesOf } from '@/core/server/graphql'
import type { JAR_BUDGETING } from './documents'

export const JarQueryKey = {
  /** What the server proposes also depends on whose income it is, in what currency, and on its record. */
  getJarBudgetingByIncomeAmountQueryKey: ({
    incomeAmount,
    ...income
  }: VariablesOf<typeof JAR_BUDGETING>) => ['getJarBudgeting', incomeAmount, income] as const,
  getBudgetJarsByAccountProfileId: (profileId: string) =>
    ['budgetJarsByAccountProfileId', profileId] as const,
}
