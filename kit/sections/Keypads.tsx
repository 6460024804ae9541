import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Calculator } from '@/components/Calculator/Calculator'
import { useCalculator } from '@/components/Calculator/useCalculator'
import { NumericKeyboard } from '@/components/NumericKeyboard/NumericKeyboard'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { typeAmount } from '@/core/money/typedAmount'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { SampleSession } from '../SampleSession'
import { Specimen } from '../Specimen'

export default function Keypads() {
  return (
    <SampleSession>
      <Specimen name="amount calculator: by finger, mouse or keyboard">
        <SampleCalculator />
      </Specimen>
      <Specimen name="numeric keypad, with and without decimals">
        <SampleNumericKeyboard subType="HAS_DOT" />
        <SampleNumericKeyboard subType="ONLY_NUMBER" />
      </Specimen>
    </SampleSession>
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
          onChange={calculator.handleInput}
          onDone={calculator.handleCalc}
          isDone={calculator.isDone}
          onHideCalc={calculator.onHideCalc}
        />
      )}
    </View>
  )
}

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
          onKeyChange={(key) => setValue((text) => typeAmount(text, key))}
          onPressDone={() => setIsVisible(false)}
        />
      )}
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
})
