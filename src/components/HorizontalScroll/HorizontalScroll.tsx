import { useRef, useState } from 'react'
import {
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { normalize } from '@/core/constants/deviceScale'
import { hasMouse } from '@/core/platform/hasMouse'
import { ScrollEdgeButton } from './ScrollEdgeButton'

interface HorizontalScrollProps extends ScrollViewProps {
  /** Whether the row first shows its end, where the newest items are. */
  startsAtEnd?: boolean
  /** Whether touch screens show the scroll buttons too. By default, only mouse users see them. */
  hasButtonsOnTouchScreens?: boolean
  color?: string
  /** Moves the scroll buttons up or down. By default, they are in the middle. */
  buttonsStyle?: StyleProp<ViewStyle>
}

/** A row that scrolls horizontally. Mouse users cannot swipe, so the row has scroll buttons at its ends. */
export function HorizontalScroll({
  startsAtEnd = false,
  hasButtonsOnTouchScreens = false,
  color = COLORS.NEUTRAL0,
  buttonsStyle,
  style,
  children,
  ...rest
}: HorizontalScrollProps) {
  const scroller = useRef<ScrollViewInstance>(null)
  const metrics = useRef({ x: 0, width: 0, length: 0 })
  const [more, setMore] = useState({ left: false, right: false })

  function updateMetrics(changes: Partial<typeof metrics.current>) {
    Object.assign(metrics.current, changes)
    const { x, width, length } = metrics.current
    const left = x > MIN_HIDDEN_WIDTH
    const right = x + width < length - MIN_HIDDEN_WIDTH
    setMore((previous) =>
      previous.left === left && previous.right === right ? previous : { left, right },
    )
  }

  const scrollByHalfWidths = (count: number) => {
    const { x, width } = metrics.current
    scroller.current?.scrollTo({ x: x + (count * width) / 2 })
  }
  const hasButtons = hasButtonsOnTouchScreens || hasMouse()

  return (
    <View style={style}>
      <ScrollView
        {...rest}
        ref={scroller}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => updateMetrics({ x: nativeEvent.contentOffset.x })}
        onLayout={({ nativeEvent }) => updateMetrics({ width: nativeEvent.layout.width })}
        onContentSizeChange={(length) => {
          updateMetrics({ length })
          if (startsAtEnd) scroller.current?.scrollToEnd({ animated: false })
        }}
      >
        {children}
      </ScrollView>
      {hasButtons && (
        <View pointerEvents="box-none" style={[styles.edges, buttonsStyle]}>
          {(['left', 'right'] as const).map(
            (side) =>
              more[side] && (
                <ScrollEdgeButton
                  key={side}
                  side={side}
                  color={color}
                  isMouseOnly={!hasButtonsOnTouchScreens}
                  onPress={() => scrollByHalfWidths(side === 'left' ? -1 : 1)}
                />
              ),
          )}
        </View>
      )}
    </View>
  )
}

/** A scroll button appears only if more than this width is hidden. */
const MIN_HIDDEN_WIDTH = normalize(4)

const styles = StyleSheet.create({
  edges: { position: 'absolute', top: 0, right: 0, left: 0, height: '100%' },
})
