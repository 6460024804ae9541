import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { useTranslate } from '@/core/translation/useTranslate'

/** Between what stays on one line, also after a hyphen: a line begins with a sign and never ends with one. */
const NO_BREAK = '\u2060\u00a0'

const whole = (term: string) => term.replaceAll(' ', NO_BREAK)

/** Total budget = total income - total expense, each in its colour. */
export function TotalBudgetFormula() {
  const { t } = useTranslate()
  return (
    <Text type="body1">
      {t('report.totalBudget')} ={' '}
      <Text type="body1" color={COLORS.SUCCESS50}>
        {whole(t('report.totalIncome'))} -{NO_BREAK}
      </Text>
      <Text type="body1" danger>
        {whole(t('report.totalExpense'))}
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
        {t('report.totalPaidYou')} +{NO_BREAK}
      </Text>
      <Text type="body1" color={COLORS.INFO50}>
        {t('report.totalPaidOther')}
      </Text>
    </Text>
  )
}
