import type { JarPart, SplitUnit } from '@/core/money/jarSplit'

/** The props of the card layout and the table layout. */
export interface JarLayoutProps {
  parts: readonly JarPart[]
  selectedUnit: SplitUnit
  /** The jar that the user is editing. */
  selectedJar: string
  currencyCode: string
  onTouchInput: (jar: string) => void
}

/** The props of a single jar in either layout. */
export interface JarProps extends Omit<JarLayoutProps, 'selectedJar'> {
  part: JarPart
  /** Whether the user is editing this jar. */
  isActive: boolean
}
