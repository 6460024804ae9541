import { createContext, type ReactNode, useState } from 'react'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { sumSize } from './sumSize'

interface Row {
  fontSize?: number
  /** Each tells how wide the place is in which it stands. */
  onRoom: (width: number) => void
}

export const SumsRow = createContext<Row | undefined>(undefined)

interface SumsInRowProps {
  amounts: readonly number[]
  children: ReactNode
}

/** Amounts that stand side by side are compared by the eye: they are written in one size. */
export function SumsInRow({ amounts, children }: SumsInRowProps) {
  const [room, setRoom] = useState<number>()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  // Each is shown rounded up.
  const texts = amounts.map((amount) =>
    formatCurrencyIncludeUnitAndSymbol({ value: Math.ceil(amount), formatQuery: '0,0[.]00' }),
  )
  const fontSize = room === undefined ? undefined : sumSize(texts, room)

  return <SumsRow value={{ fontSize, onRoom: setRoom }}>{children}</SumsRow>
}
