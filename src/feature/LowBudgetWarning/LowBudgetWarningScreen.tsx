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

/** From which amount on the assistant warns of a jar that runs low. */
export function LowBudgetWarningScreen() {
  const { t } = useTranslate()
  const state = useLowBudgetWarning()

  return (
    <PinnableSetting
      title={t('lowBudgetWarning.title')}
      instruction={t('lowBudgetWarning.instruction')}
    >
      <Thresholds {...state} />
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

function Thresholds(state: ReturnType<typeof useLowBudgetWarning>) {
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
