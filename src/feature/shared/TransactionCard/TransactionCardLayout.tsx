import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { HighlightedText } from '@/components/HighlightedText/HighlightedText'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, DeviceScale, SPACING } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import type { TransactionRow } from '@/core/types/transaction'

/** The props that every list passes to its rows. */
export interface TransactionRowProps {
  transaction: TransactionRow
  /** The search text, which is highlighted. */
  searchWords?: string
  /** Whether to show the date. Set if the list is not sorted by date. */
  isSorting?: boolean
  style?: StyleProp<ViewStyle>
  /**
   * Called instead of opening the transaction. Without it, cards on tablets cannot be pressed,
   * because the transaction is shown next to the list.
   */
  onPress?: (id: string) => void
}

interface TransactionCardLayoutProps extends Omit<TransactionRowProps, 'isSorting'> {
  height: number
  /** The icon on the left, an `IconFrame`. */
  mark: ReactNode
  /** The lines below the description. */
  children: ReactNode
  amounts: ReactNode
}

/** The props of the small texts. */
export const captionProps = { type: 'caption', numberOfLines: 1, color: COLORS.NEUTRAL60 } as const

const openDetail = (id: string) => navigate(MAIN_BOTTOM_TAB_ROUTE.TRANSACTION_DETAIL, { id })

/**
 * The common layout of both cards. It has as few views as possible, because lists render many
 * cards.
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
    // Draw the outline inside the row, because the list clips its content.
    outlineOffset: -2,
  },
  texts: { flex: 1 },
})
