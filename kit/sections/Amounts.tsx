import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Calculator } from '@/components/Calculator/Calculator'
import { useCalculator } from '@/components/Calculator/useCalculator'
import { CalculatorInput } from '@/components/CalculatorInput/CalculatorInput'
import { HideKeyboard } from '@/components/HideKeyboard/HideKeyboard'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { SampleSession } from '../SampleSession'
import { Specimen } from '../Specimen'

export default function Amounts() {
  const { t } = useTranslate()

  return (
    <SampleSession>
      <Specimen name="amount field with its currency and calculator">
        <SampleAmount />
      </Specimen>
      <Specimen name="long amounts, an error, without a choice of currency">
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
    </SampleSession>
  )
}

function SampleAmount() {
  const { t } = useTranslate()
  const calculator = useCalculator()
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

const styles = StyleSheet.create({
  screen: {
    height: 500,
    padding: SPACING.SPACING_16,
    borderWidth: 1,
    borderColor: COLORS.NEUTRAL20,
  },
})
