import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { HideKeyboard } from '@/components/HideKeyboard/HideKeyboard'
import { COLUMN, SPACING } from '@/core/constants'

interface JarColumnProps {
  children: ReactNode
  /** Called when the user touches the area outside the controls. */
  onPressBeside?: () => void
}

/** The scrollable content of a settings screen for jars. */
export const JarColumn = ({ children, onPressBeside: onPressOutside }: JarColumnProps) => (
  <HideKeyboard onPress={onPressOutside}>
    <View style={styles.area}>
      <View style={styles.column}>{children}</View>
    </View>
  </HideKeyboard>
)

const styles = StyleSheet.create({
  // Includes the area next to and below the column, so that it reacts to touches.
  area: { flexGrow: 1 },
  column: {
    ...COLUMN.FORM_AND_MARGINS,
    gap: SPACING.SPACING_8,
    padding: SPACING.SPACING_16,
  },
})
