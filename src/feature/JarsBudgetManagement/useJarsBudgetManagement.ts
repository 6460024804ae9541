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

/** What is in each jar of the selected profile. The keypad's "Done" saves what was typed. */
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
    const typed = budgetJarsData?.find(({ type }) => type === typedJar)
    endTyping()
    if (!edited.isChanged) return
    edited.saveJars({
      onSuccess: (present) => tellOfChanged(edited.edits, present),
      // Without the keypad, amounts that could not be saved would look as if they were.
      onError: () => typed && startTyping(typed),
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
    /** A touch beside the amounts drops all that was not saved. */
    onBlur,
    openSetting(route: 'INCOME_AUTO_SPLIT' | 'LOW_BUDGET_WARNING') {
      onBlur()
      navigate(route)
    },
  }
}
