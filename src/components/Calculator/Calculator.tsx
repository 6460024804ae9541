/*
 * Draws the calculator keypad and turns presses into callbacks. It keeps no state of its own: the
 * parent supplies the text and `isDone`, and each press goes back through `onChange` as a string,
 * after which the new `value` arrives as a prop. Hardware keys take the same route, because
 * `KeypadPanel` gets a map from key names to the symbols that `onChange` expects.
 */
import { StyleSheet, View } from 'react-native'
import { KeypadKey, keyStyles } from '@/components/Keypad/KeypadKey'
import { KeypadPanel } from '@/components/Keypad/KeypadPanel'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { CALC_BUTTONS } from '@/core/constants/calcButtons'
import { COLORS } from '@/core/constants/colors'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { CALCULATOR_HEIGHT } from './calculatorHeight'

interface CalculatorProps {
  /** The text from `useCalculator`. */
  value: string
  /** Called with every pressed key. */
  onChange: (key: string) => void
  /** Calculates the result. Called by the done key if `isDone` is true. */
  onDone: () => void
  /**
   * True while the text still has to be evaluated, as in "12+5". It turns the done key into an "="
   * key.
   */
  isDone: boolean
  onHideCalc: () => void
}

/** A keypad for an amount or a calculation, such as "12 + 5". Use `useCalculator` to hold its state. */
export function Calculator({ value, onChange, onDone, isDone, onHideCalc }: CalculatorProps) {
  const { t } = useTranslate()
  // The locale changes only the label of the decimal key. Pressing it still sends ",", which is
  // also the value of `decimalKey`.
  const { detectDecimalPointByLocale } = useMoneyFormat()
  // The done key and `onEnter` share this function, so they act alike. With "12+5" the first press
  // calls `onDone`. Once the text is 17 and `isDone` is false, the next press hides the
  // calculator.
  const finish = isDone ? onDone : onHideCalc

  return (
    <KeypadPanel
      height={CALCULATOR_HEIGHT}
      heightInTabletForm={280}
      value={value}
      keys={PHYSICAL_KEYS}
      decimalKey=","
      onKey={onChange}
      onEnter={finish}
      onEscape={onHideCalc}
    >
      <View style={styles.grid}>
        {CALC_BUTTONS.map((key) =>
          // Leaves this cell empty, because the large done key covers it.
          key === '=' ? (
            <View key={key} style={styles.cell} />
          ) : (
            <KeypadKey
              key={key}
              label={key === ',' ? detectDecimalPointByLocale() : String(key)}
              textType={LARGE.includes(key) ? 'h2' : 'body1'}
              isAction={LARGE.includes(key)}
              onPress={() => onChange(String(key))}
              style={styles.cell}
            />
          ),
        )}
        <View style={styles.doneCell}>
          <Touchable
            accessibilityLabel={isDone ? '=' : t('transaction.done')}
            onPress={finish}
            style={keyStyles.cell}
          >
            <View style={[keyStyles.key, styles.done]}>
              <Text type={isDone ? 'h2' : 'h5'} uppercase>
                {isDone ? '=' : t('transaction.done')}
              </Text>
            </View>
          </Touchable>
        </View>
      </View>
    </KeypadPanel>
  )
}

/**
 * `includes` compares strictly, so these must be the exact symbols in `CALC_BUTTONS`: "÷" and "×",
 * not "/" and "*".
 */
const LARGE: readonly (string | number)[] = ['C', '÷', '×', '⌫', '-', '+']

/**
 * The first line maps each character to itself, so "7" gives "7". The others translate names that
 * differ from the symbols, so "*" gives "×".
 */
const PHYSICAL_KEYS = {
  ...Object.fromEntries([...'0123456789+-×÷%='].map((key) => [key, key])),
  '*': '×',
  '/': '÷',
  Backspace: '⌫',
  Delete: 'C',
}

/**
 * Cells of 25% by 20% make four columns and five rows. The done key is 40% high, so it covers the
 * last two rows of the right column.
 */
const styles = StyleSheet.create({
  grid: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '25%', height: '20%' },
  doneCell: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: '25%',
    height: '40%',
  },
  done: { backgroundColor: COLORS.PRIMARY50 },
})
