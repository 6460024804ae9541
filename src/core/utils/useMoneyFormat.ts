import { CURRENCY_SYMBOL } from '@/core/constants/currencySymbols'
import {
  formatNumber,
  getMoneyPattern,
  getNumberLocale,
  NUMBER_LOCALES,
  type NumberPattern,
} from '@/core/money/numberFormat'
import { formatTypedNumber } from '@/core/money/typedAmount'
import { useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'

interface MoneyFormatOptions {
  value: number | null | undefined
  /** Defaults to the main currency of the selected profile. */
  currencyCode?: string
  formatQuery?: NumberPattern
  hasSymbol?: boolean
}

/**
 * Returns functions that format money in the user's language. The default currency is the main currency of
 * the selected profile. Screens should use `useCurrency`, which includes these functions.
 */
export function useMoneyFormat() {
  const locale = getNumberLocale(useTranslate().i18n.language)
  const mainCurrencyCode = useAppSelector(getDefaultCurrency)?.code ?? ''

  const getCurrencySymbol = (code = mainCurrencyCode) => CURRENCY_SYMBOL[code] ?? ''

  return {
    getCurrencySymbol,

    /**
     * Returns an amount such as "1,234.50 $", or an empty string if there is no number. Without the symbol, the text
     * still ends with a space.
     */
    formatCurrencyIncludeUnitAndSymbol({
      value,
      currencyCode,
      formatQuery,
      hasSymbol = true,
    }: MoneyFormatOptions) {
      if (typeof value !== 'number' || Number.isNaN(value)) return ''
      const amount = formatNumber(value, formatQuery ?? getMoneyPattern(value), locale)
      return `${amount} ${hasSymbol ? getCurrencySymbol(currencyCode) : ''}`
    },

    /** Formats an amount or a calculation that is being typed. */
    formatAmountCalculator: (amount: number | string = 0) => formatTypedNumber(amount, locale),

    detectDecimalPointByLocale: (isThousandsSeparator = false) =>
      NUMBER_LOCALES[locale][isThousandsSeparator ? 'thousands' : 'decimal'],
  }
}
