import type { JarType } from '../../src/core/constants/categories.ts'
import type { Hundredths } from '../base/money.ts'

export interface Jar {
  type: JarType
  /**
   * The amounts in the jar by currency. They are only converted for display: storing them in the main currency would
   * lose money by rounding when that currency changes.
   */
  money: Record<string, Hundredths>
  /** The percentage of each income that goes into this jar. */
  percent: number
  threshold: { amount: Hundredths; currency: string }
  /** Whether the members are warned when the jar falls below the threshold. */
  isReminded: boolean
}
