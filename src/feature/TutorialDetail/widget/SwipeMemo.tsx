import { useRef, useState } from 'react'
import { type FlatList, type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { SCREEN_WIDTH } from '@/core/constants'
import type { TutorialStep } from '@/core/types/tutorial'
import { PaginationDotMemo } from './PaginationDotMemo'
import { SwipeItem } from './SwipeItem'

/** The steps as pages side by side. */
export function SwipeMemo({ data }: { data: readonly TutorialStep[] }) {
  const pages = useRef<FlatList<TutorialStep>>(null)
  const [pageWidth, setPageWidth] = useState(SCREEN_WIDTH)
  const progressValue = useSharedValue(0)
  // A browser measures nothing while another screen lies above.
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setPageWidth((width) => nativeEvent.layout.width || width)
  const follow = useAnimatedScrollHandler(({ contentOffset }) => progressValue.set(contentOffset.x))

  return (
    <View style={styles.pager}>
      <Animated.FlatList
        ref={pages}
        data={data}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <SwipeItem item={item} width={pageWidth} />}
        getItemLayout={(_, index) => ({ index, length: pageWidth, offset: pageWidth * index })}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        onLayout={measure}
        initialNumToRender={3}
        maxToRenderPerBatch={5}
        // The pictures of the first pages do not wait for those of later ones.
        updateCellsBatchingPeriod={5000}
        windowSize={21}
      />
      <PaginationDotMemo
        steps={data}
        progressValue={progressValue}
        pageWidth={pageWidth}
        onPress={(index) => pages.current?.scrollToIndex({ index })}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
})
