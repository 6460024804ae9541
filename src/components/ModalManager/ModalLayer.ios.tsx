import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { FullWindowOverlay } from 'react-native-screens'
import type { ModalLayerProps } from './ModalLayer'

/**
 * Uses a window overlay instead of a `Modal`. iOS shows only one `Modal` at a time, so a dialog could not
 * appear above the loading overlay.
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
