import { useTranslate } from '@/core/translation/useTranslate'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { toNumberOrZero } from './changedJars'
import { JarSettingChange } from './JarSettingChange'

/** Shows that a member has changed how income is divided between the jars (budgets). */
export function ChangeIASFamilyProfileMemo({ message }: CardProps<'jarIncomeSplit'>) {
  const { t } = useTranslate()

  return (
    <JarSettingChange
      message={message}
      sentence={t('profileSharing.changeIncomeAutoSplit')}
      title={t('profileSharing.incomeAutoSplitSetting')}
      getValue={(jar) => toNumberOrZero(jar?.incomeAutoSplitPercent)}
      formatValue={(percent) => `${percent}%`}
      setting="INCOME_AUTO_SPLIT"
    />
  )
}
