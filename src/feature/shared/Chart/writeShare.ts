import { formatNumber, numberLocale } from '@/core/money/numberFormat'

/** How much of the whole a slice is, for the eye and for who hears the screen. */
export const writeShare = (share: number, language: string) =>
  `${formatNumber(share, '0,0[.]00', numberLocale(language))}%`
