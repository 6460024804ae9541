import DeviceScale from '@/core/constants/deviceScale'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'

/** From this length on, an amount does not fit into half a phone. */
const LONG = 7

/** A jar's amounts stand in full where a tablet has room for them; a phone shortens the large ones. */
export function useJarAmounts(currencyCode: string) {
  const { formatAmountCalculator, formatCurrencyIncludeUnitAndSymbol, getCurrencySymbol } =
    useMoneyFormat()

  const inFull = (amount: number | string) =>
    `${formatAmountCalculator(amount)} ${getCurrencySymbol(currencyCode)}`

  return {
    inCard: (amount: number | string) =>
      DeviceScale.isTablet()
        ? inFull(amount)
        : formatCurrencyIncludeUnitAndSymbol({
            value: Number(amount),
            currencyCode,
            formatQuery: String(amount).length < LONG ? '0,0[.]00' : '0,0[.]000a',
          }),
    inTable: (amount: number | string) =>
      DeviceScale.isTablet()
        ? inFull(amount)
        : formatCurrencyIncludeUnitAndSymbol({
            value: Number(amount),
            currencyCode,
            formatQuery: '0,0[.]000a',
          }),
  }
}
