import { sumHundredths, toAmount, toHundredths } from '@/core/money/hundredths'
import { navigate } from '@/core/navigation/navigationRef'
import type { EditedJar } from '@/feature/shared/JarSettings/editedJar'
import {
  type JarAmountAccessor,
  useJarAmountEditor,
} from '@/feature/shared/JarSettings/useJarAmountEditor'
import { useJarEdits } from '@/feature/shared/JarSettings/useJarEdits'
import { warnAboutUnsavedJars } from './warnAboutUnsavedJars'

const BUDGET: JarAmountAccessor = {
  read: ({ amount }) => amount,
  write: (jar, amount) => ({ ...jar, amount }),
}

/** Edits the budget in each jar of the selected profile. The keypad's "Done" saves the changes. */
export function useJarsBudgetManagement() {
  const edited = useJarEdits(['amount'])
  const { typedJar, typedText, startTyping, typeKey, endTyping } = useJarAmountEditor(
    edited,
    BUDGET,
  )
  const { jars: budgetJarsData, hasFailed, onRetry, runIfMember } = edited

  const onBlur = () => {
    if (!typedJar) return
    endTyping()
    edited.discardEdits()
  }
  const pressDoneOnNumericKeyboard = () => {
    const editedJar = budgetJarsData?.find(({ type }) => type === typedJar)
    endTyping()
    if (!edited.isChanged) return
    edited.saveJars({
      onSuccess: (savedJars) => warnAboutUnsavedJars(edited.edits, savedJars),
      // Reopens the keypad: without it, amounts that were not saved would look saved.
      onError: () => editedJar && startTyping(editedJar),
    })
  }
  const onPressInput = (jar: EditedJar) => runIfMember(() => startTyping(jar))

  return {
    budgetJarsData,
    totalBudget: toAmount(
      sumHundredths((budgetJarsData ?? []).map(({ amount }) => toHundredths(amount))),
    ),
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
