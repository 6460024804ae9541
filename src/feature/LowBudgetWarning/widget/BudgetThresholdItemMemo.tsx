import { memo } from 'react'
import { Switch } from '@/components/Switch/Switch'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants'
import type { JarType } from '@/core/constants/categories'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import type { EditedJar } from '@/feature/shared/JarSettings/editedJar'
import { JarAmountField } from '@/feature/shared/JarSettings/JarAmountField'
import { JarSettingCard } from '@/feature/shared/JarSettings/JarSettingCard'

interface BudgetThresholdItemProps {
  budget: EditedJar
  /** Whether the keypad edits this jar. */
  isSelected: boolean
  /** Whether the keypad is open. */
  isFocusInput: boolean
  /** Whether the user has left the profile. Former members get no warnings. */
  isUserNotInProfile: boolean
  onPressInput: (budget: EditedJar) => void
  onSetRemind: (isReminded: boolean, type: JarType) => void
}

/**
 * Row with a jar's warning threshold. Memoised to avoid rendering all rows after each key press.
 */
export const BudgetThresholdItemMemo = memo(function BudgetThresholdItem({
  budget,
  isSelected,
  isFocusInput,
  isUserNotInProfile,
  onPressInput,
  onSetRemind,
}: BudgetThresholdItemProps) {
  const { t, tText } = useTranslate()
  const { type, lowBudgetThreshold } = budget

  return (
    <JarSettingCard
      code={type}
      isActive={isSelected}
      control={
        <JarAmountField
          code={type}
          amount={lowBudgetThreshold.amount}
          isSelected={isSelected}
          isFocusInput={isFocusInput}
          disabled={!lowBudgetThreshold.isReminded}
          onPress={() => onPressInput(budget)}
        />
      }
    >
      <Switch
        accessibilityLabel={`${t('lowBudgetWarning.remindMe')}: ${tText(category(type).category)}`}
        value={lowBudgetThreshold.isReminded && !isUserNotInProfile}
        onChange={(isReminded) => onSetRemind(isReminded, type)}
      >
        <Text type="body3" color={COLORS.NEUTRAL60}>
          {t('lowBudgetWarning.remindMe')}
        </Text>
      </Switch>
    </JarSettingCard>
  )
})
