import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { useTranslate } from '@/core/translation/useTranslate'

/** Total budget = total income - total expense, each in its colour. */
export function TotalBudgetFormula() {
  const { t } = useTranslate()
  return (
    <Text type="body1">
      {t('report.totalBudget')} ={' '}
      <Text type="body1" color={COLORS.SUCCESS50}>
        {t('report.totalIncome')} -{' '}
      </Text>
      <Text type="body1" danger>
        {t('report.totalExpense')}
      </Text>
    </Text>
  )
}

/** Total expense of a group = what you paid + what others paid for you. */
export function GroupExpenseFormula() {
  const { t } = useTranslate()
  return (
    <Text type="body1">
      {t('report.totalExpense')} ={' '}
      <Text type="body1" danger>
        {t('report.totalPaidYou')} +{' '}
      </Text>
      <Text type="body1" color={COLORS.INFO50}>
        {t('report.totalPaidOther')}
      </Text>
    </Text>
  )
}
