import { sum, toAmount, toHundredths } from '@/core/money/hundredths'
import { navigate } from '@/core/navigation/navigationRef'
import type { EditedJar } from '@/feature/shared/JarSettings/editedJar'
import { useEditedJars } from '@/feature/shared/JarSettings/useEditedJars'
import { type JarAmount, useTypedJar } from '@/feature/shared/JarSettings/useTypedJar'
import { tellOfChanged } from './tellOfChanged'

const BUDGET: JarAmount = {
  read: ({ amount }) => amount,
  write: (jar, amount) => ({ ...jar, amount }),
}

/** Edits the budget in each jar of the selected profile. The keypad's "Done" saves the changes. */
export function useJarsBudgetManagement() {
  const edited = useEditedJars(['amount'])
  const { typedJar, typedText, startTyping, typeKey, endTyping } = useTypedJar(edited, BUDGET)
  const { jars: budgetJarsData, hasFailed, onRetry, asMember } = edited

  const onBlur = () => {
    if (!typedJar) return
    endTyping()
    edited.dropEdits()
  }
  const pressDoneOnNumericKeyboard = () => {
    const editedJar = budgetJarsData?.find(({ type }) => type === typedJar)
    endTyping()
    if (!edited.isChanged) return
    edited.saveJars({
      onSuccess: (savedJars) => tellOfChanged(edited.edits, savedJars),
      // Reopens the keypad: without it, amounts that were not saved would look saved.
      onError: () => editedJar && startTyping(editedJar),
    })
  }
  const onPressInput = (jar: EditedJar) => asMember(() => startTyping(jar))

  return {
    budgetJarsData,
    totalBudget: toAmount(sum((budgetJarsData ?? []).map(({ amount }) => toHundredths(amount)))),
    hasFailed,
    onRetry,

    typedJar,
    keypad: typedJar && {
      value: typedText,
      onKeyChange: typeKey,
      onPressDone: pressDoneOnNumericKeyboard,
      onPressBack: onBlur,
    },
    onPressInput,
    /** Discards all unsaved amounts. Called when the user presses outside the amounts. */
    onBlur,
    openSetting(route: 'INCOME_AUTO_SPLIT' | 'LOW_BUDGET_WARNING') {
      onBlur()
      navigate(route)
    },
  }
}
