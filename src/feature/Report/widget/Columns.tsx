import { useBottomTabBarHeight } from '@react-navigation/bottom-tabs'
import type { ReactElement } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { CONTAINER_SIZE, DeviceScale, normalize, SPACING } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'

interface ColumnsProps {
  children: readonly ReactElement[]
}

/**
 * Cards below each other; in a wide window in turn to the left and to the right, where each side scrolls
 * by itself. The chat lies over the right side: beside it all cards are on the left.
 */
export function Columns({ children }: ColumnsProps) {
  const tabBarHeight = useBottomTabBarHeight()
  const isWide = useWindowDimensions().width > WIDE
  const isChatClosed = useAppSelector(getChatModalStatus) === CHAT_MODAL_STATUS.CLOSE
  const sideOf = (place: number) => (isWide && isChatClosed ? place % 2 : 0)
  const columns = (isWide ? [0, 1] : [0]).map((side) => ({
    side,
    cards: children.filter((_, place) => sideOf(place) === side),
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
/** Two charts have room beside each other. */
const WIDE = normalize(1000)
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
