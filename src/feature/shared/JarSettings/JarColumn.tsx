import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { HideKeyboard } from '@/components/HideKeyboard/HideKeyboard'
import DeviceScale, { CONTAINER_SIZE, SPACING } from '@/core/constants/deviceScale'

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
    alignSelf: 'center',
    gap: SPACING.SPACING_8,
    width: '100%',
    maxWidth: DeviceScale.isTablet()
      ? CONTAINER_SIZE.ADD_TRANSACTION_WIDTH + 2 * SPACING.SPACING_16
      : undefined,
    padding: SPACING.SPACING_16,
  },
})
