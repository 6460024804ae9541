import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { HideKeyboard } from '@/components/HideKeyboard/HideKeyboard'
import { COLUMN, SPACING } from '@/core/constants'

interface JarColumnProps {
  children: ReactNode
  /** A touch that no control takes. */
  onPressBeside?: () => void
}

/** What a settings screen of the jars scrolls. */
export const JarColumn = ({ children, onPressBeside }: JarColumnProps) => (
  <HideKeyboard onPress={onPressBeside}>
    <View style={styles.area}>
      <View style={styles.column}>{children}</View>
    </View>
  </HideKeyboard>
)

const styles = StyleSheet.create({
  // Also what lies beside and below the column is touched.
  area: { flexGrow: 1 },
  column: {
    ...COLUMN.FORM_AND_MARGINS,
    gap: SPACING.SPACING_8,
    padding: SPACING.SPACING_16,
  },
})
