import { ModalManager } from '@/components/ModalManager/ModalManager'
import {
  NumericKeyboard,
  type NumericKeyboardProps,
} from '@/components/NumericKeyboard/NumericKeyboard'
import { COLORS } from '@/core/constants/colors'

interface KeypadLayerProps extends NumericKeyboardProps {
  isVisible: boolean
  /** What is typed, for who hears the screen. */
  label: string
  /** The screen beside the keypad was touched. */
  onPressBeside: () => void
}

/** The numeric keypad over the whole app, for an amount that stands in a scrolled list. */
export const KeypadLayer = ({ isVisible, label, onPressBeside, ...keypad }: KeypadLayerProps) => (
  <ModalManager
    isVisible={isVisible}
    label={label}
    backdropColor={COLORS.TRANSPARENT}
    avoidKeyboard={false}
    onBackdropPress={onPressBeside}
    style={{ margin: 0 }}
  >
    <NumericKeyboard {...keypad} />
  </ModalManager>
)
