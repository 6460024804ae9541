import { ModalManager } from '@/components/ModalManager/ModalManager'
import {
  NumericKeyboard,
  type NumericKeyboardProps,
} from '@/components/NumericKeyboard/NumericKeyboard'
import { COLORS, DeviceScale } from '@/core/constants'
import { useChatPanel } from '@/feature/Chat/chatPanel'

interface KeypadLayerProps extends NumericKeyboardProps {
  isVisible: boolean
  /** What is typed, for who hears the screen. */
  label: string
  /** The screen beside the keypad was touched. */
  onPressBeside: () => void
}

/** The numeric keypad over the whole app, for an amount that stands in a scrolled list. */
export function KeypadLayer({ isVisible, label, onPressBeside, ...keypad }: KeypadLayerProps) {
  const { right, width } = useChatPanel()
  // On a tablet it is as wide as the chat.
  const place =
    DeviceScale.isTablet() && ({ marginLeft: 'auto', marginRight: right, width } as const)

  return (
    <ModalManager
      isVisible={isVisible}
      label={label}
      backdropColor={COLORS.TRANSPARENT}
      avoidKeyboard={false}
      onBackdropPress={onPressBeside}
      style={[{ margin: 0 }, place]}
    >
      <NumericKeyboard {...keypad} />
    </ModalManager>
  )
}
