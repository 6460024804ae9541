import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { HighlightedText } from '@/components/HighlightedText/HighlightedText'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, DeviceScale, SPACING } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import type { TransactionRow } from '@/core/types/transaction'

/** What every list tells its rows. */
export interface CardProps {
  transaction: TransactionRow
  /** The text of a search, whose letters stand out. */
  searchWords?: string
  /** The order of the list does not tell the date. */
  isSorting?: boolean
  style?: StyleProp<ViewStyle>
  /** In place of opening the transaction; on a tablet, which shows it beside the list, nothing else does. */
  onPress?: (id: string) => void
}

interface CardFrameProps extends Omit<CardProps, 'isSorting'> {
  height: number
  /** At the left: an `IconFrame`. */
  mark: ReactNode
  /** The lines under the description. */
  children: ReactNode
  amounts: ReactNode
}

/** The look of the small lines. */
export const caption = { type: 'caption', numberOfLines: 1, color: COLORS.NEUTRAL60 } as const

const openDetail = (id: string) => navigate(MAIN_BOTTOM_TAB_ROUTE.TRANSACTION_DETAIL, { id })

/** What both cards have in common. Each row costs a list some of its frame: no more boxes than needed. */
export function Card({
  transaction: { _id, description },
  searchWords,
  height,
  mark,
  children,
  amounts,
  style,
  onPress = DeviceScale.isTablet() ? undefined : openDetail,
}: CardFrameProps) {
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
    // The list cuts off what lies outside a row.
    outlineOffset: -2,
  },
  texts: { flex: 1 },
})
