import { createContext, type ReactNode } from 'react'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'

/** The amounts that are written in one size. */
export const SumsRow = createContext<readonly string[] | undefined>(undefined)

interface SumsInRowProps {
  amounts: readonly number[]
  children: ReactNode
}

/** Amounts that stand side by side are compared by the eye: they are written in one size. */
export function SumsInRow({ amounts, children }: SumsInRowProps) {
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  // Each is shown rounded up.
  const texts = amounts.map((amount) =>
    formatCurrencyIncludeUnitAndSymbol({ value: Math.ceil(amount), formatQuery: '0,0[.]00' }),
  )

  return <SumsRow value={texts}>{children}</SumsRow>
}
