import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import type { TextType } from '@/components/Text/textStyles'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import { useQuickPress } from './useQuickPress'

interface KeypadKeyProps {
  /** What the key shows. */
  label: string
  onPress: () => void
  textType?: TextType
  /** Tints a key that does something instead of writing a digit. */
  isAction?: boolean
  /** The key's cell in the keypad. */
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
  const press = useQuickPress(onPress)
  const spoken = SPOKEN[label]

  return (
    <View {...press.touch} style={style}>
      <Touchable
        accessibilityLabel={spoken ? t(spoken) : label}
        activeOpacity={0.4}
        debounceTime={0}
        onPress={press.onPress}
        style={keyStyles.cell}
      >
        <View style={[keyStyles.key, isAction && styles.action]}>
          <Text type={textType}>{label}</Text>
        </View>
      </Touchable>
    </View>
  )
}

/** What screen readers pass over or spell out. */
const SPOKEN: Partial<Record<string, TranslationKey>> = {
  C: 'control.clear',
  '⌫': 'control.backspace',
  '-': 'control.minus',
  ',': 'control.decimalMark',
  '.': 'control.decimalMark',
}

export const keyStyles = StyleSheet.create({
  /** The key takes touches up to its neighbours. */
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
