import type { JarType } from '../../src/core/constants/categories.ts'
import type { Hundredths } from '../base/money.ts'

export interface Jar {
  type: JarType
  /**
   * What is in it, by the currency in which it came. Only what is shown is converted: a profile whose
   * main currency changes, even to one in which all this is less than a hundredth, loses nothing.
   */
  money: Record<string, Hundredths>
  /** The part of every income that goes into this jar. */
  percent: number
  threshold: { amount: Hundredths; currency: string }
  /** Whether a fall below the threshold is worth a warning. */
  isReminded: boolean
}
