import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { KeypadKey } from '@/components/Keypad/KeypadKey'
import { KeypadPanel } from '@/components/Keypad/KeypadPanel'
import { SpokenText } from '@/components/SpokenText/SpokenText'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { BACKSPACE, isRefused } from '@/core/money/typedAmount'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { NUMERIC_KB_HEIGHT, NUMERIC_KB_HEIGHT_IN_FORM } from './keyboardHeight'

export interface NumericKeyboardProps {
  /** Called with each key: a digit, "." or "⌫". */
  onKeyChange: (key: string) => void
  onPressDone: () => void
  /** The back button and the Escape key, where they do something else than "Done". */
  onPressBack?: () => void
  /** "ONLY_NUMBER" has no decimal mark; the others show the one of the language. */
  subType?: 'HAS_COMMA' | 'HAS_DOT' | 'ONLY_NUMBER'
  /** What has been typed, for who hears the screen. */
  value: string | undefined
}

/** The keypad of the amounts in a list of rows; the caller holds what is typed. */
export function NumericKeyboard({
  onKeyChange,
  onPressDone,
  onPressBack = onPressDone,
  subType = 'HAS_COMMA',
  value = '',
}: NumericKeyboardProps) {
  const { t } = useTranslate()
  const { detectDecimalPointByLocale, formatAmountCalculator } = useMoneyFormat()
  const hasDecimals = subType !== 'ONLY_NUMBER'
  const [last, setLast] = useState({ key: '', before: value })

  const type = (key: string) => {
    setLast({ key, before: value })
    onKeyChange(key)
  }

  return (
    <KeypadPanel
      height={NUMERIC_KB_HEIGHT}
      heightInForm={NUMERIC_KB_HEIGHT_IN_FORM}
      value={value}
      keys={PHYSICAL_KEYS}
      decimalKey={hasDecimals ? '.' : undefined}
      onKey={type}
      onEnter={onPressDone}
      onEscape={onPressBack}
    >
      <SpokenText text={formatAmountCalculator(value)} />
      <View style={styles.bar}>
        <Text
          danger
          type="caption"
          accessibilityRole="alert"
          accessibilityLiveRegion="polite"
          style={styles.message}
        >
          {isRefused(last.key, last.before, value) && t('error.amountIsFull')}
        </Text>
        <Touchable
          accessibilityLabel={t('button.done')}
          debounceTime={0}
          hitSlop={10}
          onPress={onPressDone}
        >
          <Text type="h5" color={COLORS.PRIMARY80}>
            {t('button.done')}
          </Text>
        </Touchable>
      </View>
      <View style={styles.grid}>
        {KEYS.map((key) =>
          key === '.' && !hasDecimals ? (
            <View key={key} style={styles.cell} />
          ) : (
            <KeypadKey
              key={key}
              label={key === '.' ? detectDecimalPointByLocale() : key}
              isAction={key === BACKSPACE}
              onPress={() => type(key)}
              style={styles.cell}
            />
          ),
        )}
      </View>
    </KeypadPanel>
  )
}

const KEYS = [...'789456123', '.', '0', BACKSPACE]

const PHYSICAL_KEYS = {
  ...Object.fromEntries([...'0123456789'].map((key) => [key, key])),
  Backspace: BACKSPACE,
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    marginVertical: SPACING.SPACING_8,
    marginHorizontal: SPACING.SPACING_12,
  },
  message: { flex: 1 },
  grid: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: `${100 / 3}%`, height: '25%' },
})
