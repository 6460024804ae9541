import type { VariablesOf } from '@/core/server/graphql'
import type { JAR_BUDGETING } from './documents'

export const JarQueryKey = {
  /** The proposal depends on the amount, the profile, the currency, and the income that is being edited. */
  getJarBudgetingByIncomeAmountQueryKey: ({
    incomeAmount,
    ...income
  }: VariablesOf<typeof JAR_BUDGETING>) => ['getJarBudgeting', incomeAmount, income] as const,
  getBudgetJarsByAccountProfileId: (profileId: string) =>
    ['budgetJarsByAccountProfileId', profileId] as const,
}
