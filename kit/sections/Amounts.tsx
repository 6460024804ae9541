/*
 * Shows amount fields, the calculator and the ways to fit a long amount into a narrow space. Only
 * the first specimen keeps a value: `SampleAmount` takes it from the calculator hook and passes it
 * to the field and the calculator. The other fields have fixed values, with callbacks that do
 * nothing or none at all, so each of them stays in the state it is meant to show.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCalculator } from '@/components/Calculator/useCalculator'
import { FittedText } from '@/components/FittedText/FittedText'
import { LabelWithAmount } from '@/components/FittedText/LabelWithAmount'
import { HideKeyboard } from '@/components/HideKeyboard/HideKeyboard'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { Calculator, CalculatorInput } from '@/shell/sharedComponents'
import { SampleStoreProvider } from '../SampleStoreProvider'
import { Specimen } from '../Specimen'

export default function Amounts() {
  const { t } = useTranslate()

  // The second fixed field has `isVisibleCalc` set but no calculator under it, so its look during
  // a long, unfinished sum can be seen by itself. The fixed widths repeat one text with less and
  // less room, from 300 down to 40, which puts all outcomes of the fitting below each other.
  return (
    <SampleStoreProvider>
      <Specimen name="amount field with currency and calculator">
        <SampleAmount />
      </Specimen>
      <Specimen name="long amount, long calculation, error, fixed currency">
        <CalculatorInput
          label={t('transactionCRUD.amount')}
          value="1234567890,12"
          currencyCode="VND"
          onSelected={() => {}}
        />
        <CalculatorInput
          isVisibleCalc
          label={t('transactionCRUD.amount')}
          value="1234567890,12+9876543210,98"
          currencyCode="VND"
          onSelected={() => {}}
        />
        <CalculatorInput
          isRequire
          label={t('transactionCRUD.amount')}
          value="0"
          currencyCode="USD"
          errorMessage={t('transactionCRUD.require')}
          onSelected={() => {}}
        />
        <CalculatorInput
          hasCurrencySymbol
          isShowLabel={false}
          isShowRightIcon={false}
          value="12.50"
          currencyCode="VND"
        />
      </Specimen>
      <Specimen name="amount on a line of its own, at four widths">
        {[300, 140, 80, 40].map((width) => (
          <View key={width} style={{ width }}>
            <FittedText type="h3" text="-12,345,678,901.50 $" />
          </View>
        ))}
      </Specimen>
      <Specimen name="amount next to its name, or below it if there is no room">
        {[300, 180].map((width) => (
          <View key={width} style={{ width }}>
            <LabelWithAmount amount={<Text type="h5">12,345,678,901.50 $</Text>}>
              <Text type="body2">Necessities</Text>
            </LabelWithAmount>
          </View>
        ))}
      </Specimen>
    </SampleStoreProvider>
  )
}

/**
 * Connects one field to one calculator. A press on the field calls `onShowCalc`, and
 * `isVisibleCalc` then mounts the calculator below it. Its input goes to `handleInput` and its
 * result key to `handleCalc`, and the new value returns to both components as a prop. `onHideCalc`
 * can be reached from the calculator and from a press on the area around it.
 */
function SampleAmount() {
  const { t } = useTranslate()
  // Called once for both components, so they show the same value and agree on whether the
  // calculator is open.
  const calculator = useCalculator()
  // Separate from the calculator: another currency changes the code on the field, and the digits
  // stay as they are.
  const [currency, setCurrency] = useState('VND')

  return (
    <HideKeyboard onPress={calculator.onHideCalc}>
      <View style={styles.screen}>
        <CalculatorInput
          isRequire
          label={t('transactionCRUD.amount')}
          value={calculator.value}
          errorMessage={calculator.isFull ? t('error.amountIsFull') : undefined}
          isVisibleCalc={calculator.isVisibleCalc}
          onPress={calculator.onShowCalc}
          currencyCode={currency}
          onSelected={setCurrency}
        />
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
    </HideKeyboard>
  )
}

/**
 * The fixed height keeps the frame the same size when the calculator appears or goes away, so the
 * specimens below do not move.
 */
const styles = StyleSheet.create({
  screen: {
    height: 500,
    padding: SPACING.SPACING_16,
    borderWidth: 1,
    borderColor: COLORS.NEUTRAL20,
  },
})
