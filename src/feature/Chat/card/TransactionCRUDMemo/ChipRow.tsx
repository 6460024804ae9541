/*
 * Lays out its children in a row that wraps onto further lines, with the same gap between chips
 * and between lines.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SPACING } from '@/core/constants'

/** Arranges chips below a card. */
export const ChipRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.chips}>{children}</View>
)

const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: SPACING.SPACING_8,
    paddingTop: SPACING.SPACING_8,
  },
})
