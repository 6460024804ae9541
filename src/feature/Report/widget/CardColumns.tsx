/*
 * Deals a list of cards out to scroll views that stand side by side. The window width decides how
 * many columns are drawn, and the chat status in the store decides whether the second one receives
 * cards. A card's column follows from its index, so the order of the children sets the layout.
 */
import { useBottomTabBarHeight } from '@react-navigation/bottom-tabs'
import type { ReactElement } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { CONTAINER_SIZE, DeviceScale, normalize, SPACING } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'

interface CardColumnsProps {
  /**
   * Has to be an array, because `filter` is called on it directly. The elements need keys, as each
   * column renders its share as a list.
   */
  children: readonly ReactElement[]
}

/**
 * Arranges cards in one column, or in two columns in a wide window. While the chat covers the right
 * column, all cards are in the left one.
 */
export function CardColumns({ children }: CardColumnsProps) {
  const tabBarHeight = useBottomTabBarHeight()
  const isWide = useWindowDimensions().width > TWO_COLUMN_WIDTH
  const isChatClosed = useAppSelector(getChatModalStatus) === CHAT_MODAL_STATUS.CLOSE
  // With a wide window and a closed chat, cards 0, 1, 2 and 3 go to columns 0, 1, 0 and 1. With
  // the chat open each index gives 0, but column 1 is still drawn, empty, so the left column keeps
  // its place and width.
  const getColumn = (index: number) => (isWide && isChatClosed ? index % 2 : 0)
  const columns = (isWide ? [0, 1] : [0]).map((side) => ({
    side,
    cards: children.filter((_, index) => getColumn(index) === side),
  }))

  return (
    <View style={styles.columns}>
      {columns.map(({ side, cards }) => (
        <ScrollView
          key={side}
          showsVerticalScrollIndicator={false}
          style={styles.column}
          contentContainerStyle={[styles.cards, { paddingBottom: tabBarHeight + GAP }]}
        >
          {cards}
        </ScrollView>
      ))}
    </View>
  )
}

const isTablet = DeviceScale.isTablet()
/** Minimum window width for two columns of charts. */
const TWO_COLUMN_WIDTH = normalize(1000)
const GAP = isTablet ? SPACING.SPACING_16 : 0

const styles = StyleSheet.create({
  columns: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: GAP,
    paddingHorizontal: isTablet ? CONTAINER_SIZE.DASH_BOARD_PADDING : 0,
  },
  column: { flex: 1, maxWidth: normalize(480) },
  cards: { gap: GAP, paddingTop: GAP },
})
