import type { JarType } from '../../src/core/constants/categories.ts'
import type { Hundredths } from '../base/money.ts'

export interface Jar {
  type: JarType
  /**
   * The amount in each currency. Amounts are converted only for display, because converting stored amounts
   * would add rounding errors.
   */
  money: Record<string, Hundredths>
  /** The percentage of each income that goes into this jar. */
  percent: number
  threshold: { amount: Hundredths; currency: string }
  /** Whether the members are warned when the jar falls below the threshold. */
  isReminded: boolean
}
