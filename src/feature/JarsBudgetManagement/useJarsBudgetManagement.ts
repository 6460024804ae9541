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

/** Provides the editable budget of each jar. The keypad's "Done" key saves the changes. */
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
      // Reopen the keypad. Otherwise the unsaved amounts would look as if they had been saved.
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
