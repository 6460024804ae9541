import { CURRENCY_SYMBOL } from '@/core/constants/currencySymbols'
import {
  formatNumber,
  moneyPattern,
  NUMBER_LOCALES,
  type NumberPattern,
  numberLocale,
} from '@/core/money/numberFormat'
import { withMarks } from '@/core/money/typedAmount'
import { useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'

interface ShownMoney {
  value: number | null | undefined
  /** The selected profile's main currency unless given. */
  currencyCode?: string
  formatQuery?: NumberPattern
  hasSymbol?: boolean
}

/**
 * How money is written: with the marks of the person's language and, unless another one is named, in
 * the selected profile's main currency. Controls take it from here, screens from `useCurrency`.
 */
export function useMoneyFormat() {
  const locale = numberLocale(useTranslate().i18n.language)
  const mainCode = useAppSelector(getDefaultCurrency)?.code ?? ''

  const getCurrencySymbol = (code = mainCode) => CURRENCY_SYMBOL[code] ?? ''

  return {
    getCurrencySymbol,

    /** "1,234.50 $"; without the symbol the blank stays. What is no number is no text either. */
    formatCurrencyIncludeUnitAndSymbol({
      value,
      currencyCode,
      formatQuery,
      hasSymbol = true,
    }: ShownMoney) {
      if (typeof value !== 'number' || Number.isNaN(value)) return ''
      const amount = formatNumber(value, formatQuery ?? moneyPattern(value), locale)
      return `${amount} ${hasSymbol ? getCurrencySymbol(currencyCode) : ''}`
    },

    /** An amount or a calculation as it is being typed. */
    formatAmountCalculator: (amount: number | string = 0) => withMarks(amount, locale),

    detectDecimalPointByLocale: (isThousandsSeparator = false) =>
      NUMBER_LOCALES[locale][isThousandsSeparator ? 'thousands' : 'decimal'],
  }
}
