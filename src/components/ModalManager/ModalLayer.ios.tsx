import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { FullWindowOverlay } from 'react-native-screens'
import type { ModalLayerProps } from './ModalLayer'

/**
 * iOS presents only one modal at a time from the same place: a dialog over the loading overlay
 * would never show. Overlays in the window stack as they come.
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
