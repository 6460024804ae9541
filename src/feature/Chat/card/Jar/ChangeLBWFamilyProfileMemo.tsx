/*
 * Supplies the shared jar card with each jar's warning threshold and adds an ON or OFF text at the
 * end of each row. The threshold and the switch are compared separately, so a row can highlight
 * one without the other.
 */
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { isWarningEnabled, toNumberOrZero } from './changedJars'
import { JarSettingChange } from './JarSettingChange'

/** Shows that a member has changed the low budget warnings of the jars (budgets). */
export function ChangeLBWFamilyProfileMemo({ message }: CardProps<'jarWarnings'>) {
  const { t, i18n } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()

  // ON or OFF is coloured only if the switch differs from before. The sentence is lowercased
  // because it follows the member's name, and a jar without a threshold counts as zero.
  return (
    <JarSettingChange
      message={message}
      sentence={t('profileSharing.changeLowBudgetWarning').toLocaleLowerCase(i18n.language)}
      title={t('profileSharing.lowBudgetWarning')}
      getValue={(jar) => toNumberOrZero(jar?.lowBudgetThreshold?.amount)}
      formatValue={(value) => formatCurrencyIncludeUnitAndSymbol({ value })}
      renderEnd={(before, after) => (
        <Text
          type="subhead"
          color={
            isWarningEnabled(after) === isWarningEnabled(before) ? undefined : COLORS.SUCCESS50
          }
        >
          {isWarningEnabled(after) ? 'ON' : 'OFF'}
        </Text>
      )}
      setting="LOW_BUDGET_WARNING"
    />
  )
}
