import { createContext, type ReactNode } from 'react'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'

/** The amounts that share a font size. */
export const SameSizeTextsContext = createContext<readonly string[] | undefined>(undefined)

interface SameSizeAmountsProps {
  /** The amounts as displayed, for example after rounding. */
  amounts: readonly number[]
  children: ReactNode
}

/** Shows several amounts in the same font size, so that users can compare them. */
export function SameSizeAmounts({ amounts, children }: SameSizeAmountsProps) {
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const texts = amounts.map((value) =>
    formatCurrencyIncludeUnitAndSymbol({ value, formatQuery: '0,0[.]00' }),
  )

  return <SameSizeTextsContext value={texts}>{children}</SameSizeTextsContext>
}
