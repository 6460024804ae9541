import { ModalManager } from '@/components/ModalManager/ModalManager'
import {
  NumericKeyboard,
  type NumericKeyboardProps,
} from '@/components/NumericKeyboard/NumericKeyboard'
import { COLORS, DeviceScale } from '@/core/constants'
import { useChatPanel } from '@/feature/Chat/chatPanel'

interface KeypadLayerProps extends NumericKeyboardProps {
  isVisible: boolean
  /** The name of the typed value, for screen readers. */
  label: string
  /** Called when the user presses outside the keypad. */
  onPressOutside: () => void
}

/**
 * Shows the numeric keypad above the whole app, because the field for the amount is inside a
 * scrolling list.
 */
export function KeypadLayer({ isVisible, label, onPressOutside, ...keypad }: KeypadLayerProps) {
  const { right, width } = useChatPanel()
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
