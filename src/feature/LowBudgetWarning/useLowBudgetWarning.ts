import type { JarType } from '@/core/constants/categories'
import { LoggerService } from '@/core/utils/logger'
import { useNotifications } from '@/data/notification/useNotifications'
import type { EditedJar } from '@/feature/shared/JarSettings/editedJar'
import {
  type JarAmountAccessor,
  useJarAmountEditor,
} from '@/feature/shared/JarSettings/useJarAmountEditor'
import { useJarEdits } from '@/feature/shared/JarSettings/useJarEdits'

const THRESHOLD: JarAmountAccessor = {
  read: ({ lowBudgetThreshold }) => lowBudgetThreshold.amount,
  write: (jar, amount) => ({
    ...jar,
    lowBudgetThreshold: { ...jar.lowBudgetThreshold, amount },
  }),
}

/** Edits the amount below which each jar of the selected profile triggers a warning. */
export function useLowBudgetWarning() {
  const edited = useJarEdits(['threshold', 'isReminded'])
  const typing = useJarAmountEditor(edited, THRESHOLD)
  const { typedJar, startTyping, endTyping, undoTyping } = typing
  const { jars: budgetJarsData, runIfMember, editJars, isUserNotInProfile } = edited
  const { batteryOptimizationEnabled } = useNotifications()

  const onPressInput = (jar: EditedJar) => runIfMember(() => startTyping(jar))

  const setRemind = (isReminded: boolean, type: JarType) =>
    runIfMember(() => {
      if (isReminded) {
        // Not awaited: the switch must not wait for the check of the battery settings.
        batteryOptimizationEnabled().catch((error) =>
          LoggerService({ funcName: 'useLowBudgetWarning.setRemind', text: error }),
        )
      }
      if (type === typedJar) endTyping()
      editJars((jar) =>
        jar.type === type
          ? { ...jar, lowBudgetThreshold: { ...jar.lowBudgetThreshold, isReminded } }
          : jar,
      )
    })

  return {
    budgetJarsData,
    hasFailed: edited.hasFailed,
    onRetry: edited.onRetry,
    isUserNotInProfile,
    isDisableDoneButton: !edited.isChanged || isUserNotInProfile,

    typedJar,
    keypad: typedJar && {
      value: typing.typedText,
      onKeyChange: typing.typeKey,
      onPressDone: endTyping,
      onPressBack: undoTyping,
    },
    onPressInput,
    setRemind,
    /** Undoes the amount typed last. Called when the user presses outside the amounts. */
    onBlur: undoTyping,
    handleSubmit: () => edited.saveJars(),
  }
}
