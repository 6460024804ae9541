/**
 * Holds a query key, kept as a literal tuple by `as const`.
 */
export const CurrencyQueryKeys = { exchangeRateList: ['exchangeRateList'] as const }
