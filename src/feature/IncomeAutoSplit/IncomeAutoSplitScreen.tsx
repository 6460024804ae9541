/*
 * Shows the jars with their percentages, and below them a footer with the total and the button
 * that saves. All state and actions come from one call of `useIncomeAutoSplit`, so the list, the
 * total and the button work on the same edits. The footer lies outside the scroll view and stays
 * visible while the jars scroll.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { FooterButton } from '@/components/FooterButton/FooterButton'
import { FOOTER_SHADOW } from '@/components/FooterButton/footerShadow'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { COLORS } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { JarSettingsContent } from '@/feature/shared/JarSettings/JarSettingsContent'
import { JarsPlaceholder } from '@/feature/shared/JarSettings/JarsPlaceholder'
import { PinnableSettingLayout } from '@/feature/shared/JarSettings/PinnableSettingLayout'
import { useIncomeAutoSplit } from './useIncomeAutoSplit'
import { IncomeSplitItemMemo } from './widget/IncomeSplitItemMemo'
import { TotalPercent } from './widget/TotalPercent'

/** Lets the user set which percentage of every income goes into each jar (a budget). */
export function IncomeAutoSplitScreen() {
  const { t } = useTranslate()
  const state = useIncomeAutoSplit()

  // The button looks enabled only at a total of exactly 100 and for a member of the profile: 95
  // and 105 both give 'disabled'. The total itself is left out until the jars are there, because
  // before that it would be computed from an empty list.
  return (
    <PinnableSettingLayout
      title={t('incomeAutoSplit.title')}
      instruction={t('incomeAutoSplit.instruction')}
      onPressLeft={state.onPressLeft}
      onPressReset={state.getDefaultAutoSplitPercent}
    >
      <PercentList {...state} />
      <View style={styles.footer}>
        {state.budgetJarsData && <TotalPercent percent={state.totalPercent} />}
        <FooterButton
          labelRightButton={t('button.setup')}
          typeRightButton={state.canSetUp ? 'default' : 'disabled'}
          onPressRight={state.handleSubmit}
        />
      </View>
    </PinnableSettingLayout>
  )
}

/**
 * Takes the whole state, so that the placeholder also receives `hasFailed` and `onRetry`. Only
 * missing jars lead to the placeholder; an empty array counts as loaded and gives an empty list.
 */
function PercentList(state: ReturnType<typeof useIncomeAutoSplit>) {
  if (!state.budgetJarsData)
    return <JarsPlaceholder {...state} placeholder={<Skeleton.IncomeAutoSplit />} />
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <JarSettingsContent>
        {state.budgetJarsData.map((budget) => (
          <IncomeSplitItemMemo
            key={budget.type}
            budget={budget}
            onChangePercent={state.changePercent}
            onPressPercent={state.onPressPercent}
          />
        ))}
      </JarSettingsContent>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  footer: { backgroundColor: COLORS.NEUTRAL0, ...FOOTER_SHADOW },
})
