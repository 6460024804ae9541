import { ScrollView, StyleSheet, View } from 'react-native'
import { FooterButton } from '@/components/FooterButton/FooterButton'
import { FOOTER_SHADOW } from '@/components/FooterButton/footerShadow'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { COLORS } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { JarColumn } from '@/feature/shared/JarSettings/JarColumn'
import { NoJars } from '@/feature/shared/JarSettings/NoJars'
import { PinnableSetting } from '@/feature/shared/JarSettings/PinnableSetting'
import { useIncomeAutoSplit } from './useIncomeAutoSplit'
import { IncomeSplitItemMemo } from './widget/IncomeSplitItemMemo'
import { TotalPercent } from './widget/TotalPercent'

/** Sets the percentage of each income that goes into each jar. */
export function IncomeAutoSplitScreen() {
  const { t } = useTranslate()
  const state = useIncomeAutoSplit()

  return (
    <PinnableSetting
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
    </PinnableSetting>
  )
}

function PercentList(state: ReturnType<typeof useIncomeAutoSplit>) {
  if (!state.budgetJarsData) return <NoJars {...state} placeholder={<Skeleton.IncomeAutoSplit />} />
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <JarColumn>
        {state.budgetJarsData.map((budget) => (
          <IncomeSplitItemMemo
            key={budget.type}
            budget={budget}
            onChangePercent={state.changePercent}
            onPressPercent={state.onPressPercent}
          />
        ))}
      </JarColumn>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  footer: { backgroundColor: COLORS.NEUTRAL0, ...FOOTER_SHADOW },
})
