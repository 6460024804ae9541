import { useState } from 'react'
import { Keyboard } from 'react-native'
import { applyCalculatorKey, evaluateExpression, hasOperator } from '@/core/money/calculator'
import { isDigitRejected } from '@/core/money/typedAmount'
import { animateNextLayout } from '@/core/platform/animateNextLayout'

const isAmount = (text: string) => !text.endsWith('.') && !Number.isNaN(Number(text))

/** Returns the result of a calculation. A plain amount stays as typed: 12.5 does not become 12.50. */
const evaluateCalculation = (text: string) => (isAmount(text) ? text : evaluateExpression(text))

/** Holds the text that the user types on the calculator, and whether the calculator is visible. */
export function useCalculator(initialValue = '0') {
  const [{ value, isFull }, setState] = useState({ value: initialValue, isFull: false })
  const [isVisibleCalc, setIsVisibleCalc] = useState(false)

  const handleCalc = () =>
    setState((typed) => ({ ...typed, value: evaluateCalculation(typed.value) }))

  return {
    /** The typed text, which can be a calculation such as "12+5". */
    value,
    /** The result of the calculation, with "." as the decimal point. */
    result: evaluateCalculation(value),
    /** Whether a digit was rejected because the amount is too long. */
    isFull,
    isVisibleCalc,
    /** Whether the text is a calculation that still needs to be evaluated. */
    isDone: hasOperator(value),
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
