import DeviceScale from '@/core/constants/deviceScale'
import type { NumberPattern } from '@/core/money/numberFormat'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'

/** From this length on, an amount does not fit into half a phone. */
const LONG = 7

/** A jar's amounts stand in full where a tablet has room for them; a phone shortens the large ones. */
export function useJarAmounts(currencyCode: string) {
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()

  const write = (amount: number | string, phonePattern: NumberPattern) =>
    formatCurrencyIncludeUnitAndSymbol({
      value: Number(amount),
      currencyCode,
      formatQuery: DeviceScale.isTablet() ? '0,0[.]00' : phonePattern,
    })

  return {
    inCard: (amount: number | string) =>
      write(amount, String(amount).length < LONG ? '0,0[.]00' : '0,0[.]000a'),
    inTable: (amount: number | string) => write(amount, '0,0[.]000a'),
  }
}
