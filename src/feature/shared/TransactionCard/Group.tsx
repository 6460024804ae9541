/*
 * Renders one transaction of a group from the point of view of the signed-in user.
 * `getGroupTransactionSummary` reduces the transaction to a kind, one or two amounts and the other
 * members, and the kind selects the icon, the colours and the caption. `TransactionCardLayout`
 * arranges these parts in a row of fixed height. Whether the group has namesakes affects both that
 * height and the line limit of the names, so the two have to change together.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { useNamesakes } from '@/core/utils/useNamesakes'
import { CardAmount } from './CardAmount'
import { getTransactionCardHeight } from './cardHeight'
import { getGroupTransactionSummary } from './getGroupTransactionSummary'
import { IconFrame } from './IconFrame'
import { LastChangeLabel } from './LastChangeLabel'
import { MemberNames } from './MemberNames'
import {
  captionProps,
  TransactionCardLayout,
  type TransactionRowProps,
} from './TransactionCardLayout'

/** A row with a group's transaction. Shows what the user paid, owes, sent or received. */
export const Group = memo(function Group({ isSorting = false, ...card }: TransactionRowProps) {
  const { t, dateFormatter } = useTranslate()
  // An empty id stands for a missing user, so the summary can still be computed.
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const { hasNamesakes, addEmailsToNamesakes } = useNamesakes()
  // Has to come before the summary, which takes the names of the other members from this
  // transaction. `LastChangeLabel` gets the same copy, so both lines name a member in the same
  // way.
  const transaction = addEmailsToNamesakes(card.transaction)
  const summary = getGroupTransactionSummary(transaction, userId)
  // The summary's kind is looked up like a category, so each kind needs an entry there for its
  // icon and colours.
  const categoryStyle = category(summary.kind)
  const isDeleted = transaction.isDeleted === true
  const isNoLongerInvolved = transaction.isNoLongerInvolvedUser === true
  // Both states turn the icon and the amounts grey, but only a deleted transaction has its amounts
  // crossed out.
  const isDimmed = isDeleted || isNoLongerInvolved
  const hasOtherMembers = summary.others.length > 0
  const amountProps = { currency: transaction.currency, lineThrough: isDeleted }

  // The height is known before the content is laid out: with namesakes, the names may take two
  // lines and the row is given the matching height. `splitBetween` and `secondAmount` are compared
  // with undefined because a plain truth test would treat 0 as missing, and React Native fails on
  // a bare 0 outside a text. The date appears only if the order of the list does not tell it, with
  // a dash if names precede it.
  return (
    <TransactionCardLayout
      {...card}
      height={getTransactionCardHeight('GROUP', hasNamesakes)}
      mark={
        <View style={styles.mark}>
          <IconFrame
            name={categoryStyle.icon}
            color={isDimmed ? COLORS.NEUTRAL40 : categoryStyle.color}
          />
          {summary.splitBetween !== undefined && <MemberCount count={summary.splitBetween} />}
        </View>
      }
      amounts={
        <View style={styles.amounts}>
          <CardAmount
            {...amountProps}
            type="h5"
            value={summary.amount}
            color={isDimmed ? COLORS.NEUTRAL40 : categoryStyle.typeColor}
          />
          {summary.secondAmount !== undefined && (
            <CardAmount
              {...amountProps}
              type="caption"
              value={summary.secondAmount}
              color={
                summary.kind === 'self-paid' && !isDimmed ? COLORS.WARNING50 : COLORS.NEUTRAL40
              }
            />
          )}
        </View>
      }
    >
      <View style={styles.parties}>
        {isNoLongerInvolved && (
          <Text {...captionProps}>{t('transactionHistory.noLongerInvolved')}</Text>
        )}
        {!isNoLongerInvolved && hasOtherMembers && (
          <MemberNames
            {...captionProps}
            style={styles.names}
            numberOfLines={hasNamesakes ? 2 : 1}
            caption={t(summary.caption)}
            members={summary.others}
          />
        )}
        {isSorting && (
          <Text {...captionProps} style={styles.date}>
            {(hasOtherMembers ? '- ' : '') + dateFormatter(transaction.date, 'date')}
          </Text>
        )}
      </View>
      <LastChangeLabel transaction={transaction} isNameHidden={isNoLongerInvolved} />
    </TransactionCardLayout>
  )
})

/**
 * Hidden from screen readers. They would read the number as part of the name, such as "4 pizza".
 */
const MemberCount = ({ count }: { count: number }) => (
  <View aria-hidden style={styles.count}>
    <Icon name="account" size={SPACING.SPACING_10} color={COLORS.NEUTRAL100} />
    <Text {...captionProps}>{count}</Text>
  </View>
)

/**
 * In a narrow row, `names` gives way and is truncated, while `date` keeps its full width.
 */
const styles = StyleSheet.create({
  mark: { alignItems: 'center', gap: SPACING.SPACING_2 },
  amounts: { alignItems: 'flex-end' },
  count: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_2 },
  parties: { flexDirection: 'row', gap: SPACING.SPACING_4 },
  names: { flexShrink: 1 },
  date: { flexShrink: 0 },
})
