import { useState } from 'react'
import { Keyboard } from 'react-native'
import { evaluate, hasOperation, pressKey } from '@/core/money/calculator'
import { isRefused } from '@/core/money/typedAmount'
import { animateNextLayout } from '@/core/platform/animateNextLayout'

const isAmount = (text: string) => !text.endsWith('.') && !Number.isNaN(Number(text))

/** An amount stays as it is: 12.5 that was given does not become 12.50 by itself. */
const settle = (text: string) => (isAmount(text) ? text : evaluate(text))

/** An amount that is typed on the calculator, at first the given one. */
export function useCalculator(initialValue = '0') {
  const [{ value, isFull }, setTyped] = useState({ value: initialValue, isFull: false })
  const [isVisibleCalc, setIsVisibleCalc] = useState(false)

  const handleCalc = () => setTyped((typed) => ({ ...typed, value: settle(typed.value) }))

  return {
    /** As typed: while a calculation stands in it, it is no number. */
    value,
    /** What `value` comes to, as text with "." before its decimals. */
    result: settle(value),
    /** There was no room for the last figure. What stands there is less than was meant. */
    isFull,
    isVisibleCalc,
    /** An operation waits to be worked out. */
    isDone: hasOperation(value),
    /** Takes one key of the keypad. */
    handleInput: (key: string) =>
      setTyped(({ value: before }) => {
        const after = pressKey(before, key)
        return { value: after, isFull: isRefused(key, before, after) }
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
