/*
 * Keeps the state behind the screen where each jar gets a warning amount and a reminder switch.
 * `useJarEdits` holds the edited jars, `useJarAmountEditor` puts typed amounts into them through
 * `THRESHOLD`, and `setRemind` changes the switch directly. `handleSubmit` then saves the edited
 * jars.
 */
import type { JarType } from '@/core/constants/categories'
import { LoggerService } from '@/core/utils/logger'
import { useNotifications } from '@/data/notification/useNotifications'
import type { EditedJar } from '@/feature/shared/JarSettings/editedJar'
import {
  type JarAmountAccessor,
  useJarAmountEditor,
} from '@/feature/shared/JarSettings/useJarAmountEditor'
import { useJarEdits } from '@/feature/shared/JarSettings/useJarEdits'

/**
 * Lets the shared amount editor work on the nested `lowBudgetThreshold.amount`. `write` copies
 * both levels, so `isReminded` survives: { amount: 50, isReminded: true } written with 80 becomes
 * { amount: 80, isReminded: true }.
 */
const THRESHOLD: JarAmountAccessor = {
  read: ({ lowBudgetThreshold }) => lowBudgetThreshold.amount,
  write: (jar, amount) => ({
    ...jar,
    lowBudgetThreshold: { ...jar.lowBudgetThreshold, amount },
  }),
}

/** Provides the state of the screen that sets the low-budget warning of each jar. */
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
        // Not awaited, so that the switch reacts before the battery settings are checked.
        batteryOptimizationEnabled().catch((error) =>
          LoggerService({ funcName: 'useLowBudgetWarning.setRemind', text: error }),
        )
      }
      // Ends the typing only if the keypad edits this jar. A switch on another row leaves the
      // typing alone.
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
    /** Undoes the last typed amount. Called when the user presses outside the fields. */
    onBlur: undoTyping,
    // Wrapped so that the caller's arguments, such as a press event, do not reach `saveJars`.
    handleSubmit: () => edited.saveJars(),
  }
}
