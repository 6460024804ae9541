import { StyleSheet } from 'react-native'
import { SPACING } from '@/core/constants/deviceScale'

export const panelStyles = StyleSheet.create({
  /** As high as its rows, but scrolls if the sheet is too low for them. */
  list: { flexGrow: 0, flexShrink: 1 },
  /** Contains the button that applies the choice. */
  footer: { paddingTop: SPACING.SPACING_8, paddingHorizontal: SPACING.SPACING_20 },
})
