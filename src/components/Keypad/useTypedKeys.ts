import { useRef } from 'react'
import { BACKSPACE } from '@/core/money/typedAmount'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'

export interface TypedKeys {
  /** What stands in the field as it is typed. */
  value: string | undefined
  /** What the keypad calls the keys that it takes, by the names that they have on a keyboard. */
  keys: Readonly<Partial<Record<string, string>>>
  /** What it calls its decimal mark, if it has one. */
  decimalKey?: string
  onKey: (key: string) => void
}

/**
 * Makes keys of the keypad of what is typed on a keyboard. There are two marks there, and in both languages
 * people use the other one as well: it groups thousands in "1.500" and stands before decimals in "12.5". So
 * it is taken for a decimal mark until a third figure follows.
 */
export function useTypedKeys({ value = '', keys, decimalKey, onKey }: TypedKeys) {
  const ownMark = useMoneyFormat().detectDecimalPointByLocale()
  /** The mark in the amount may still turn out to group thousands. */
  const isOpen = useRef(false)

  /** Takes the mark out from between the figures. */
  const group = () => {
    const decimals = /[.,](\d*)$/.exec(value)?.[1]
    if (decimals === undefined) return
    for (const key of [...BACKSPACE.repeat(decimals.length + 1), ...decimals]) onKey(key)
  }

  const typeMark = (isOwn: boolean) => {
    if (!decimalKey) return
    const hasMark = /[.,]\d*$/.test(value)
    if (isOpen.current) group()
    else if (!isOwn && (hasMark || !/\d$/.test(value))) return
    isOpen.current = !isOwn
    onKey(decimalKey)
  }

  return {
    /** Whether the keypad has such a key. */
    isKey: (name: string) => /^[.,]$/.test(name) || keys[name] !== undefined,
    /** The mark of a number pad is the same in every language. */
    type(name: string, isNumberPad = false) {
      if (/^[.,]$/.test(name)) return typeMark(isNumberPad || name === ownMark)
      const key = keys[name]
      if (!key) return
      if (isOpen.current && /^\d$/.test(key) && /[1-9]\d*[.,]\d\d$/.test(value)) {
        group()
        isOpen.current = false
      }
      if (!/^[\d⌫]$/.test(key)) isOpen.current = false
      onKey(key)
    },
  }
}
