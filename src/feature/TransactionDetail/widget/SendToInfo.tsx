/*
 * Shows a card with the other party of a money transfer and the amount. The category picks both
 * the title and the normal amount colour, and the edit permission decides whether the card gets an
 * edit handler.
 */
import { COLORS } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { TransactionMember } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { DetailCard } from './DetailCard'
import { MemberRow } from './MemberRow'
import { TransactionAmount } from './TransactionAmount'

interface SendToInfoProps {
  /** The recipient, or the sender if the user received the money. */
  data: TransactionMember
  currency: string
  categories: string
  /**
   * Also affects the colour: a sent amount that cannot be edited turns grey, while a received one
   * keeps its category colour.
   */
  isAllowEdit: boolean
  onPressEditSendTo: () => void
}

/** Shows to whom the user sent money, or from whom it came. */
export function SendToInfo({
  data,
  currency,
  categories,
  isAllowEdit,
  onPressEditSendTo,
}: SendToInfoProps) {
  const { t } = useTranslate()
  // Every category other than 'send-money' gets the "received from" title.
  const isSent = categories === 'send-money'
  const { typeColor } = category(categories)

  return (
    <DetailCard
      title={`${t(isSent ? 'transactionCRUD.sendTo' : 'transactionCRUD.receivedFrom')}:`}
      onPressEdit={isAllowEdit ? onPressEditSendTo : undefined}
    >
      <MemberRow member={data}>
        <TransactionAmount
          type="h5"
          value={data.amount}
          currency={currency}
          color={isSent && !isAllowEdit ? COLORS.NEUTRAL40 : typeColor}
        />
      </MemberRow>
    </DetailCard>
  )
}
