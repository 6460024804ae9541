/*
 * Builds the React Query keys for jar data.
 */
import type { VariablesOf } from '@/core/server/graphql'
import type { JAR_BUDGETING } from './documents'

export const JarQueryKey = {
  getJarBudgetingByIncomeAmountQueryKey: ({
    incomeAmount,
    ...income
  }: VariablesOf<typeof JAR_BUDGETING>) => ['getJarBudgeting', incomeAmount, income] as const,
  // The reading hook appends the currency, so this key alone matches the jars in every currency.
  getBudgetJarsByAccountProfileId: (profileId: string) =>
    ['budgetJarsByAccountProfileId', profileId] as const,
}
