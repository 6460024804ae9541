import { useRef } from 'react'
import { BACKSPACE } from '@/core/money/typedAmount'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'

export interface KeyMappingOptions {
  /** The current text of the field. */
  value: string | undefined
  /** The keypad's key for each key of the keyboard, such as "⌫" for "Backspace". */
  keys: Readonly<Partial<Record<string, string>>>
  /** The keypad's key for the decimal mark. Omit it for whole numbers. */
  decimalKey?: string
  onKey: (key: string) => void
}

/**
 * Translates keys of a physical keyboard into keys of a keypad.
 *
 * Users type "." and "," both as the decimal mark ("12.5") and as the thousands separator ("1.500"). The mark
 * that the language uses for decimals is always a decimal mark. The other one becomes a thousands separator
 * when three digits follow.
 */
export function useKeyMapping({ value = '', keys, decimalKey, onKey }: KeyMappingOptions) {
  const languageDecimalMark = useMoneyFormat().detectDecimalPointByLocale()
  /** Whether the typed "." or "," may still become a thousands separator. */
  const isMarkAmbiguous = useRef(false)

  /** Removes the "." or "," from the amount after it has become a thousands separator. */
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
    isKey: (name: string) => /^[.,]$/.test(name) || keys[name] !== undefined,
    /** Enters a key. "." and "," on a number pad are always decimal marks. */
    enterKey(name: string, isNumberPad = false) {
      if (/^[.,]$/.test(name)) return enterMark(isNumberPad || name === languageDecimalMark)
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
