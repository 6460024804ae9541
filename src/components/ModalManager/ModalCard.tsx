import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { FadingScrollView } from '@/components/FadingScrollView/FadingScrollView'
import { COLORS } from '@/core/constants/colors'
import { COLUMN } from '@/core/constants/columns'
import { SPACING } from '@/core/constants/deviceScale'

interface ModalCardProps {
  children: ReactNode
  /** Stays visible below the content. */
  footer?: ReactNode
  /** The style of the content. */
  style?: StyleProp<ViewStyle>
}

/**
 * The white card of a dialog. Its content scrolls if the window is too low, for example on a phone in
 * landscape.
 */
export function ModalCard({ children, footer, style }: ModalCardProps) {
  return (
    <View style={styles.card}>
      <FadingScrollView
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={style}
      >
        {children}
      </FadingScrollView>
      {footer}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    ...COLUMN.PAGE,
    overflow: 'hidden',
    flexShrink: 1,
    borderRadius: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
  },
})
