import type { TranslationKey } from '@/core/translation/keys'

interface UnitAmount {
  unit: TranslationKey | ''
  /** The number by which amounts are divided before they are shown in this unit. */
  thousand: number
}

const UNITS: readonly UnitAmount[] = [
  { unit: 'unit.trillion', thousand: 1e12 },
  { unit: 'unit.billion', thousand: 1e9 },
  { unit: 'unit.million', thousand: 1e6 },
  { unit: 'unit.thousand', thousand: 1e3 },
]

const ONES: UnitAmount = { unit: '', thousand: 1 }

/** Returns the unit in which a chart should show an amount, such as thousands or millions. */
export const getUnitAmount = (highestAmount: number) =>
  UNITS.find(({ thousand }) => highestAmount >= thousand) ?? ONES
