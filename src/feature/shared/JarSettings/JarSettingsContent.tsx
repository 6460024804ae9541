import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { HideKeyboard } from '@/components/HideKeyboard/HideKeyboard'
import { COLUMN, SPACING } from '@/core/constants'

interface JarSettingsContentProps {
  children: ReactNode
  onPressOutside?: () => void
}

/** The scrollable content of a settings screen for jars. */
export const JarSettingsContent = ({ children, onPressOutside }: JarSettingsContentProps) => (
  <HideKeyboard onPress={onPressOutside}>
    <View style={styles.area}>
      <View style={styles.column}>{children}</View>
    </View>
  </HideKeyboard>
)

const styles = StyleSheet.create({
  // Fill the window, so that touching the empty space around the column also closes the keyboard.
  area: { flexGrow: 1 },
  column: {
    ...COLUMN.FORM_AND_MARGINS,
    gap: SPACING.SPACING_8,
    padding: SPACING.SPACING_16,
  },
})
