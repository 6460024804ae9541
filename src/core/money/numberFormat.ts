import type { Language } from '@/core/constants/languages'
import { round } from './round.ts'

interface NumberLocale {
  thousands: string
  decimal: string
  /** The suffixes for trillions, billions, millions and thousands. */
  abbreviations: readonly [string, string, string, string]
}

type NumberLocaleName = `${Language}-app`

/** The number formats by language. */
export const NUMBER_LOCALES = {
  'en-app': { thousands: ',', decimal: '.', abbreviations: ['T', 'B', 'M', 'K'] },
  'vi-app': { thousands: '.', decimal: ',', abbreviations: ['NT', 'T', 'Tr', 'N'] },
} as const satisfies Record<NumberLocaleName, NumberLocale>

const LOCALE_NAMES = Object.keys(NUMBER_LOCALES) as NumberLocaleName[]

/** Returns the number format of a language. Falls back to English, for example before a language is set. */
export const getNumberLocale = (language: string) =>
  LOCALE_NAMES.find((name) => name === `${language}-app`) ?? 'en-app'

/**
 * The formats of numbers, all with grouped thousands. Each zero after the brackets stands for one decimal.
 * Whole numbers have no decimals. A final "a" abbreviates large numbers: "12.35M".
 */
export type NumberPattern = '0,0[.]0' | '0,0[.]00' | '0,0[.]0a' | '0,0[.]00a' | '0,0[.]000a'

export function formatNumber(
  amount: number,
  pattern: NumberPattern,
  locale: keyof typeof NUMBER_LOCALES,
): string {
  const { thousands, decimal, abbreviations } = NUMBER_LOCALES[locale]
  const decimals = pattern.split(']')[1]?.match(/0/g)?.length ?? 0
  const size = Math.abs(amount)

  // The index into `abbreviations`, or -1 if the number is not abbreviated.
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

/** Returns the format for an amount. Amounts from 10,000,000 up or from -1,000,000 down are abbreviated. */
export const getMoneyPattern = (amount: number): NumberPattern =>
  amount.toFixed(3).length < 12 ? '0,0[.]00' : '0,0[.]00a'
