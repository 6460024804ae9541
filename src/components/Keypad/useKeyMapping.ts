import { useRef } from 'react'
import { BACKSPACE } from '@/core/money/typedAmount'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'

export interface KeyMappingOptions {
  /** The current text of the field. */
  value: string | undefined
  /** Maps the names of keyboard keys to keys of the keypad. */
  keys: Readonly<Partial<Record<string, string>>>
  /** The decimal key of the keypad, if it has one. */
  decimalKey?: string
  onKey: (key: string) => void
}

/**
 * Translates keys of a physical keyboard into keys of the keypad.
 *
 * In both languages, users type "." and "," as decimal mark ("12.5") and as thousands separator ("1.500"). The
 * language's own decimal mark always starts the decimals. The other mark does too, until a third digit follows.
 */
export function useKeyMapping({ value = '', keys, decimalKey, onKey }: KeyMappingOptions) {
  const languageMark = useMoneyFormat().detectDecimalPointByLocale()
  /** Whether the mark in the amount can still turn out to be a thousands separator. */
  const isMarkAmbiguous = useRef(false)

  /** Removes the mark from the amount, because it is a thousands separator. */
  const removeSeparator = () => {
    const decimals = /[.,](\d*)$/.exec(value)?.[1]
    if (decimals === undefined) return
    for (const key of [...BACKSPACE.repeat(decimals.length + 1), ...decimals]) onKey(key)
  }

  const enterMark = (isDecimalMark: boolean) => {
    if (!decimalKey) return
    const hasMark = /[.,]\d*$/.test(value)
    if (isMarkAmbiguous.current) removeSeparator()
    else if (!isDecimalMark && (hasMark || !/\d$/.test(value))) return
    isMarkAmbiguous.current = !isDecimalMark
    onKey(decimalKey)
  }

  return {
    /** Whether the keypad handles this keyboard key. */
    isKey: (name: string) => /^[.,]$/.test(name) || keys[name] !== undefined,
    /** Enters a key. The mark on a number pad is a decimal mark in every language. */
    enterKey(name: string, isNumberPad = false) {
      if (/^[.,]$/.test(name)) return enterMark(isNumberPad || name === languageMark)
      const key = keys[name]
      if (!key) return
      if (isMarkAmbiguous.current && /^\d$/.test(key) && /[1-9]\d*[.,]\d\d$/.test(value)) {
        removeSeparator()
        isMarkAmbiguous.current = false
      }
      if (!/^[\d⌫]$/.test(key)) isMarkAmbiguous.current = false
      onKey(key)
    },
  }
}
