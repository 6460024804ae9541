import { useState } from 'react'
import { Keyboard } from 'react-native'
import { evaluate, hasOperation, pressKey } from '@/core/money/calculator'
import { animateNextLayout } from '@/core/platform/animateNextLayout'

/**
 * An amount that is typed on the calculator. While a calculation stands in it, `value` is no number
 * yet: `result` is what it comes to, and closing the keypad writes it. The amount to start from stays
 * as it was given until something is typed.
 */
export function useCalculator(given = '0') {
  const [value, setText] = useState(given)
  const [isVisibleCalc, setIsVisibleCalc] = useState(false)

  const workOut = (text: string) => (text === given ? text : evaluate(text))
  const handleCalc = () => setText(workOut)

  return {
    value,
    result: workOut(value),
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
