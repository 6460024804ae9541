import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { FullWindowOverlay } from 'react-native-screens'
import type { ModalLayerProps } from './ModalLayer'

/**
 * iOS shows only one `Modal` at a time, so a dialog above the loading overlay would never appear. Window
 * overlays can be stacked.
 */
export function ModalLayer({ onRequestClose, children }: ModalLayerProps) {
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal>
      <GestureHandlerRootView style={styles.fill} onAccessibilityEscape={onRequestClose}>
        {children}
      </GestureHandlerRootView>
    </FullWindowOverlay>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
})
