import { COLORS } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { TransactionMember } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { isMemberWithId } from '@/data/transaction/getCategoryForUser'
import { DetailCard } from './DetailCard'
import { MemberRow } from './MemberRow'
import { TransactionAmount } from './TransactionAmount'

interface PaidForProps {
  splitFor: readonly TransactionMember[]
  currency: string
  categories: string
  userId: string
  /** Whether the transaction was deleted, or no longer involves the user. */
  isDeleted: boolean
  isAllowEdit: boolean
  onPressEditPaidFor: () => void
}

/** Shows each member's share of a bill, starting with the user's own. */
export function PaidFor({
  splitFor,
  currency,
  categories,
  userId,
  isDeleted,
  isAllowEdit,
  onPressEditPaidFor,
}: PaidForProps) {
  const { t } = useTranslate()
  const isYou = (share: TransactionMember) => isMemberWithId(share, userId)
  const shares = [...splitFor.filter(isYou), ...splitFor.filter((share) => !isYou(share))]

  const amountColor = (share: TransactionMember) => {
    if (isDeleted) return COLORS.NEUTRAL40
    if (isYou(share)) return category(categories).typeColor
    // If the user paid the bill, the others owe their shares to the user.
    return categories === 'self-paid' ? COLORS.WARNING50 : COLORS.NEUTRAL100
  }

  return (
    <DetailCard
      title={`${t('filter.paidFor')}:`}
      onPressEdit={isAllowEdit ? onPressEditPaidFor : undefined}
    >
      {shares.map((share) => (
        <MemberRow key={share.memberId} member={share} isYou={isYou(share)}>
          <TransactionAmount
            type="h5"
            value={share.amount}
            currency={currency}
            color={amountColor(share)}
          />
        </MemberRow>
      ))}
    </DetailCard>
  )
}
