import { useState } from 'react'
import { Keyboard } from 'react-native'
import { applyCalculatorKey, evaluateExpression, hasOperator } from '@/core/money/calculator'
import { isDigitRejected } from '@/core/money/typedAmount'
import { animateNextLayout } from '@/core/platform/animateNextLayout'

const isAmount = (text: string) => !text.endsWith('.') && !Number.isNaN(Number(text))

/** Evaluates a calculation. A plain amount stays as typed: 12.5 does not become 12.50. */
const evaluateCalculation = (text: string) => (isAmount(text) ? text : evaluateExpression(text))

/** Holds an amount that the user enters on the calculator. */
export function useCalculator(initialValue = '0') {
  const [{ value, isFull }, setState] = useState({ value: initialValue, isFull: false })
  const [isVisibleCalc, setIsVisibleCalc] = useState(false)

  const handleCalc = () =>
    setState((typed) => ({ ...typed, value: evaluateCalculation(typed.value) }))

  return {
    /** The text as typed. It can contain a calculation, so it is not always a number. */
    value,
    /** The result of the calculation, with "." as the decimal point. */
    result: evaluateCalculation(value),
    /** Whether the last digit did not fit, so that the amount is not the intended one. */
    isFull,
    isVisibleCalc,
    /** Whether there is a calculation to evaluate. */
    isDone: hasOperator(value),
    /** Applies a key of the keypad. */
    handleInput: (key: string) =>
      setState(({ value: before }) => {
        const after = applyCalculatorKey(before, key)
        return { value: after, isFull: isDigitRejected(key, before, after) }
      }),
    handleCalc,

    onShowCalc() {
      Keyboard.dismiss()
      animateNextLayout()
      setIsVisibleCalc(true)
    },
    onHideCalc() {
      handleCalc()
      setIsVisibleCalc(false)
    },
  }
}
