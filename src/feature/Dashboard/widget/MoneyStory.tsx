/*
 * Shows the report cards as horizontal pages, with period buttons above and dots below. The scroll
 * handler writes the offset to a shared value, which drives both the pager's height and the dots
 * without a render. Layout callbacks supply the measurements: the pager's width, which sizes the
 * pages, and the height of each card. The chosen period and the opening of details belong to the
 * parent.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { Text } from '@/components/Text/Text'
import { SCREEN_WIDTH, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { StoryPeriodKey } from '@/feature/Dashboard/moneyStoryPeriod'
import type { MoneyStoryCardData as Card, StoryKind } from '@/feature/Dashboard/useMoneyStoryCards'
import { ExpandingDot } from '@/feature/shared/ExpandingDot/ExpandingDot'
import { MoneyStoryCard } from './MoneyStoryCard'
import { RangeButtons } from './RangeButtons'

interface MoneyStoryProps {
  reportByRange: readonly Card[]
  timeRange: StoryPeriodKey
  onChangeTimeRange: (key: StoryPeriodKey) => void
  onShowReportDetail: (kind: StoryKind) => void
}

/** Swipeable cards for expenses and income, or for debts and receivables in a group. */
export function MoneyStory({
  reportByRange,
  timeRange,
  onChangeTimeRange,
  onShowReportDetail,
}: MoneyStoryProps) {
  const { t } = useTranslate()
  const pages = useRef<Animated.ScrollView>(null)
  // The screen's width serves until the first layout reports the pager's real width. Pages, dots
  // and scroll targets must all use this one value, or a dot would scroll to a place between two
  // pages.
  const [pageWidth, setPageWidth] = useState(SCREEN_WIDTH)
  const scrollX = useSharedValue(0)
  const trackScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollX.set(contentOffset.x))
  // Indexed like `reportByRange`, with no entry for a card that has not been laid out yet. The
  // layout callback sets a changed copy, because a change inside the same array would not make the
  // animated style run again.
  const heights = useSharedValue<readonly number[]>([])
  // Uses the height of the visible card. During a swipe, interpolates between both cards.
  const heightStyle = useAnimatedStyle(() => {
    const position = scrollX.get() / pageWidth
    // With pages 400 wide, an offset of 600 gives position 1.5, so cards 1 and 2 count: heights of
    // 200 and 300 make 200 + 100 * 0.5 = 250. At rest on a page both indexes are the same.
    const [from, to] = [heights.get()[Math.floor(position)], heights.get()[Math.ceil(position)]]
    // Without both heights no height is set, and the layout decides. This happens before the cards
    // are measured, and when an overscroll past either end leaves one index without a card.
    return { height: from && to ? from + (to - from) * (position % 1) : undefined }
  })

  return (
    <View>
      <View style={styles.header}>
        <Text type="h5" accessibilityRole="header" aria-level={2}>
          {t('dashboard.moneyStory')}
        </Text>
        <RangeButtons timeRange={timeRange} onPress={onChangeTimeRange} />
      </View>
      <Animated.ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        // Keyboard users switch cards with the dots below.
        tabIndex={-1}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={trackScroll}
        onLayout={({ nativeEvent }) => setPageWidth(nativeEvent.layout.width)}
        style={heightStyle}
        contentContainerStyle={styles.pages}
      >
        {reportByRange.map((card, index) => (
          <View
            key={card.key}
            onLayout={({ nativeEvent: { layout } }) =>
              heights.set((previous) => Object.assign([...previous], { [index]: layout.height }))
            }
            style={[styles.page, { width: pageWidth }]}
          >
            <MoneyStoryCard card={card} onShowReportDetail={onShowReportDetail} />
          </View>
        ))}
      </Animated.ScrollView>
      <ExpandingDot
        scrollX={scrollX}
        pageWidth={pageWidth}
        data={reportByRange}
        onPress={(index) => pages.current?.scrollTo({ x: index * pageWidth })}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACING.SPACING_8,
    marginBottom: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_16,
  },
  pages: { alignItems: 'flex-start' },
  page: { flexGrow: 1, paddingHorizontal: SPACING.SPACING_16 },
})
