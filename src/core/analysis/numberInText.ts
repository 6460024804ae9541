import type { ParsedValue } from './parseNumeral.ts'

/** A number in a text. It can be an amount of money, a quantity or anything else. */
export interface NumberInText extends ParsedValue {
  /** The index of its first piece. */
  at: number
  /** The currencies that the text next to the number may refer to, most common first. */
  currencies?: readonly string[]
  /** The digits as written. Empty for numbers in words and for numbers with a unit, such as "30k". */
  digits: string
  /** Whether the number has a unit such as "k" or "triệu" (million). */
  isScaled?: boolean
  /**
   * The value if the number is money, unless it equals `value`. For example, "4m" means 4 metres or 4 million, and "5
   * lít" means 5 litres or, in slang, 500,000.
   */
  money?: number
}
