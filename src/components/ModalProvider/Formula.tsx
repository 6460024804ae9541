import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { useTranslate } from '@/core/translation/useTranslate'

/** Keeps an operator and the next term on one line. A plain non-breaking space still wraps after a hyphen. */
const NON_BREAKING_SPACE = '\u2060\u00a0'

const preventWrapping = (term: string) => term.replaceAll(' ', NON_BREAKING_SPACE)

/** Shows "total budget = total income - total expense" with a colour for each term. */
export function TotalBudgetFormula() {
  const { t } = useTranslate()
  return (
    <Text type="body1">
      {t('report.totalBudget')} ={' '}
      <Text type="body1" color={COLORS.SUCCESS50}>
        {preventWrapping(t('report.totalIncome'))} -{NON_BREAKING_SPACE}
      </Text>
      <Text type="body1" danger>
        {preventWrapping(t('report.totalExpense'))}
      </Text>
    </Text>
  )
}

/** Shows how a group's total expense adds up: what the user paid plus what others paid for the user. */
export function GroupExpenseFormula() {
  const { t } = useTranslate()
  return (
    <Text type="body1">
      {t('report.totalExpense')} ={' '}
      <Text type="body1" danger>
        {t('report.totalPaidYou')} +{NON_BREAKING_SPACE}
      </Text>
      <Text type="body1" color={COLORS.INFO50}>
        {t('report.totalPaidOther')}
      </Text>
    </Text>
  )
}
