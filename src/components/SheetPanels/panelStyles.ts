import { StyleSheet } from 'react-native'
import { SPACING } from '@/core/constants/deviceScale'

export const panelStyles = StyleSheet.create({
  /** As high as its rows, and scrolled where the sheet has no room for all of them. */
  list: { flexGrow: 0, flexShrink: 1 },
  /** Holds the button that applies the choice. */
  footer: { paddingTop: SPACING.SPACING_8, paddingHorizontal: SPACING.SPACING_20 },
})
