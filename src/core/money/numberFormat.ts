import type { Language } from '@/core/constants/languages'
import { round } from './round.ts'

interface NumberLocale {
  thousands: string
  decimal: string
  /** For trillions, billions, millions and thousands. */
  abbreviations: readonly [string, string, string, string]
}

type NumberLocaleName = `${Language}-app`

/** How amounts are written in each language. */
export const NUMBER_LOCALES = {
  'en-app': { thousands: ',', decimal: '.', abbreviations: ['T', 'B', 'M', 'K'] },
  'vi-app': { thousands: '.', decimal: ',', abbreviations: ['NT', 'T', 'Tr', 'N'] },
} as const satisfies Record<NumberLocaleName, NumberLocale>

const LOCALE_NAMES = Object.keys(NUMBER_LOCALES) as NumberLocaleName[]

/** English stands in until a language has been applied. */
export const numberLocale = (language: string) =>
  LOCALE_NAMES.find((name) => name === `${language}-app`) ?? 'en-app'

/**
 * Grouped thousands; the zeros behind the brackets are the decimals, left out when all of them are
 * zero; with "a" large amounts are abbreviated.
 */
export type NumberPattern =
  '0,0[.]' | '0,0[.]0' | '0,0[.]00' | '0,0[.]0a' | '0,0[.]00a' | '0,0[.]000a'

export function formatNumber(
  amount: number,
  pattern: NumberPattern,
  locale: keyof typeof NUMBER_LOCALES,
): string {
  const { thousands, decimal, abbreviations } = NUMBER_LOCALES[locale]
  const decimals = pattern.split(']')[1]?.match(/0/g)?.length ?? 0
  const size = Math.abs(amount)

  // Each abbreviation stands for three more digits than the next one.
  const step = pattern.endsWith('a') ? [1e12, 1e9, 1e6, 1e3].findIndex((unit) => size >= unit) : -1
  const unit = step < 0 ? 1 : 10 ** (12 - 3 * step)

  const rounded = round(size / unit, decimals)
  const [whole = '', fraction = ''] = rounded.toFixed(decimals).split('.')
  return [
    amount < 0 && rounded > 0 ? '-' : '',
    whole.replace(/\B(?=(\d{3})+$)/g, thousands),
    Number(fraction) > 0 ? decimal + fraction : '',
    abbreviations[step] ?? '',
  ].join('')
}

/** Amounts too long for their place are abbreviated: from ten millions up, and from a million down. */
export const moneyPattern = (amount: number): NumberPattern =>
  amount.toFixed(3).length < 12 ? '0,0[.]00' : '0,0[.]00a'
