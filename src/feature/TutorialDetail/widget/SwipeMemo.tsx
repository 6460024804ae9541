/*
 * Lays the steps out in a horizontal list that stops at whole pages, with dots over its bottom
 * edge. The measured size sets the width of the pages, their offsets and the page width for the
 * dots, so these must come from the same state. Scrolling updates `scrollX`, which the dots
 * receive, and a press on a dot scrolls the list through the `pages` ref.
 */
import { useRef, useState } from 'react'
import { type FlatList, type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { TutorialStep } from '@/core/types/tutorial'
import { ExpandingDot } from '@/feature/shared/ExpandingDot/ExpandingDot'
import { DOTS_HEIGHT } from './dotsHeight'
import { SwipeItem } from './SwipeItem'

/** Shows the steps of a tutorial as pages that the user can swipe. */
export function SwipeMemo({ data }: { data: readonly TutorialStep[] }) {
  const { t } = useTranslate()
  const pages = useRef<FlatList<TutorialStep>>(null)
  // The screen size serves for the first render, until `onLayout` reports the real size of the
  // list.
  const [size, setSize] = useState({ width: SCREEN_WIDTH, height: SCREEN_HEIGHT })
  const scrollX = useSharedValue(0)
  // In a browser, the size is 0 while another screen covers this one. Keep the previous size.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width) setSize({ width: layout.width, height: layout.height })
  }
  // Writes to a shared value instead of state, so scrolling does not render the whole pager again
  // at each event.
  const trackScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollX.set(contentOffset.x))

  // `getItemLayout` lets `scrollToIndex` reach a page that has not been rendered yet: with a width
  // of 390, page 2 starts at 780. A `windowSize` of 21 keeps up to ten pages on each side of the
  // visible one.
  return (
    <View style={styles.pager}>
      <Animated.FlatList
        ref={pages}
        data={data}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <SwipeItem item={item} size={size} />}
        getItemLayout={(_, index) => ({ index, length: size.width, offset: size.width * index })}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={trackScroll}
        onLayout={measure}
        initialNumToRender={3}
        maxToRenderPerBatch={5}
        // Delays later pages, whose pictures would slow down the first ones.
        updateCellsBatchingPeriod={5000}
        windowSize={21}
      />
      <ExpandingDot
        isSmall
        scrollX={scrollX}
        pageWidth={size.width}
        data={data.map(({ title }, index) => ({
          key: String(index),
          label: t('control.step', { number: index + 1, total: data.length, title: title ?? '' }),
        }))}
        onPress={(index) => pages.current?.scrollToIndex({ index })}
        style={styles.dots}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
  dots: { position: 'absolute', bottom: 0, left: 0, right: 0, height: DOTS_HEIGHT },
})
