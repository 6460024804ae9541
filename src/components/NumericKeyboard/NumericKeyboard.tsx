/*
 * Shows a keypad with a message area and a done button, and reports each key to the caller, which
 * owns the text. On-screen and physical keys go through the same handler, which also remembers the
 * text before the press. Once the caller has passed the new text back, rendering compares both to
 * decide whether to show that the amount is full.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { KeypadKey } from '@/components/Keypad/KeypadKey'
import { KeypadPanel } from '@/components/Keypad/KeypadPanel'
import { ScreenReaderAnnouncement } from '@/components/ScreenReaderText/ScreenReaderAnnouncement'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { BACKSPACE, isDigitRejected } from '@/core/money/typedAmount'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { NUMERIC_KB_HEIGHT, NUMERIC_KB_HEIGHT_IN_FORM } from './keyboardHeight'

export interface NumericKeyboardProps {
  /** Receives the pressed key: a digit, "." or "⌫". */
  onKeyChange: (key: string) => void
  /**
   * Runs on the done button and on the panel's Enter event, and also on Escape if `onPressBack` is
   * omitted.
   */
  onPressDone: () => void
  /** Called when the user presses Escape or the device's back button. Defaults to `onPressDone`. */
  onPressBack?: () => void
  /**
   * "ONLY_NUMBER" hides the decimal key. The other two are equivalent: the key shows the decimal mark of the
   * language.
   */
  subType?: 'HAS_COMMA' | 'HAS_DOT' | 'ONLY_NUMBER'
  /** The text of the edited field, which screen readers announce. */
  value: string | undefined
}

/** A keypad for entering numbers. The caller stores the text and applies each key to it. */
export function NumericKeyboard({
  onKeyChange,
  onPressDone,
  onPressBack = onPressDone,
  subType = 'HAS_COMMA',
  value = '',
}: NumericKeyboardProps) {
  const { t } = useTranslate()
  const { detectDecimalPointByLocale, formatAmountCalculator } = useMoneyFormat()
  // Governs both the on-screen and the physical decimal key. Without decimals, an empty cell takes
  // the key's place, so that "0" stays in the middle column.
  const hasDecimals = subType !== 'ONLY_NUMBER'
  // The key starts empty because nothing has been pressed yet.
  const [lastPress, setLastPress] = useState({ key: '', before: value })

  const pressKey = (key: string) => {
    // `value` is still the text from before the key here. Storing a new object each time causes a
    // render even if the caller rejects the key and its text stays the same, so the message can
    // still appear.
    setLastPress({ key, before: value })
    onKeyChange(key)
  }

  return (
    <KeypadPanel
      height={NUMERIC_KB_HEIGHT}
      heightInTabletForm={NUMERIC_KB_HEIGHT_IN_FORM}
      value={value}
      keys={PHYSICAL_KEYS}
      decimalKey={hasDecimals ? '.' : undefined}
      onKey={pressKey}
      onEnter={onPressDone}
      onEscape={onPressBack}
    >
      <ScreenReaderAnnouncement text={formatAmountCalculator(value)} />
      <View style={styles.bar}>
        <Text
          danger
          type="caption"
          accessibilityRole="alert"
          accessibilityLiveRegion="polite"
          style={styles.message}
        >
          {isDigitRejected(lastPress.key, lastPress.before, value) && t('error.amountIsFull')}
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
              onPress={() => pressKey(key)}
              style={styles.cell}
            />
          ),
        )}
      </View>
    </KeypadPanel>
  )
}

/**
 * Fills three columns and four rows from the top left: 7 8 9, 4 5 6, 1 2 3, then the decimal key,
 * 0 and backspace. The cell sizes in the styles depend on these twelve keys.
 */
const KEYS = [...'789456123', '.', '0', BACKSPACE]

/**
 * Maps the names of physical keys to the keys that the caller receives. The decimal key is passed
 * to the panel separately, because it depends on `subType`.
 */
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
