import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import type { TextType } from '@/components/Text/textStyles'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import { useImmediatePress } from './useImmediatePress'

interface KeypadKeyProps {
  label: string
  onPress: () => void
  textType?: TextType
  /** Highlights keys such as "+" or "Done", which do not enter a digit. */
  isAction?: boolean
  style?: StyleProp<ViewStyle>
}

export function KeypadKey({
  label,
  onPress,
  textType = 'body0',
  isAction = false,
  style,
}: KeypadKeyProps) {
  const { t } = useTranslate()
  const immediatePress = useImmediatePress(onPress)
  const spokenLabel = SPOKEN_LABELS[label]

  return (
    <View {...immediatePress.touchProps} style={style}>
      <Touchable
        accessibilityLabel={spokenLabel ? t(spokenLabel) : label}
        activeOpacity={0.4}
        debounceTime={0}
        onPress={immediatePress.onPress}
        style={keyStyles.cell}
      >
        <View style={[keyStyles.key, isAction && styles.action]}>
          <Text type={textType}>{label}</Text>
        </View>
      </Touchable>
    </View>
  )
}

/** Screen readers announce these labels, because they skip or misread the symbols. */
const SPOKEN_LABELS: Partial<Record<string, TranslationKey>> = {
  C: 'control.clear',
  '⌫': 'control.backspace',
  '-': 'control.minus',
  ',': 'control.decimalMark',
  '.': 'control.decimalMark',
}

export const keyStyles = StyleSheet.create({
  /** The cells fill the keypad without gaps, so that a touch between two keys still presses one of them. */
  cell: { flex: 1, padding: SPACING.SPACING_2, outlineOffset: -2 },
  key: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SPACING.SPACING_10,
    backgroundColor: COLORS.NEUTRAL0,
  },
})

const styles = StyleSheet.create({
  action: { backgroundColor: COLORS.PRIMARY20 },
})
