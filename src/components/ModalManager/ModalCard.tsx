import type { ReactNode } from 'react'
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { pxScale, SPACING } from '@/core/constants/deviceScale'

interface ModalCardProps {
  children: ReactNode
  /** Of the content. */
  style?: StyleProp<ViewStyle>
}

/**
 * The white card in a modal: as wide as a phone's window allows, a column on a tablet. It scrolls where
 * the window is too low for it, as on a phone that lies on its side.
 */
export function ModalCard({ children, style }: ModalCardProps) {
  return (
    <ScrollView
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      style={styles.card}
      contentContainerStyle={style}
    >
      {children}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 0,
    alignSelf: 'center',
    width: DeviceScale.isTablet() ? pxScale.wp(480) : '100%',
    borderRadius: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
  },
})
