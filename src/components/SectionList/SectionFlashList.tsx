import {
  type ReactElement,
  type ReactNode,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import {
  type LayoutChangeEvent,
  RefreshControl,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { SCREEN_HEIGHT } from '@/core/constants/deviceScale'
import { ListFooter } from './ListFooter'
import { AHEAD, ListScrollView, type ScrollEvent, StickyHeader, useListScroll } from './ListScroll'
import { findVisible, type ListSizes, layOut, type VisibleSection } from './sectionLayout'

interface SectionFlashListProps<Section, Row> {
  sections: readonly Section[]
  rowsOf: (section: Section) => readonly Row[]
  /** No other section has the same. */
  keyOf: (section: Section) => string
  sizes: ListSizes
  /** What the list shows: another one begins at its top. */
  view: string
  loadmore?: boolean
  /** Given when the next rows could not be loaded. */
  onRetryMore?: () => void
  style?: StyleProp<ViewStyle>
  renderHeader: (section: Section) => ReactNode
  /** Called with the place of the row in its section. Each row has the height of `sizes`. */
  renderItem: (row: Row, place: number) => ReactElement
  onRefresh?: () => void
  /** The end is no further away than the list is high. */
  onEndReached?: () => void
}

/**
 * A list of any length. Its rows and headers have fixed heights, so that it knows where everything stands
 * and draws no more than what is in sight or about to come.
 */
export function SectionFlashList<Section, Row>({
  sections,
  rowsOf,
  keyOf,
  sizes,
  view,
  loadmore = false,
  onRetryMore,
  style,
  renderHeader,
  renderItem,
  onRefresh,
  onEndReached,
}: SectionFlashListProps<Section, Row>) {
  const list = useRef<ScrollViewInstance>(null)
  const [height, setHeight] = useState(SCREEN_HEIGHT)
  const [place, setPlace] = useState({ view, top: 0 })
  if (place.view !== view) setPlace({ view, top: 0 })

  const offset = useRef(0)
  const { scrolled, onScroll } = useListScroll(({ nativeEvent }: ScrollEvent) => {
    // Under another screen it has no height, and keeps its place for the way back.
    if (nativeEvent.layoutMeasurement.height === 0) return
    offset.current = nativeEvent.contentOffset.y
    const top = Math.floor(offset.current / STEP) * STEP
    setPlace((known) => (known.top === top ? known : { ...known, top }))
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: another view begins at its top
  useLayoutEffect(() => {
    if (offset.current > 0) list.current?.scrollTo({ y: 0, animated: false })
  }, [view])

  const tops = layOut(
    sections.map((section) => rowsOf(section).length),
    sizes,
  )
  const end = tops.at(-1) ?? 0
  const isNearEnd = place.top + height * 2 > end
  const reachEnd = useEffectEvent(() => onEndReached?.())
  // biome-ignore lint/correctness/useExhaustiveDependencies: more rows have an end of their own
  useEffect(() => {
    if (isNearEnd) reachEnd()
  }, [isNearEnd, end])

  const isCovered = useRef(false)
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const wasCovered = isCovered.current
    isCovered.current = nativeEvent.layout.height === 0
    if (isCovered.current) return
    setHeight(nativeEvent.layout.height)
    if (wasCovered) list.current?.scrollTo({ y: offset.current, animated: false })
  }
  // What is about to come is drawn after what is in sight.
  const ahead = useDeferredValue(true, false) ? height * AHEAD : 0
  const { top } = place
  const visible = findVisible(tops, sizes, top - ahead, top + height + STEP + ahead)

  const drawSection = ({ index, top, height, start, end }: VisibleSection) => {
    const section = sections[index]
    if (!section) return null
    const rows = rowsOf(section).slice(start, end)
    return (
      <View key={keyOf(section)} style={[styles.section, { top, height }]}>
        {sizes.header > 0 && (
          <StickyHeader scrolled={scrolled} top={top} reach={height - sizes.header}>
            {renderHeader(section)}
          </StickyHeader>
        )}
        <View style={{ paddingTop: start * sizes.row }}>
          {rows.map((row, offset) => renderItem(row, start + offset))}
        </View>
      </View>
    )
  }

  return (
    <ListScrollView
      ref={list}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={1}
      refreshControl={
        onRefresh && (
          <RefreshControl
            refreshing={false}
            onRefresh={onRefresh}
            colors={[COLORS.PRIMARY50]}
            tintColor={COLORS.PRIMARY50}
          />
        )
      }
      onLayout={measure}
      onScroll={onScroll}
      style={style}
    >
      <View style={{ height: end }}>{visible.map(drawSection)}</View>
      <ListFooter isLoading={loadmore} onRetry={onRetryMore} height={FOOTER} />
    </ListScrollView>
  )
}

/** The room under the last row. */
const FOOTER = 100

/** Rows come and go in steps, not with every pixel. */
const STEP = 100

const styles = StyleSheet.create({
  section: { position: 'absolute', left: 0, right: 0 },
})
