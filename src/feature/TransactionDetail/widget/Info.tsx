/*
 * Builds the main card of a transaction from top to bottom: note and amount, date, payer, and an
 * edit button. The displayed category supplies the icon and colours, while the transaction's own
 * category decides which amount is the main one. A deleted transaction keeps the same layout but
 * is drawn in a faded colour with its main amount crossed out.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { Transaction } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { isMemberWithId } from '@/data/transaction/getCategoryForUser'
import { DetailCard } from './DetailCard'
import { MemberRow } from './MemberRow'
import { TransactionAmount } from './TransactionAmount'

interface InfoProps {
  item: Transaction
  /** The code of the displayed category. */
  categories: string
  /**
   * Used to find the user's own share and to mark the payer as the user.
   */
  userId: string
  /** Whether the transaction was deleted, or no longer involves the user. */
  isDeleted: boolean
  /**
   * Decides alone whether the edit button is shown; `isDeleted` has no influence on it.
   */
  isAllowEdit: boolean
  onPressEditInfo: () => void
}

/** Card with the note, amount and date. In a group, it also shows who paid. */
export function Info({
  item,
  categories,
  userId,
  isDeleted,
  isAllowEdit,
  onPressEditInfo,
}: InfoProps) {
  const { t, dateFormatter } = useTranslate()
  const { icon, color, typeColor } = category(categories)
  const { amount, currency, description, date, paidBy, splitFor } = item
  // Stays undefined if the bill has no shares or the user is not among them.
  const ownShare = splitFor?.find((share) => isMemberWithId(share, userId))?.amount
  // Undefined unless deleted, so that `??` falls through to the normal colours of the category.
  const fadedColor = isDeleted ? COLORS.NEUTRAL40 : undefined

  // For a group expense of 90 with an own share of 30, the top shows 30 and the payer's row shows
  // 90. In other categories both places use the full amount. The check reads `item.category`, not
  // `categories`, because the displayed category may be a different one.
  return (
    <DetailCard>
      <View style={[styles.row, styles.top]}>
        {icon && (
          <View style={styles.mark}>
            <Icon name={icon} size={normalize(24)} color={fadedColor ?? color} />
          </View>
        )}
        <View style={[styles.texts, styles.sum]}>
          {description ? <Text type="h5">{description}</Text> : null}
          <TransactionAmount
            isAlone
            type="h3"
            value={item.category === 'group-expense' ? ownShare : amount}
            currency={currency}
            color={fadedColor ?? typeColor}
            lineThrough={isDeleted}
          />
        </View>
      </View>

      <View style={[styles.row, styles.part]}>
        <Text type="body3" color={COLORS.NEUTRAL60} style={styles.texts}>
          {t('transactionDetail.transactionDate')}
        </Text>
        <Text type="body2">{dateFormatter(date, 'date')}</Text>
      </View>

      {paidBy && (
        <View style={styles.part}>
          <Text type="body3" color={COLORS.NEUTRAL60}>
            {t('filter.paidBy')}:
          </Text>
          <MemberRow member={paidBy} isYou={isMemberWithId(paidBy, userId)}>
            <TransactionAmount type="h5" value={amount} currency={currency} color={fadedColor} />
          </MemberRow>
        </View>
      )}

      {isAllowEdit && (
        <Touchable onPress={onPressEditInfo} style={[styles.part, styles.edit]}>
          <Text type="h5" primary centered>
            {t('transactionDetail.editInformation')}
          </Text>
        </Touchable>
      )}
    </DetailCard>
  )
}

/**
 * The order in the style arrays matters: `top` follows `row` and so replaces its vertical
 * centring. The minimum height in `sum` lets a lone amount sit in the middle when there is no
 * note. Each `part` draws its own top border, so leaving out the payer or the button leaves no
 * stray divider.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_12 },
  // Aligns the icon with the first line of a long note.
  top: { alignItems: 'flex-start' },
  mark: {
    padding: SPACING.SPACING_10,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL20,
  },
  texts: { flex: 1 },
  sum: { justifyContent: 'center', minHeight: normalize(46) },
  part: {
    gap: SPACING.SPACING_8,
    paddingTop: SPACING.SPACING_12,
    borderTopWidth: 1,
    borderColor: COLORS.NEUTRAL20,
  },
  edit: { marginBottom: -SPACING.SPACING_4 },
})
