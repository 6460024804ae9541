import { Text } from '@/components/Text/Text'
import { useTranslate } from '@/core/translation/useTranslate'
import { ChangedAmount } from './ChangedAmount'
import { EditedMember } from './EditedMember'
import { type Change, changedShares } from './whatChanged'

/** Shows each member's share of a bill. If the amount has changed, it is shown as well. */
export function ChangedShares({ before, after }: Required<Change>) {
  const { t } = useTranslate()

  return (
    <>
      {before.amount !== after.amount && (
        <>
          <ChangedAmount before={before} after={after} sign="+" />
          <Text type="body3">{t('filter.paidFor')}:</Text>
        </>
      )}
      {changedShares({ before, after }).map((share) => (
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
