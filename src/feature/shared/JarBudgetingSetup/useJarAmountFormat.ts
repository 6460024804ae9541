import { DeviceScale } from '@/core/constants'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'

/**
 * On a phone, amounts with this many characters do not fit into a card, so they are abbreviated.
 */
const LONG_AMOUNT_LENGTH = 7

/**
 * Returns functions that format the amounts of jars. Phones abbreviate large amounts to save space.
 */
export function useJarAmountFormat(currencyCode: string) {
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()

  const format = (amount: number | string, isShort: boolean) => {
    const value = Number(amount)
    // Never abbreviate amounts below 1,000. They would only get a third decimal.
    const isInFull = isShort || DeviceScale.isTablet() || Math.abs(value) < 1000
    const formatQuery = isInFull ? '0,0[.]00' : '0,0[.]000a'
    return formatCurrencyIncludeUnitAndSymbol({ value, currencyCode, formatQuery })
  }

  return {
    formatForCard: (amount: number | string) =>
      format(amount, String(amount).length < LONG_AMOUNT_LENGTH),
    formatForTable: (amount: number | string) => format(amount, false),
  }
}
