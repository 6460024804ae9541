/*
 * Shows the total budget, an editable row for each jar and two buttons that lead to further
 * settings. All state comes from `useJarsBudgetManagement`: a press on a row opens the keypad
 * through `onPressInput`, and the total follows the typed amounts because it is derived from the
 * same jars. The keypad exists only while a jar is being edited. A press outside the amounts goes
 * to `onBlur`, which discards what has not been saved.
 */
import { StyleSheet, View } from 'react-native'
import { LabelWithAmount } from '@/components/FittedText/LabelWithAmount'
import { KeypadPage } from '@/components/KeypadPage/KeypadPage'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { Text } from '@/components/Text/Text'
import { COLORS, DeviceScale, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { ButtonItem } from '@/feature/shared/ButtonItem/ButtonItem'
import { JarSettingsContent } from '@/feature/shared/JarSettings/JarSettingsContent'
import { JarsPlaceholder } from '@/feature/shared/JarSettings/JarsPlaceholder'
import { useJarsBudgetManagement } from './useJarsBudgetManagement'
import { ItemCurrentBudgetMemo } from './widget/ItemCurrentBudgetMemo'

/**
 * Contains only the frame. The hook runs in `BudgetList`, so a key press renders the list again
 * but not the safe area around it.
 */
export const JarsBudgetManagementScreen = () => (
  <SafeAreaViewProvider insetsBottom>
    <View style={styles.page}>
      <BudgetList />
    </View>
  </SafeAreaViewProvider>
)

/** Lets the user edit the budget in each jar, and links to the jar settings. */
function BudgetList() {
  const { t } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const state = useJarsBudgetManagement()
  const { budgetJarsData, totalBudget, keypad } = state

  // The placeholder replaces the whole page while there are no jars. It receives the complete
  // state, which includes `hasFailed` and `onRetry`.
  if (!budgetJarsData)
    return <JarsPlaceholder {...state} placeholder={<Skeleton.JarsBudgetManagement />} />
  // `isSelected` is true only for the row whose type equals `typedJar`, while `isFocusInput` has
  // the same value in every row. Both buttons discard unsaved amounts, because `openSetting` calls
  // `onBlur` before it navigates.
  return (
    <KeypadPage keypad={keypad}>
      <JarSettingsContent onPressOutside={state.onBlur}>
        <LabelWithAmount
          amount={
            <Text type={DeviceScale.isTablet() ? 'h2' : 'h3'} color={COLORS.SUCCESS60}>
              {formatCurrencyIncludeUnitAndSymbol({ value: totalBudget, formatQuery: '0,0[.]0' })}
            </Text>
          }
          style={styles.total}
        >
          <Text type="body1">{t('jarsBudgetManagement.totalBudget')}</Text>
        </LabelWithAmount>
        <Heading text={t('jarsBudgetManagement.currentBudget')} />
        {budgetJarsData.map((budget) => (
          <ItemCurrentBudgetMemo
            key={budget.type}
            budget={budget}
            isSelected={budget.type === state.typedJar}
            isFocusInput={keypad !== undefined}
            onPressInput={state.onPressInput}
          />
        ))}
        <Heading text={t('jarsBudgetManagement.setup')} />
        <ButtonItem
          label={t('jarsBudgetManagement.incomeAutoSplit')}
          onPress={() => state.openSetting('INCOME_AUTO_SPLIT')}
        />
        <ButtonItem
          label={t('jarsBudgetManagement.lowBudgetWarning')}
          onPress={() => state.openSetting('LOW_BUDGET_WARNING')}
        />
      </JarSettingsContent>
    </KeypadPage>
  )
}

/**
 * Has the role of a header, so that screen readers can announce where a section begins.
 */
const Heading = ({ text }: { text: string }) => (
  <Text
    type="label"
    accessibilityRole="header"
    aria-level={2}
    color={COLORS.NEUTRAL60}
    style={styles.heading}
  >
    {text}
  </Text>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  total: {
    padding: SPACING.SPACING_16,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.PRIMARY20,
  },
  heading: { marginTop: SPACING.SPACING_12 },
})
