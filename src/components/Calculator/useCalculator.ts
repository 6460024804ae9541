import { useState } from 'react'
import { Keyboard } from 'react-native'
import { evaluate, hasOperation, pressKey } from '@/core/money/calculator'
import { animateNextLayout } from '@/core/platform/animateNextLayout'

/**
 * An amount that is typed on the calculator. While a calculation stands in it, `value` is no number
 * yet: `evaluate` gives its result, and closing the keypad writes it.
 */
export function useCalculator() {
  const [value, setText] = useState('0')
  const [isVisibleCalc, setIsVisibleCalc] = useState(false)

  const handleCalc = () => setText(evaluate)

  return {
    value,
    isVisibleCalc,
    /** An operation waits to be worked out. */
    isDone: hasOperation(value),
    setValue: (text: string) => setText(text || '0'),
    /** Takes one key of the keypad. */
    handleInput: (key: string) => setText((text) => pressKey(text, key)),
    handleCalc,

    onShowCalc() {
      Keyboard.dismiss()
      animateNextLayout()
      setIsVisibleCalc(true)
    },

    /** Every touch beside the keypad comes here: without one, an amount stays as it was given. */
    onHideCalc() {
      if (!isVisibleCalc) return
      handleCalc()
      setIsVisibleCalc(false)
    },
  }
}
