/*
 * Shows the calculator, the numeric keypad and a page of amount fields in use, each sample holding
 * its own amounts in local state. Amounts are kept as text and formatted only for display, so a
 * half-typed number keeps exactly what was typed. In the two keypad samples, a key travels from
 * the keyboard through applyKeyToAmount into state, and the new text comes back as the keypad's
 * value. The calculator sample leaves both typing and visibility to useCalculator. The page sample
 * adds one more step, as one keypad serves five fields and must know which one is active.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { useCalculator } from '@/components/Calculator/useCalculator'
import { KeypadField, type KeypadFieldProps } from '@/components/KeypadPage/KeypadField'
import { KeypadPage } from '@/components/KeypadPage/KeypadPage'
import { useScrollIntoView } from '@/components/KeypadPage/useScrollIntoView'
import { NumericKeyboard } from '@/components/NumericKeyboard/NumericKeyboard'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { applyKeyToAmount } from '@/core/money/typedAmount'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { Calculator } from '@/shell/sharedComponents'
import { SampleStoreProvider } from '../SampleStoreProvider'
import { Specimen } from '../Specimen'

export default function Keypads() {
  return (
    <SampleStoreProvider>
      <Specimen name="calculator, for touch, mouse and keyboard">
        <SampleCalculator />
      </Specimen>
      <Specimen name="numeric keypad, with and without decimals">
        <SampleNumericKeyboard subType="HAS_DOT" />
        <SampleNumericKeyboard subType="ONLY_NUMBER" />
      </Specimen>
      <Specimen name="amount fields: the active one stays visible above the keypad">
        <SampleKeypadPage />
      </Specimen>
    </SampleStoreProvider>
  )
}

function SampleCalculator() {
  const calculator = useCalculator()
  const { formatAmountCalculator } = useMoneyFormat()

  return (
    <View style={styles.screen}>
      <Text type="h2">{formatAmountCalculator(calculator.value)}</Text>
      <Button secondary textType="h6" label="Calculator" onPress={calculator.onShowCalc} />
      {calculator.isVisibleCalc && (
        <Calculator
          value={calculator.value}
          onChange={calculator.handleInput}
          onDone={calculator.handleCalc}
          isDone={calculator.isDone}
          onHideCalc={calculator.onHideCalc}
        />
      )}
    </View>
  )
}

/**
 * The text starts at '0', and each key is applied through a state updater, so quick keys build on
 * the latest text and not on the one from the last render. Done only hides the keyboard; the value
 * stays and is there again on the next opening.
 */
function SampleNumericKeyboard({ subType }: { subType: 'HAS_DOT' | 'ONLY_NUMBER' }) {
  const [value, setValue] = useState('0')
  const [isVisible, setIsVisible] = useState(false)
  const { formatAmountCalculator } = useMoneyFormat()

  return (
    <View style={styles.screen}>
      <Text type="h2">{formatAmountCalculator(value)}</Text>
      <Button secondary textType="h6" label={subType} onPress={() => setIsVisible(true)} />
      {isVisible && (
        <NumericKeyboard
          subType={subType}
          value={value}
          onKeyChange={(key) => setValue((text) => applyKeyToAmount(text, key))}
          onPressDone={() => setIsVisible(false)}
        />
      )}
    </View>
  )
}

function SampleKeypadPage() {
  const [amounts, setAmounts] = useState(['5', '2.50', '1234567.89', '9999999999.99', '0'])
  // Index into amounts of the field being edited; -1 means none, which removes the keypad from the
  // page.
  const [activeIndex, setActiveIndex] = useState(-1)
  // True between pressing a field and the first key typed into it. A ref is enough because nothing
  // on screen depends on it, so changing it needs no render.
  const isFirstKey = useRef(false)

  // Replaces the active amount and keeps the others. With activeIndex 1, only '2.50' gives way to
  // the new text, while the other four strings are carried over into a new array.
  const applyKey = (key: string) => {
    // The flag has to be read here before the next line clears it, otherwise applyKeyToAmount
    // would not be told about a first key.
    const next = applyKeyToAmount(amounts[activeIndex] ?? '', key, isFirstKey.current)
    isFirstKey.current = false
    setAmounts(amounts.map((text, index) => (index === activeIndex ? next : text)))
  }

  return (
    <View style={[styles.screen, styles.page]}>
      <KeypadPage
        keypad={
          activeIndex < 0
            ? undefined
            : {
                value: amounts[activeIndex] ?? '',
                onKeyChange: applyKey,
                onPressDone: () => setActiveIndex(-1),
              }
        }
        footer={<Text type="h6">Footer</Text>}
      >
        {amounts.map((text, index) => (
          <SampleAmountField
            // biome-ignore lint/suspicious/noArrayIndexKey: the order of the amounts never changes
            key={index}
            text={text}
            isActive={index === activeIndex}
            onPress={() => {
              // Set on every press, also on the field that is already active, so the next key
              // counts as a first key again.
              isFirstKey.current = true
              setActiveIndex(index)
            }}
          />
        ))}
      </KeypadPage>
    </View>
  )
}

/**
 * Takes the raw text and formats it after the spread, so the formatted version wins over the one
 * in field. The label is left out of the props because it is fixed here.
 */
function SampleAmountField(field: Omit<KeypadFieldProps, 'label'>) {
  const { formatAmountCalculator } = useMoneyFormat()

  return (
    <View ref={useScrollIntoView(field.isActive)} style={styles.amount}>
      <KeypadField {...field} label="Amount" text={formatAmountCalculator(field.text)} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {
    height: 480,
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    paddingTop: SPACING.SPACING_8,
    borderWidth: 1,
    borderColor: COLORS.NEUTRAL20,
  },
  page: { alignItems: 'stretch', paddingHorizontal: SPACING.SPACING_8 },
  amount: { paddingVertical: SPACING.SPACING_8 },
})
