import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { HighlightedText } from '@/components/HighlightedText/HighlightedText'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, DeviceScale, SPACING } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import type { TransactionRow } from '@/core/types/transaction'

/** The props that all rows in a list of transactions have in common. */
export interface TransactionRowProps {
  transaction: TransactionRow
  /** The search text, which is highlighted in the description. */
  searchWords?: string
  /**
   * Whether to show the date. Set this if the list is not sorted by date, and so has no headings
   * with dates.
   */
  isSorting?: boolean
  style?: StyleProp<ViewStyle>
  /**
   * Called instead of opening the transaction. If this is undefined on a tablet, the row cannot be
   * pressed, because the transaction is already visible next to the list.
   */
  onPress?: (id: string) => void
}

interface TransactionCardLayoutProps extends Omit<TransactionRowProps, 'isSorting'> {
  height: number
  mark: ReactNode
  /** The lines below the description. */
  children: ReactNode
  amounts: ReactNode
}

/** The props of the small texts. */
export const captionProps = { type: 'caption', numberOfLines: 1, color: COLORS.NEUTRAL60 } as const

const openDetail = (id: string) => navigate(MAIN_BOTTOM_TAB_ROUTE.TRANSACTION_DETAIL, { id })

/**
 * The layout that `Personal` and `Group` share. It contains as few views as possible, because long
 * lists render many rows.
 */
export function TransactionCardLayout({
  transaction: { _id, description },
  searchWords,
  height,
  mark,
  children,
  amounts,
  style,
  onPress = DeviceScale.isTablet() ? undefined : openDetail,
}: TransactionCardLayoutProps) {
  return (
    <Touchable
      activeOpacity={0.6}
      disabled={!onPress}
      onPress={() => onPress?.(_id)}
      style={[styles.card, { height }, style]}
    >
      {mark}
      <View style={styles.texts}>
        <HighlightedText
          type="body2"
          numberOfLines={1}
          text={description || '-'}
          searchWords={searchWords}
        />
        {children}
      </View>
      {amounts}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    paddingHorizontal: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
    // Draw the focus outline inside the row, because the list clips its content.
    outlineOffset: -2,
  },
  texts: { flex: 1 },
})
