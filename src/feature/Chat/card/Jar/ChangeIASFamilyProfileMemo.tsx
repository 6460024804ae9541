import { useTranslate } from '@/core/translation/useTranslate'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { JarsChange } from './JarsChange'
import { toNumber } from './jarPairs'

/** Shows that a member has changed how income is divided between the jars. */
export function ChangeIASFamilyProfileMemo({ message }: CardProps<'jarIncomeSplit'>) {
  const { t } = useTranslate()

  return (
    <JarsChange
      message={message}
      sentence={t('profileSharing.changeIncomeAutoSplit')}
      title={t('profileSharing.incomeAutoSplitSetting')}
      getValue={(jar) => toNumber(jar?.incomeAutoSplitPercent)}
      formatValue={(percent) => `${percent}%`}
      setting="INCOME_AUTO_SPLIT"
    />
  )
}
