import { memo } from 'react'
import type { EditedJar } from '@/feature/shared/JarSettings/editedJar'
import { JarAmountField } from '@/feature/shared/JarSettings/JarAmountField'
import { JarSettingCard } from '@/feature/shared/JarSettings/JarSettingCard'

interface ItemCurrentBudgetProps {
  budget: EditedJar
  /** Whether the keypad edits this jar. */
  isSelected: boolean
  /** Whether the keypad is open. */
  isFocusInput: boolean
  onPressInput: (budget: EditedJar) => void
}

/** Row with a jar's budget. Memoised to avoid rendering all rows after each key press. */
export const ItemCurrentBudgetMemo = memo(function ItemCurrentBudget({
  budget,
  isSelected,
  isFocusInput,
  onPressInput,
}: ItemCurrentBudgetProps) {
  return (
    <JarSettingCard
      code={budget.type}
      isActive={isSelected}
      control={
        <JarAmountField
          code={budget.type}
          amount={budget.amount}
          formatQuery="0,0[.]0"
          isSelected={isSelected}
          isFocusInput={isFocusInput}
          onPress={() => onPressInput(budget)}
        />
      }
    />
  )
})
