import { formatNumber, getNumberLocale } from '@/core/money/numberFormat'

/** Formats a percentage, such as "12.5%" in English and "12,5%" in Vietnamese. */
export const formatPercentage = (percentage: number, language: string) =>
  `${formatNumber(percentage, '0,0[.]00', getNumberLocale(language))}%`
