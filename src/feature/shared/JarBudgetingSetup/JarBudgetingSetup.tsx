import type { SplitTotalError } from '@/core/money/jarSplit'
import type { JarShare } from '@/core/types/transaction'

export interface JarBudgetingSetupProps {
  /** The income, as a number or as text with "." before its decimals. */
  amount: number | string
  currencyCode: string
  /** The step is the one that is shown. Each time it comes up, it starts from what the server proposes. */
  isLoadBudget: boolean
  /** Is given the split and what is wrong with it after every change. */
  getBudgets: (budgets: readonly JarShare[], error: SplitTotalError | null) => void
  /** The keypad takes the place of the host's buttons. */
  setFooterButtonStatus: (status: 'SHOW' | 'HIDE') => void
  /** Of a recorded income, which keeps its split as long as its amount stays. */
  id?: string
}

/** The step in which an income is divided between the jars. */
export function JarBudgetingSetup(_: JarBudgetingSetupProps) {
  return null
}
