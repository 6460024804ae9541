import type { JarPart, SplitUnit } from '@/core/money/jarSplit'

/** What the cards and the table are given. */
export interface JarLayoutProps {
  parts: readonly JarPart[]
  selectedUnit: SplitUnit
  /** The jar whose part is typed. */
  selectedJar: string
  currencyCode: string
  onTouchInput: (jar: string) => void
}

export interface JarProps extends Omit<JarLayoutProps, 'selectedJar'> {
  part: JarPart
  isTyped: boolean
}
