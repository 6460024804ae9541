import type { ReactNode } from 'react'
import { Modal, StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

export interface ModalLayerProps {
  /** The back button of the device, or Escape. */
  onRequestClose: () => void
  children: ReactNode
}

/** A layer over everything that was there before it, system bars included. */
export function ModalLayer({ onRequestClose, children }: ModalLayerProps) {
  return (
    <Modal
      visible
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={onRequestClose}
    >
      <GestureHandlerRootView style={styles.fill}>{children}</GestureHandlerRootView>
    </Modal>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
})
