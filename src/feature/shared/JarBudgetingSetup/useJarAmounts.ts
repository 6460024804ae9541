import { DeviceScale } from '@/core/constants'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'

/** From this length on, an amount does not fit into half a phone. */
const LONG = 7

/** A jar's amounts stand in full where a tablet has room for them; a phone shortens the large ones. */
export function useJarAmounts(currencyCode: string) {
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()

  const write = (amount: number | string, isShort: boolean) => {
    const value = Number(amount)
    // Below a thousand nothing is shortened, and there would only be a third decimal.
    const isInFull = isShort || DeviceScale.isTablet() || Math.abs(value) < 1000
    const formatQuery = isInFull ? '0,0[.]00' : '0,0[.]000a'
    return formatCurrencyIncludeUnitAndSymbol({ value, currencyCode, formatQuery })
  }

  return {
    inCard: (amount: number | string) => write(amount, String(amount).length < LONG),
    inTable: (amount: number | string) => write(amount, false),
  }
}
