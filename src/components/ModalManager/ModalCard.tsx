import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { PageScroll } from '@/components/PageScroll/PageScroll'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { pxScale, SPACING } from '@/core/constants/deviceScale'

interface ModalCardProps {
  children: ReactNode
  /** Stays in sight below the content. */
  footer?: ReactNode
  /** Of the content. */
  style?: StyleProp<ViewStyle>
}

/**
 * The white card in a modal: as wide as a phone's window allows, a column on a tablet. It scrolls where
 * the window is too low for it, as on a phone that lies on its side.
 */
export function ModalCard({ children, footer, style }: ModalCardProps) {
  return (
    <View style={styles.card}>
      <PageScroll
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={style}
      >
        {children}
      </PageScroll>
      {footer}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    flexShrink: 1,
    alignSelf: 'center',
    width: DeviceScale.isTablet() ? pxScale.wp(480) : '100%',
    borderRadius: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
  },
})
