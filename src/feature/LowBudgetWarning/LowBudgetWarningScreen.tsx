import { FooterButton } from '@/components/FooterButton/FooterButton'
import { FOOTER_SHADOW } from '@/components/FooterButton/footerShadow'
import { KeypadPage } from '@/components/KeypadPage/KeypadPage'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { useTranslate } from '@/core/translation/useTranslate'
import { JarColumn } from '@/feature/shared/JarSettings/JarColumn'
import { NoJars } from '@/feature/shared/JarSettings/NoJars'
import { PinnableSetting } from '@/feature/shared/JarSettings/PinnableSetting'
import { useLowBudgetWarning } from './useLowBudgetWarning'
import { BudgetThresholdItemMemo } from './widget/BudgetThresholdItemMemo'

/** Sets the amount below which the assistant warns about each jar. */
export function LowBudgetWarningScreen() {
  const { t } = useTranslate()
  const state = useLowBudgetWarning()

  return (
    <PinnableSetting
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
    </PinnableSetting>
  )
}

function ThresholdList(state: ReturnType<typeof useLowBudgetWarning>) {
  if (!state.budgetJarsData)
    return <NoJars {...state} placeholder={<Skeleton.LowBudgetWarning />} />
  return (
    <KeypadPage keypad={state.keypad}>
      <JarColumn onPressBeside={state.onBlur}>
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
      </JarColumn>
    </KeypadPage>
  )
}
