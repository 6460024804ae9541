/*
 * Renders one transaction of a profile that is not a group: the category with its icon, the amount
 * and, on request, who changed it last. The colours and the name come from the category, and a
 * deleted transaction is greyed with its amount crossed out. `isShowHistoryEdit` controls both the
 * extra line and the height of the row, so the two have to stay in step.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { useNamesakes } from '@/core/utils/useNamesakes'
import { CardAmount } from './CardAmount'
import { getTransactionCardHeight } from './cardHeight'
import { IconFrame } from './IconFrame'
import { LastChangeLabel } from './LastChangeLabel'
import {
  captionProps,
  TransactionCardLayout,
  type TransactionRowProps,
} from './TransactionCardLayout'

interface PersonalProps extends TransactionRowProps {
  /**
   * Whether to show which member changed the transaction last. Set this if the profile has several
   * members.
   */
  isShowHistoryEdit?: boolean
}

/**
 * Memoized, because a list has many rows. A parent that passes a new `style` or `onPress` on each
 * render loses that benefit.
 */
export const Personal = memo(function Personal({
  isSorting = false,
  isShowHistoryEdit = false,
  ...card
}: PersonalProps) {
  const { tText, dateFormatter } = useTranslate()
  const { hasNamesakes, addEmailsToNamesakes } = useNamesakes()
  // Needed for the name in `LastChangeLabel`. The layout still receives the original transaction
  // through `card`.
  const transaction = addEmailsToNamesakes(card.transaction)
  const isDeleted = transaction.isDeleted === true
  const categoryStyle = category(transaction.category)
  const categoryName = tText(categoryStyle.category)

  // The 'FAMILY' height has room for the line with the last change. It is reserved even if the
  // transaction has no `transactionEdit`, in which case the label renders nothing. When sorting,
  // the category and the date are separate texts, so that only the category is shortened.
  return (
    <TransactionCardLayout
      {...card}
      height={getTransactionCardHeight(isShowHistoryEdit ? 'FAMILY' : 'PERSONAL', hasNamesakes)}
      mark={
        <IconFrame
          name={categoryStyle.icon}
          color={isDeleted ? COLORS.NEUTRAL40 : categoryStyle.color}
        />
      }
      amounts={
        <CardAmount
          type="h5"
          value={transaction.amount}
          currency={transaction.currency}
          color={isDeleted ? COLORS.NEUTRAL40 : categoryStyle.typeColor}
          lineThrough={isDeleted}
        />
      }
    >
      {isSorting ? (
        <View style={styles.category}>
          <Text {...captionProps} style={styles.name}>
            {categoryName}
          </Text>
          <Text {...captionProps} style={styles.date}>
            {`- ${dateFormatter(transaction.date, 'date')}`}
          </Text>
        </View>
      ) : (
        <Text {...captionProps}>{categoryName}</Text>
      )}
      {isShowHistoryEdit && <LastChangeLabel transaction={transaction} />}
    </TransactionCardLayout>
  )
})

const styles = StyleSheet.create({
  category: { flexDirection: 'row', gap: SPACING.SPACING_4 },
  // Truncate a long name, but not the date.
  name: { flexShrink: 1 },
  date: { flexShrink: 0 },
})
