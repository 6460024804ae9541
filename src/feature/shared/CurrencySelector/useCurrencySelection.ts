/*
 * Keeps two ordered lists of currency codes in one state value, so that a move between them is a
 * single update and no render sees a code in neither list.
 */
import { useState } from 'react'
import { CURRENCIES } from '@/core/constants'
import { animateNextLayout } from '@/core/platform/animateNextLayout'

const removeCode = (codes: readonly string[], code: string) =>
  codes.filter((other) => other !== code)

/**
 * Manages which currencies are selected. Selecting or deselecting a currency moves it to the end of
 * the other list.
 */
export function useCurrencySelection(initialCodes: readonly string[]) {
  // The initializer runs once, so later changes to initialCodes are ignored. The Set drops
  // repeats: USD, EUR, USD becomes USD, EUR.
  const [{ chosen, others }, setCodes] = useState(() => ({
    chosen: [...new Set(initialCodes)],
    others: CURRENCIES.map(({ code }) => code).filter((code) => !initialCodes.includes(code)),
  }))

  return {
    chosen,
    others,
    select(code: string) {
      animateNextLayout()
      // Removing the code from the target list first prevents a duplicate if it is already there.
      setCodes((codes) => ({
        chosen: [...removeCode(codes.chosen, code), code],
        others: removeCode(codes.others, code),
      }))
    },
    deselect(code: string) {
      animateNextLayout()
      setCodes((codes) => ({
        chosen: removeCode(codes.chosen, code),
        others: [...removeCode(codes.others, code), code],
      }))
    },
  }
}
