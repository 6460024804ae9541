import { typeAmount, writeAmount } from '@/core/money/typedAmount'
import type { BudgetJar } from '@/core/types/jar'

export type EditedAmount = number | string

/** A jar as a settings screen changes it. */
export interface EditedJar
  extends Omit<BudgetJar, 'amount' | 'lowBudgetThreshold' | 'incomeAutoSplitPercent'> {
  /** A text while it is being typed. */
  amount: EditedAmount
  lowBudgetThreshold: { amount: EditedAmount; isReminded: boolean }
  /** Missing where the server's default split has none for this jar. */
  incomeAutoSplitPercent?: number
}

export const toJar = (jar: EditedJar): BudgetJar => ({
  ...jar,
  amount: Number(jar.amount),
  lowBudgetThreshold: {
    ...jar.lowBudgetThreshold,
    amount: Number(jar.lowBudgetThreshold.amount),
  },
  incomeAutoSplitPercent: jar.incomeAutoSplitPercent ?? 0,
})

export const editedText = (amount: EditedAmount) =>
  typeof amount === 'number' ? writeAmount(amount) : amount

export const typeIntoAmount = (amount: EditedAmount, key: string) =>
  typeAmount(editedText(amount), key)
