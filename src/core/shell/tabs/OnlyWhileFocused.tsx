import { useIsFocused } from '@react-navigation/native'
import type { ReactNode } from 'react'

/** Takes a tab's screen away when it is left, so that each visit starts afresh with current data. */
export function OnlyWhileFocused({ children }: { children: ReactNode }) {
  return <>{useIsFocused() && children}</>
}
