import type { JarType } from '@/core/constants/categories'

/** One of the six jars (budget categories) of a profile. Only profiles on the server have them. */
export interface BudgetJar {
  _id: string
  accountProfileId?: string
  type: JarType
  amount: number
  currency: string
  /** The percentage of every income that goes into the jar. */
  incomeAutoSplitPercent: number
  lowBudgetThreshold: { amount: number; isReminded: boolean }
}
