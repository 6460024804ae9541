import { StyleSheet } from 'react-native'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import {
  NumericKeyboard,
  type NumericKeyboardProps,
} from '@/components/NumericKeyboard/NumericKeyboard'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { SPACING } from '@/core/constants/deviceScale'
import { styles as panel } from '@/feature/Chat/chatPanel'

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
    style={styles.place}
  >
    <NumericKeyboard {...keypad} />
  </ModalManager>
)

const styles = StyleSheet.create({
  /** On a tablet it is as wide as the chat. */
  place: DeviceScale.isTablet()
    ? {
        margin: 0,
        marginLeft: Number(panel.wrapperContainer.marginLeft) + 2 * SPACING.SPACING_2,
        width: panel.container.width,
      }
    : { margin: 0 },
})
