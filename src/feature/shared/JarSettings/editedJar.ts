import { applyKeyToAmount, formatPlainAmount } from '@/core/money/typedAmount'
import type { BudgetJar } from '@/core/types/jar'

export type EditedAmount = number | string

/** A jar whose amounts the user may be editing. */
export interface EditedJar
  extends Omit<BudgetJar, 'amount' | 'lowBudgetThreshold' | 'incomeAutoSplitPercent'> {
  /** Text while the user is typing, and otherwise a number. */
  amount: EditedAmount
  lowBudgetThreshold: { amount: EditedAmount; isReminded: boolean }
  /** Undefined if the server's default split does not include this jar. */
  incomeAutoSplitPercent?: number
}

export const toBudgetJar = (jar: EditedJar): BudgetJar => ({
  ...jar,
  amount: Number(jar.amount),
  lowBudgetThreshold: {
    ...jar.lowBudgetThreshold,
    amount: Number(jar.lowBudgetThreshold.amount),
  },
  incomeAutoSplitPercent: jar.incomeAutoSplitPercent ?? 0,
})

export const formatEditedAmount = (amount: EditedAmount) =>
  typeof amount === 'number' ? formatPlainAmount(amount) : amount

export const applyKeyToEditedAmount = (amount: EditedAmount, key: string) =>
  applyKeyToAmount(formatEditedAmount(amount), key)
