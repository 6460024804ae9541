/*
 * Keeps two lists of currency codes in one state, so that a code moving between them changes both
 * in a single update.
 */
import { useState } from 'react'
import { CURRENCIES } from '@/core/constants'
import { animateNextLayout } from '@/core/platform/animateNextLayout'

const without = (codes: readonly string[], code: string) => codes.filter((other) => other !== code)

/** The codes of the chosen currencies and of all others. One that changes sides goes to the end. */
export function useCurrencyChoice(chosenAtFirst: readonly string[]) {
  // The initialiser runs only on the first render, so later changes of `chosenAtFirst` have no
  // effect.
  const [{ chosen, others }, setCodes] = useState(() => ({
    chosen: [...new Set(chosenAtFirst)],
    others: CURRENCIES.map(({ code }) => code).filter((code) => !chosenAtFirst.includes(code)),
  }))

  return {
    chosen,
    others,
    choose(code: string) {
      animateNextLayout()
      // Taking the code out of both lists first avoids a duplicate if it is already chosen.
      setCodes((codes) => ({
        chosen: [...without(codes.chosen, code), code],
        others: without(codes.others, code),
      }))
    },
    drop(code: string) {
      animateNextLayout()
      setCodes((codes) => ({
        chosen: without(codes.chosen, code),
        others: [...without(codes.others, code), code],
      }))
    },
  }
}
