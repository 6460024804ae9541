import { ModalManager } from '@/components/ModalManager/ModalManager'
import {
  NumericKeyboard,
  type NumericKeyboardProps,
} from '@/components/NumericKeyboard/NumericKeyboard'
import { COLORS, DeviceScale } from '@/core/constants'
import { useChatPanelFrame } from '@/feature/Chat/chatPanel'

interface KeypadModalProps extends NumericKeyboardProps {
  isVisible: boolean
  /** The name of the typed value, for screen readers. */
  label: string
  onPressOutside: () => void
}

/**
 * Shows the numeric keypad in a modal. Inside the chat's list, the keypad would scroll with the
 * messages.
 */
export function KeypadModal({ isVisible, label, onPressOutside, ...keypad }: KeypadModalProps) {
  const { right, width } = useChatPanelFrame()
  // On a tablet, the keypad is as wide as the chat.
  const panelPosition =
    DeviceScale.isTablet() && ({ marginLeft: 'auto', marginRight: right, width } as const)

  return (
    <ModalManager
      isVisible={isVisible}
      label={label}
      backdropColor={COLORS.TRANSPARENT}
      avoidKeyboard={false}
      onBackdropPress={onPressOutside}
      style={[{ margin: 0 }, panelPosition]}
    >
      <NumericKeyboard {...keypad} />
    </ModalManager>
  )
}
