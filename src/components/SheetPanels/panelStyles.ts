import { StyleSheet } from 'react-native'
import { SPACING } from '@/core/constants/deviceScale'

export const panelStyles = StyleSheet.create({
  /** Fits the height of the list to its rows. The list scrolls if the sheet is too low. */
  list: { flexGrow: 0, flexShrink: 1 },
  footer: { paddingTop: SPACING.SPACING_8, paddingHorizontal: SPACING.SPACING_20 },
})
