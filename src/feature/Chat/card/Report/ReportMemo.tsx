import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import { CardHeading } from '@/feature/Chat/card/CardHeading'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { MESSAGE } from '@/feature/Chat/list/messageSizes'
import { BarChartOverview } from './BarChartOverview'
import { useReportCard } from './useReportCard'

/** Shows the expenses and the income of a period side by side. */
export function ReportMemo(props: CardProps<'report'>) {
  const { t } = useTranslate()
  const { heading, caption, report, ...column } = useReportCard(props)
  const label: TranslationKey = props.message.payload?.chatLabel ?? 'chat.report'
  const shared = { ...column, isOldMessage: props.thread.isOldMessage }

  return (
    <View style={styles.card}>
      <CardHeading isJoined text={heading} />
      <View style={styles.header}>
        <Text type="h5">{t(label)}</Text>
        <Text type="caption" gray>
          {caption}
        </Text>
      </View>
      <View style={styles.columns}>
        <BarChartOverview
          {...shared}
          {...report?.barChartData.expense}
          type="EXPENSE"
          label={t('report.expense')}
          icon="financial"
          totalAmount={report?.totalExpense}
        />
        <View style={styles.divider} />
        <BarChartOverview
          {...shared}
          {...report?.barChartData.income}
          type="INCOME"
          label={t('report.income')}
          icon="expense"
          totalAmount={report?.totalIncome}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', gap: MESSAGE.ELEMENT_SPACING },
  header: {
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
  },
  columns: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderBottomLeftRadius: MESSAGE.BORDER_RADIUS_TRANSACTION,
    borderBottomRightRadius: MESSAGE.BORDER_RADIUS_TRANSACTION,
    backgroundColor: COLORS.NEUTRAL0,
  },
  divider: { width: 2, backgroundColor: COLORS.NEUTRAL10 },
})
