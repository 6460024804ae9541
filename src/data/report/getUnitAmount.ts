import type { TranslationKey } from '@/core/translation/keys'

interface UnitAmount {
  unit: TranslationKey | ''
  /** What amounts are divided by. */
  thousand: number
}

const UNITS: readonly UnitAmount[] = [
  { unit: 'unit.trillion', thousand: 1e12 },
  { unit: 'unit.billion', thousand: 1e9 },
  { unit: 'unit.million', thousand: 1e6 },
  { unit: 'unit.thousand', thousand: 1e3 },
]

const ONES: UnitAmount = { unit: '', thousand: 1 }

/** In which unit a chart writes amounts of this size. */
export const getUnitAmount = (amount: number) =>
  UNITS.find(({ thousand }) => amount >= thousand) ?? ONES
