/*
 * Builds a chat card from the first old and first new value in a message's payload.
 * `getChangeSummary` turns both into a headline and flags, and `TransactionChangeDetails` uses
 * those flags to pick the sections it shows. Outside a thread the card stops there, and pressing
 * the headline opens the thread. Inside one, the new transaction follows, with its actions if this
 * is the latest payment.
 */
import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { TransactionCard } from '@/feature/Chat/card/TransactionCard/TransactionCard'
import { MESSAGE } from '@/feature/Chat/list/messageSizes'
import { CancelPaymentChip } from './CancelPaymentChip'
import { TransactionActions } from './TransactionActions'
import { TransactionChangeDetails } from './TransactionChangeDetails'
import { TransactionChangeHeadline } from './TransactionChangeHeadline'
import { getChangeSummary } from './transactionChange'

/**
 * Describes what has happened to a transaction. In a thread, the card also shows the transaction
 * and lets the user change it.
 */
export function TransactionCRUDMemo({ message, thread }: CardProps<'transaction' | 'moneySent'>) {
  const { t } = useTranslate()
  const profileType = useAppSelector(getSelectedAccountProfile)?.profileType
  const userId = useAppSelector(getUserInfo)?._id
  const { payload, senderInfo } = message
  const { isThread, isFocus, isOldMessage, isLatestPayment } = thread

  // A missing payload or an empty list gives `undefined` here, and the parts below that need the
  // value are then left out.
  const after = payload?.newValue?.[0]
  const before = payload?.oldValue?.[0]
  const isOtherMember = senderInfo?.senderId !== userId
  // The user's own changes carry no name. For another member the name is required: without it the
  // headline is hidden, because the text alone would not say who made the change.
  const name = isOtherMember ? senderInfo?.senderProfileName : undefined
  // The payload is spread first, so that `profileType` and `isOtherMember` from this device win
  // over fields of the same name in the message.
  const summary = getChangeSummary({ before, after }, { ...payload, profileType, isOtherMember })

  // The chip to cancel a payment and the transaction exclude each other, since one needs `after`
  // to be absent and the other needs it.
  return (
    <View style={styles.card}>
      {summary.headline !== '' && (!isOtherMember || Boolean(name)) && (
        <TransactionChangeHeadline
          name={name}
          text={t(summary.headline)}
          isFocus={isFocus}
          onPress={isThread ? undefined : () => thread.goToThread()}
        />
      )}
      {before && after && (
        <TransactionChangeDetails change={{ before, after }} summary={summary} isFocus={isFocus} />
      )}
      {isThread && after && (
        <>
          <TransactionCard
            transaction={after}
            messageType={payload?.messageType}
            senderInfo={senderInfo}
            style={styles.transaction}
          />
          {isLatestPayment && <TransactionActions transaction={after} thread={thread} />}
        </>
      )}
      {isThread && !after && !isOldMessage && profileType === 'GROUP' && (
        <CancelPaymentChip thread={thread} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch' },
  transaction: {
    marginTop: MESSAGE.BORDER_WIDTH / 2,
    borderBottomLeftRadius: MESSAGE.BORDER_RADIUS_TRANSACTION,
    borderBottomRightRadius: MESSAGE.BORDER_RADIUS_TRANSACTION,
  },
})
