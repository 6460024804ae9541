import type { Read } from './numerals.ts'

/** A number in a text, and the amount that it stands for if it is money. */
export interface NumberInText extends Read {
  /** The index of its first piece. */
  at: number
  /** The currencies that the text beside it may refer to, the most common first. */
  currencies?: readonly string[]
  /** The digits as written. Empty for numbers in words and for amounts such as "30k". */
  digits: string
  /** Whether it has a unit such as "k" or "triệu" (million). */
  isScaled?: boolean
  /**
   * The amount if it is money, if that differs from `value`. "4m" is 4 metres or 4 million, and "5 lít" is 5 litres or,
   * as slang, 500,000.
   */
  money?: number
}
