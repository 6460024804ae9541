import { useState } from 'react'
import { Keyboard } from 'react-native'
import { evaluate, hasOperation, pressKey } from '@/core/money/calculator'
import { animateNextLayout } from '@/core/platform/animateNextLayout'

const isAmount = (text: string) => !text.endsWith('.') && !Number.isNaN(Number(text))

/** An amount stays as it is: 12.5 that was given does not become 12.50 by itself. */
const settle = (text: string) => (isAmount(text) ? text : evaluate(text))

/** An amount that is typed on the calculator, at first the given one. */
export function useCalculator(initialValue = '0') {
  const [value, setValue] = useState(initialValue)
  const [isVisibleCalc, setIsVisibleCalc] = useState(false)

  const handleCalc = () => setValue(settle)

  return {
    /** As typed: while a calculation stands in it, it is no number. */
    value,
    /** What `value` comes to, as text with "." before its decimals. */
    result: settle(value),
    isVisibleCalc,
    /** An operation waits to be worked out. */
    isDone: hasOperation(value),
    /** Takes one key of the keypad. */
    handleInput: (key: string) => setValue((text) => pressKey(text, key)),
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
