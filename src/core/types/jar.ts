import type { JarType } from '@/core/constants/categories'

/** One of a server profile's six jars. */
export interface BudgetJar {
  _id: string
  accountProfileId?: string
  type: JarType
  amount: number
  currency: string
  /** How much of an income goes into it. */
  incomeAutoSplitPercent: number
  lowBudgetThreshold: { amount: number; isReminded: boolean }
}
