/*
 * Connects the shared jar editing of `useJarEdits` with the arithmetic of `splitPercents`. Steps
 * and defaults both change the jars through `editJars`, the total is computed again from the
 * result on each render, and `handleSubmit` saves the jars. Changes are wrapped in `runIfMember`,
 * so they do not run for a user who has left the profile.
 */
import { showToast } from '@/components/ToastMessage/showToast'
import { DeviceScale } from '@/core/constants'
import type { JarType } from '@/core/constants/categories'
import { goBack, goBackTo } from '@/core/navigation/navigationRef'
import { useTranslate } from '@/core/translation/useTranslate'
import { LoggerService } from '@/core/utils/logger'
import { useSetDefaultAutoSplitPercentAPI } from '@/data/jar/useSetDefaultAutoSplitPercentAPI'
import { getCurrentScreenKey, useCommonFunction } from '@/data/shared/useCommonFunction'
import { useJarEdits } from '@/feature/shared/JarSettings/useJarEdits'
import { applyDefaultPercent, changePercentByStep, sumPercents } from './splitPercents'

/** Milliseconds before the screen closes, so that the user can read the toast. */
const TOAST_TIME = 600

const openBudgets = () => goBackTo('JARS_BUDGETING_MANAGEMENT')

/** Provides the state of the screen that splits income between jars. */
export function useIncomeAutoSplit() {
  const { t } = useTranslate()
  const { jars: budgetJarsData, runIfMember, editJars, ...edited } = useJarEdits(['percent'])
  const defaultSplit = useSetDefaultAutoSplitPercentAPI()
  const { goBackAfterTimeOut } = useCommonFunction()
  // A single jar without a percentage makes this 0, even if the others add up to 100, so
  // `canSetUp` stays false until every jar has one. A jar set to 0 is fine.
  const totalPercent = sumPercents(budgetJarsData ?? [])

  // Replaces only the jar of the given type and returns the others as the same objects.
  const changePercent = (type: JarType, direction: 1 | -1) =>
    runIfMember(() =>
      editJars((jar) =>
        jar.type === type
          ? {
              ...jar,
              incomeAutoSplitPercent: changePercentByStep(jar.incomeAutoSplitPercent, direction),
            }
          : jar,
      ),
    )

  return {
    budgetJarsData,
    hasFailed: edited.hasFailed,
    onRetry: edited.onRetry,
    totalPercent,
    canSetUp: totalPercent === 100 && !edited.isUserNotInProfile,
    changePercent,
    /** Explains why the percentage cannot be changed. Set only if the user has left the profile. */
    onPressPercent: edited.isUserNotInProfile ? () => runIfMember(() => {}) : undefined,

    getDefaultAutoSplitPercent: () =>
      runIfMember(() =>
        defaultSplit.mutate(undefined, {
          // A jar that the defaults do not mention loses its percentage, which brings the total to
          // 0 until the user sets one.
          onSuccess: ({ setDefaultAutoSplitPercent: defaults }) =>
            editJars(applyDefaultPercent(defaults)),
        }),
      ),

    handleSubmit() {
      // Read before saving starts, so it names the screen where the button was pressed even if the
      // user has moved on by the time the save succeeds.
      const screen = getCurrentScreenKey()
      edited.saveJars({
        onSuccess() {
          showToast({ type: 'success', text1: t('incomeAutoSplit.successMessage') })
          // A tablet goes to the budgets at once; elsewhere the screen waits 600 ms before it
          // closes.
          if (DeviceScale.isTablet()) openBudgets()
          else goBackAfterTimeOut(TOAST_TIME, screen)
        },
        onError: (error) =>
          LoggerService({ funcName: 'incomeAutoSplit.handleSubmit', text: error }),
      })
    },

    onPressLeft: DeviceScale.isTablet() ? openBudgets : goBack,
  }
}
