import { memo } from 'react'
import type { EditedJar } from '@/feature/shared/JarSettings/editedJar'
import { JarAmountField } from '@/feature/shared/JarSettings/JarAmountField'
import { JarCard } from '@/feature/shared/JarSettings/JarCard'

interface ItemCurrentBudgetProps {
  budget: EditedJar
  /** The keypad types into this jar. */
  isSelected: boolean
  /** The keypad is open. */
  isFocusInput: boolean
  onPressInput: (budget: EditedJar) => void
}

/** What is in a jar. Memoised, so that a key draws one row anew. */
export const ItemCurrentBudgetMemo = memo(function ItemCurrentBudget({
  budget,
  isSelected,
  isFocusInput,
  onPressInput,
}: ItemCurrentBudgetProps) {
  return (
    <JarCard
      code={budget.type}
      isTyped={isSelected}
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
