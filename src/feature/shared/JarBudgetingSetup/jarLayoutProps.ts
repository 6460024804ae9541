import type { JarPart, SplitUnit } from '@/core/money/jarSplit'

/** The props that the card layout and the table layout have in common. */
export interface JarLayoutProps {
  parts: readonly JarPart[]
  selectedUnit: SplitUnit
  /** The jar that the user is editing. */
  selectedJar: string
  currencyCode: string
  onTouchInput: (jar: string) => void
}

/** The props of a single jar. They are the same in a card and in a table row. */
export interface JarProps extends Omit<JarLayoutProps, 'selectedJar'> {
  part: JarPart
  /** Whether the user is editing this jar. */
  isActive: boolean
}
