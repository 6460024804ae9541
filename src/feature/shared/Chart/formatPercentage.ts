import { formatNumber, getNumberLocale } from '@/core/money/numberFormat'

/** Formats a percentage in the user's language. */
export const formatPercentage = (share: number, language: string) =>
  `${formatNumber(share, '0,0[.]00', getNumberLocale(language))}%`
