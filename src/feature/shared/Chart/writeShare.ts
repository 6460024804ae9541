import { formatNumber, numberLocale } from '@/core/money/numberFormat'

/** Formats a percentage in the user's language. */
export const writeShare = (share: number, language: string) =>
  `${formatNumber(share, '0,0[.]00', numberLocale(language))}%`
