import { createContext, type ReactNode } from 'react'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'

/** The amounts that share a font size. */
export const SameSizeTextsContext = createContext<readonly string[] | undefined>(undefined)

interface SameSizeAmountsProps {
  amounts: readonly number[]
  children: ReactNode
}

/** Shows several amounts in the same font size, so that users can compare them. */
export function SameSizeAmounts({ amounts, children }: SameSizeAmountsProps) {
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  // Rounds up, because the callers display rounded amounts.
  const texts = amounts.map((amount) =>
    formatCurrencyIncludeUnitAndSymbol({ value: Math.ceil(amount), formatQuery: '0,0[.]00' }),
  )

  return <SameSizeTextsContext value={texts}>{children}</SameSizeTextsContext>
}
