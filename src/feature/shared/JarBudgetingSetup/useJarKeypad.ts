/*
 * Derives the keypad's props from the state of the split, so the keypad shows and edits the
 * selected jar.
 */
import type { NumericKeyboardProps } from '@/components/NumericKeyboard/NumericKeyboard'
import { typedText } from '@/core/money/jarSplit'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { useJarBudgeting } from './useJarBudgeting'

/** The keypad for the jar whose part is typed. */
export function useJarKeypad({
  parts,
  selectedJar,
  selectedUnit,
  typeNumericKeyboard,
  pressDoneOnNumericKeyboard,
}: ReturnType<typeof useJarBudgeting>): NumericKeyboardProps | undefined {
  const { detectDecimalPointByLocale } = useMoneyFormat()
  // An empty `selectedJar` matches no jar, so the result is undefined while nothing is typed.
  const typed = parts.find(({ type }) => type === selectedJar)
  if (!typed) return undefined

  // The decimal key follows the user's locale. Percentages get no such key, because they are typed
  // as whole numbers.
  const withDecimals = detectDecimalPointByLocale() === '.' ? 'HAS_DOT' : 'HAS_COMMA'
  return {
    subType: selectedUnit === 'PERCENT' ? 'ONLY_NUMBER' : withDecimals,
    value: selectedUnit === 'PERCENT' ? String(typed.percent) : typedText(typed),
    onKeyChange: typeNumericKeyboard,
    onPressDone: pressDoneOnNumericKeyboard,
  }
}
