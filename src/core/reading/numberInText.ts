import type { Read } from './numerals.ts'

/** A number of a text, and what it is worth if it is money. `next` is the piece behind it. */
export interface NumberInText extends Read {
  /** The piece at which it begins. */
  at: number
  /** What the currency beside it may be, the usual one first. */
  currencies?: readonly string[]
  /** As it is written, when nothing but digits says how much it is. */
  digits: string
  /** A word tells how much it is worth: "30k", "2 triệu". */
  isScaled?: boolean
  /** What it is worth if it was paid, where else it measures: "5 lít" are litres, and "4m" metres. */
  money?: number
}
