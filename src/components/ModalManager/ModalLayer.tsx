import type { ReactNode } from 'react'
import { Modal, StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

export interface ModalLayerProps {
  label: string
  /** Called when the user presses Escape or the device's back button. */
  onRequestClose: () => void
  children: ReactNode
}

/** Renders its content above all screens and the system bars. */
export function ModalLayer({ label, onRequestClose, children }: ModalLayerProps) {
  return (
    <Modal
      visible
      accessibilityLabel={label}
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
