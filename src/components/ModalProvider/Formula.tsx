import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { useTranslate } from '@/core/translation/useTranslate'

/**
 * Prevents a line break between an operator and the next word. A plain non-breaking space is not enough after
 * a hyphen.
 */
const NON_BREAKING_SPACE = '\u2060\u00a0'

const preventWrapping = (term: string) => term.replaceAll(' ', NON_BREAKING_SPACE)

/** Explains the total budget in a dialog: "total budget = total income - total expense". */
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

/** Explains a group's total expense in a dialog: what the user paid plus what others paid for the user. */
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
