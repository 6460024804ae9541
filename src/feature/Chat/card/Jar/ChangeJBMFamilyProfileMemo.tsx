import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { sum, toAmount, toHundredths } from '@/core/money/hundredths'
import { useTranslate } from '@/core/translation/useTranslate'
import type { BudgetJar } from '@/core/types/jar'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { JarsChange } from './JarsChange'
import { toNumber } from './jarPairs'

const amountOf = (jar?: BudgetJar) => toNumber(jar?.amount)

const totalOf = (jars?: BudgetJar[] | null) =>
  toAmount(sum((jars ?? []).map((jar) => toHundredths(amountOf(jar)))))

/** Somebody has changed what is in the jars. */
export function ChangeJBMFamilyProfileMemo({ message }: CardProps<'jarAmounts'>) {
  const { t } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const write = (value: number) => formatCurrencyIncludeUnitAndSymbol({ value })

  return (
    <JarsChange
      message={message}
      sentence={t('profileSharing.changeJarBudgetManagement')}
      title={t('profileSharing.jarsBudget')}
      numberOf={amountOf}
      write={write}
      setting="JARS_BUDGETING_MANAGEMENT"
    >
      <Text type="caption" gray>
        {t('profileSharing.totalBudget')}
      </Text>
      <View style={styles.totals}>
        <Text type="h4" color={COLORS.SUCCESS50}>
          {write(totalOf(message.payload?.newValue))}
        </Text>
        <Text type="body3" gray lineThrough>
          {write(totalOf(message.payload?.oldValue))}
        </Text>
      </View>
    </JarsChange>
  )
}

const styles = StyleSheet.create({
  totals: {
    flexDirection: 'row',
    alignItems: 'baseline',
    flexWrap: 'wrap',
    gap: SPACING.SPACING_8,
  },
})
