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
import {
  ListScrollView,
  RENDER_AHEAD,
  type ScrollEvent,
  StickyHeader,
  useListScroll,
} from './ListScroll'
import {
  findVisibleSections,
  getSectionTops,
  type ListSizes,
  type VisibleSection,
} from './sectionLayout'

interface SectionFlashListProps<Section, Row> {
  sections: readonly Section[]
  getRows: (section: Section) => readonly Row[]
  /** Returns a unique key. */
  getKey: (section: Section) => string
  sizes: ListSizes
  /**
   * Identifies what the list shows, for example the selected filters. When this value changes, the list
   * scrolls to the top.
   */
  view: string
  loadmore?: boolean
  /** Shows a retry button at the end of the list, because the next rows could not be loaded. */
  onRetryMore?: () => void
  style?: StyleProp<ViewStyle>
  renderHeader: (section: Section) => ReactNode
  /** `index` is the position of the row in its section. All rows must have the height that `sizes` specifies. */
  renderItem: (row: Row, index: number) => ReactElement
  onRefresh?: () => void
  onEndReached?: () => void
}

/**
 * A list for thousands of rows. All rows have the same height, so the list can calculate their positions and
 * render only those near the visible area.
 */
export function SectionFlashList<Section, Row>({
  sections,
  getRows,
  getKey,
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
  const [position, setPosition] = useState({ view, top: 0 })
  if (position.view !== view) setPosition({ view, top: 0 })

  const offset = useRef(0)
  const { scrollOffset, onScroll } = useListScroll(({ nativeEvent }: ScrollEvent) => {
    // While another screen covers the list, its height is 0. Ignoring this event keeps the scroll position
    // until the user returns.
    if (nativeEvent.layoutMeasurement.height === 0) return
    offset.current = nativeEvent.contentOffset.y
    const top = Math.floor(offset.current / SCROLL_STEP) * SCROLL_STEP
    setPosition((previous) => (previous.top === top ? previous : { ...previous, top }))
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new view starts at the top
  useLayoutEffect(() => {
    if (offset.current > 0) list.current?.scrollTo({ y: 0, animated: false })
  }, [view])

  const tops = getSectionTops(
    sections.map((section) => getRows(section).length),
    sizes,
  )
  const end = tops.at(-1) ?? 0
  const isNearEnd = position.top + height * 2 > end
  const handleEndReached = useEffectEvent(() => onEndReached?.())
  // biome-ignore lint/correctness/useExhaustiveDependencies: new rows move the end of the list
  useEffect(() => {
    if (isNearEnd) handleEndReached()
  }, [isNearEnd, end])

  const isCovered = useRef(false)
  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const wasCovered = isCovered.current
    isCovered.current = nativeEvent.layout.height === 0
    if (isCovered.current) return
    setHeight(nativeEvent.layout.height)
    if (wasCovered) list.current?.scrollTo({ y: offset.current, animated: false })
  }
  // Renders the visible rows first, and those above and below them afterwards.
  const renderAhead = useDeferredValue(true, false) ? height * RENDER_AHEAD : 0
  const { top } = position
  const visible = findVisibleSections(
    tops,
    sizes,
    top - renderAhead,
    top + height + SCROLL_STEP + renderAhead,
  )

  const renderSection = ({ index, top, height, start, end }: VisibleSection) => {
    const section = sections[index]
    if (!section) return null
    const rows = getRows(section).slice(start, end)
    return (
      <View key={getKey(section)} style={[styles.section, { top, height }]}>
        {sizes.header > 0 && (
          <StickyHeader
            scrollOffset={scrollOffset}
            sectionTop={top}
            maxShift={height - sizes.header}
          >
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
      onLayout={handleLayout}
      onScroll={onScroll}
      style={style}
    >
      <View style={{ height: end }}>{visible.map(renderSection)}</View>
      <ListFooter isLoading={loadmore} onRetry={onRetryMore} height={FOOTER_HEIGHT} />
    </ListScrollView>
  )
}

/** The space below the last row. */
const FOOTER_HEIGHT = 100

/** In pixels. The list updates its rendered rows each time the user has scrolled this far. */
const SCROLL_STEP = 100

const styles = StyleSheet.create({
  section: { position: 'absolute', left: 0, right: 0 },
})
