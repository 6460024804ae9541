import type { Key, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Header } from '@/components/BottomSheetProvider/Header'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { COLORS } from '@/core/constants/colors'
import { normalize, SCREEN_HEIGHT, SPACING } from '@/core/constants/deviceScale'

interface SidePanelProps {
  isVisible: boolean
  title: string
  /** In percent of the window's height. */
  height: number
  /** When this key changes, the content loses its state. */
  contentKey?: Key
  onClose: () => void
  children: ReactNode
}

/**
 * A panel at the right edge of a tablet. The screen beside it is not dimmed, so that users see how it
 * changes.
 */
export function SidePanel({
  isVisible,
  title,
  height,
  contentKey,
  onClose,
  children,
}: SidePanelProps) {
  return (
    <ModalManager
      isVisible={isVisible}
      label={title}
      contentKey={contentKey}
      animationIn="zoomIn"
      animationOut="zoomOut"
      backdropColor={COLORS.TRANSPARENT}
      onBackdropPress={onClose}
      style={styles.place}
    >
      <View style={[styles.panel, { height: (SCREEN_HEIGHT * height) / 100 }]}>
        <Header isTransparent label={title} leftButton="close" onPressLeftButton={onClose} />
        {children}
      </View>
    </ModalManager>
  )
}

const styles = StyleSheet.create({
  place: { alignItems: 'flex-end' },
  panel: {
    overflow: 'hidden',
    width: normalize(480),
    maxWidth: '100%',
    maxHeight: '100%',
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
    boxShadow: '0 4px 24px rgba(31, 41, 51, 0.16)',
  },
})
