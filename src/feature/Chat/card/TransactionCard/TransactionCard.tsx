/*
 * Lays out one pressable row for a transaction: icon, three lines of text and amounts. The type of
 * the selected profile steers the content. A group gets a summary computed for the signed-in user,
 * which is handed to the icon, the member names and the amounts so that they agree with each
 * other; other profiles fall back to the transaction's category and full amount. Groups and
 * families also see who acted on the transaction in front of its date.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import type { MessageType } from '@/core/constants/messageTypes'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatSender } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { useNamesakes } from '@/core/utils/useNamesakes'
import { getGroupTransactionSummary } from '@/feature/shared/TransactionCard/getGroupTransactionSummary'
import { getMessageTypeTransaction } from './getMessageTypeTransaction'
import { MemberInfo } from './MemberInfo'
import { TransactionAmounts } from './TransactionAmounts'
import { TransactionIcon } from './TransactionIcon'
import { useOpenTransaction } from './useOpenTransaction'

interface TransactionCardProps {
  transaction: Transaction
  messageType?: MessageType
  /** The member whose action created the message. Undefined for lists. */
  senderInfo?: ChatSender
  isDisabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** Shows a transaction in the chat. Pressing it closes the chat and opens the details. */
export function TransactionCard({
  transaction,
  messageType,
  senderInfo,
  isDisabled = false,
  style,
}: TransactionCardProps) {
  const { t, tText, dateFormatter } = useTranslate()
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const profileType = useAppSelector(getSelectedAccountProfile)?.profileType
  const openDetail = useOpenTransaction()
  const { hasNamesakes } = useNamesakes()
  // With namesakes the second line may take two rows instead of one, which leaves more room for
  // names before they are cut off. The date line uses `captionProps` directly and so has no limit.
  const caption = { ...captionProps, numberOfLines: hasNamesakes ? 2 : 1 }

  const { transactionEdit } = transaction
  // Being undefined outside groups is what switches the whole card to its plain form: no dividing
  // line, the category's name instead of members, and the full amount.
  const summary =
    profileType === 'GROUP' ? getGroupTransactionSummary(transaction, userId) : undefined
  // Any one of the three flags is enough to block pressing and fade the row. The fading sits on
  // the inner row, so the card's background stays opaque.
  const isLocked = isDisabled || transaction.isDisabled || transaction.disableAction === true
  const isShared = profileType === 'GROUP' || profileType === 'FAMILY'
  const change = { messageType, senderInfo, transactionEdit, userId }
  // An empty string means that the last line shows the date alone. This happens for profiles that
  // are not shared, and also when the message type has no text, such as EDIT_TRANSACTION_CURRENCY.
  // Otherwise the line reads like "Edited by Binh - " followed by the date.
  const actor = isShared ? getMessageTypeTransaction(change, t) : ''
  const date = dateFormatter(transaction.date, 'date')

  // In a group the summary's kind replaces the category as the icon's code, so the icon tells the
  // user's role. An empty description is shown as "-", which keeps the first line from being
  // blank.
  return (
    <Touchable
      disabled={isLocked}
      onPress={() => openDetail(transaction._id)}
      style={[styles.card, style]}
    >
      <View style={[styles.row, isLocked && styles.faint]}>
        <TransactionIcon
          code={summary?.kind ?? transaction.category}
          isDeleted={transaction.isDeleted === true}
          splitBetween={summary?.splitBetween}
        />
        {summary && <View style={styles.line} />}
        <View style={styles.texts}>
          <Text type="body2" bold numberOfLines={1}>
            {transaction.description || '-'}
          </Text>
          {summary ? (
            <MemberInfo {...caption} transaction={transaction} summary={summary} />
          ) : (
            <Text {...caption}>{tText(category(transaction.category).category)}</Text>
          )}
          {/* Wraps instead of being cut off: "28/1…" could be a day in January or December. */}
          <Text {...captionProps}>{actor ? `${actor} - ${date}` : date}</Text>
        </View>
        <TransactionAmounts transaction={transaction} summary={summary} />
      </View>
    </Touchable>
  )
}

/**
 * Kept outside the component because it never changes; the component reads it only while
 * rendering, when the module has already been evaluated.
 */
const captionProps = { type: 'caption', color: COLORS.NEUTRAL60 } as const

const styles = StyleSheet.create({
  card: { marginBottom: 1, backgroundColor: COLORS.NEUTRAL0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_10,
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_12,
  },
  faint: { opacity: 0.5 },
  line: { alignSelf: 'stretch', width: 1, backgroundColor: COLORS.NEUTRAL30 },
  texts: { flex: 1 },
})
