import type { AccountProfileCurrency } from '@/core/types/accountProfile'

/** What currency pickers list first. */
export const popularCurrenciesCode = ['USD', 'VND', 'EUR'] as const

/** A new profile's currencies: the device's own is the main one. A browser knows none. */
export const startCurrencies = (
  deviceCode: string = popularCurrenciesCode[0],
): AccountProfileCurrency[] =>
  [...new Set([deviceCode, ...popularCurrenciesCode])].map((code) => ({
    code,
    type: code === deviceCode ? 'DEFAULT' : 'SUB',
  }))
