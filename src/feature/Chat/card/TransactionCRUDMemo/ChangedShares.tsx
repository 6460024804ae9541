import { Text } from '@/components/Text/Text'
import { useTranslate } from '@/core/translation/useTranslate'
import { ChangedAmount } from './ChangedAmount'
import { EditedMember } from './EditedMember'
import { type Change, changedShares } from './whatChanged'

/** A bill's new amount, if it has one, and what each member has to pay of it. */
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
