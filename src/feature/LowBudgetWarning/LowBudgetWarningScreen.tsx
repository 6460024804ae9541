/*
 * Shows a threshold for each jar and a "Done" button that saves through `handleSubmit`. The screen
 * calls `useLowBudgetWarning` once and passes the state on to `ThresholdList`, so the rows and the
 * button work with the same edits. The button is hidden while the keypad is open, so typing has to
 * end before the user can save.
 */
import { FooterButton } from '@/components/FooterButton/FooterButton'
import { FOOTER_SHADOW } from '@/components/FooterButton/footerShadow'
import { KeypadPage } from '@/components/KeypadPage/KeypadPage'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { useTranslate } from '@/core/translation/useTranslate'
import { JarSettingsContent } from '@/feature/shared/JarSettings/JarSettingsContent'
import { JarsPlaceholder } from '@/feature/shared/JarSettings/JarsPlaceholder'
import { PinnableSettingLayout } from '@/feature/shared/JarSettings/PinnableSettingLayout'
import { useLowBudgetWarning } from './useLowBudgetWarning'
import { BudgetThresholdItemMemo } from './widget/BudgetThresholdItemMemo'

/**
 * Lets the user set a minimum amount for each jar. The assistant warns when a jar falls below it.
 */
export function LowBudgetWarningScreen() {
  const { t } = useTranslate()
  const state = useLowBudgetWarning()

  return (
    <PinnableSettingLayout
      title={t('lowBudgetWarning.title')}
      instruction={t('lowBudgetWarning.instruction')}
    >
      <ThresholdList {...state} />
      {!state.keypad && (
        <FooterButton
          labelRightButton={t('button.done')}
          typeRightButton={state.isDisableDoneButton ? 'disabled' : 'default'}
          onPressRight={state.handleSubmit}
          style={FOOTER_SHADOW}
        />
      )}
    </PinnableSettingLayout>
  )
}

function ThresholdList(state: ReturnType<typeof useLowBudgetWarning>) {
  // Replaces only the list. The button of the screen does not depend on the jars and stays below
  // the placeholder.
  if (!state.budgetJarsData)
    return <JarsPlaceholder {...state} placeholder={<Skeleton.LowBudgetWarning />} />
  // A press outside takes back only the threshold typed last; those typed before it wait for
  // "Done". `isSelected` marks the row being edited, while `isFocusInput` tells every row that the
  // keypad is open.
  return (
    <KeypadPage keypad={state.keypad}>
      <JarSettingsContent onPressOutside={state.onBlur}>
        {state.budgetJarsData.map((budget) => (
          <BudgetThresholdItemMemo
            key={budget.type}
            budget={budget}
            isSelected={budget.type === state.typedJar}
            isFocusInput={state.keypad !== undefined}
            isUserNotInProfile={state.isUserNotInProfile}
            onPressInput={state.onPressInput}
            onSetRemind={state.setRemind}
          />
        ))}
      </JarSettingsContent>
    </KeypadPage>
  )
}
