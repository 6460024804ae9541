import { Text } from '@/components/Text/Text'
import { useTranslate } from '@/core/translation/useTranslate'
import { ChangedAmount } from './ChangedAmount'
import { EditedMember } from './EditedMember'
import { getChangedShares, type TransactionChange } from './transactionChange'

/**
 * Shows the members' shares of an edited bill. If the total has changed, also shows the old and the
 * new total.
 */
export function ChangedShares({ before, after }: Required<TransactionChange>) {
  const { t } = useTranslate()

  return (
    <>
      {before.amount !== after.amount && (
        <>
          <ChangedAmount before={before} after={after} sign="+" />
          <Text type="body3">{t('filter.paidFor')}:</Text>
        </>
      )}
      {getChangedShares({ before, after }).map((share) => (
        <EditedMember
          key={share.member.memberId}
          share={share}
          newCurrency={after.currency}
          oldCurrency={before.currency}
        />
      ))}
    </>
  )
}
