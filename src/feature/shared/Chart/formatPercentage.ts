import { formatNumber, getNumberLocale } from '@/core/money/numberFormat'

/** Formats a percentage in the user's language. */
export const formatPercentage = (percentage: number, language: string) =>
  `${formatNumber(percentage, '0,0[.]00', getNumberLocale(language))}%`
