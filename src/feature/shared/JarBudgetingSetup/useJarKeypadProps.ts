/*
 * Links the keypad to the jar selected in `useJarBudgeting`: it reads the value from `parts` and
 * sends keys back to the hook.
 */
import type { NumericKeyboardProps } from '@/components/NumericKeyboard/NumericKeyboard'
import { formatJarAmount } from '@/core/money/jarSplit'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { useJarBudgeting } from './useJarBudgeting'

/** Returns the props of the numeric keypad, or undefined if the user is not editing a jar. */
export function useJarKeypadProps({
  parts,
  selectedJar,
  selectedUnit,
  typeNumericKeyboard,
  pressDoneOnNumericKeyboard,
}: ReturnType<typeof useJarBudgeting>): NumericKeyboardProps | undefined {
  const { detectDecimalPointByLocale } = useMoneyFormat()
  // After "done", `selectedJar` is empty and matches no jar, so the props become undefined.
  const editedPart = parts.find(({ type }) => type === selectedJar)
  if (!editedPart) return undefined

  // Applies to amounts alone. Percentages use "ONLY_NUMBER", whatever the locale's decimal sign
  // is.
  const decimalSubType = detectDecimalPointByLocale() === '.' ? 'HAS_DOT' : 'HAS_COMMA'
  return {
    subType: selectedUnit === 'PERCENT' ? 'ONLY_NUMBER' : decimalSubType,
    value: selectedUnit === 'PERCENT' ? String(editedPart.percent) : formatJarAmount(editedPart),
    onKeyChange: typeNumericKeyboard,
    onPressDone: pressDoneOnNumericKeyboard,
  }
}
