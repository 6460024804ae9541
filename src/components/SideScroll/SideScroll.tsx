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
import { MoreAside } from './MoreAside'

interface SideScrollProps extends ScrollViewProps {
  /** What is new stands at the end, which shows first. */
  startsAtEnd?: boolean
  /** What is cut at the edge looks whole: everybody is told that there is more. */
  marksMore?: boolean
  /** What lies behind the row. */
  color?: string
  /** Where in the row's height the buttons stand, unless in the middle. */
  edges?: StyleProp<ViewStyle>
}

/** A row that may be longer than its place. A mouse, which cannot swipe, moves it with buttons at its edges. */
export function SideScroll({
  startsAtEnd = false,
  marksMore = false,
  color = COLORS.NEUTRAL0,
  edges,
  style,
  children,
  ...rest
}: SideScrollProps) {
  const scroller = useRef<ScrollViewInstance>(null)
  const place = useRef({ x: 0, width: 0, length: 0 })
  const [more, setMore] = useState({ left: false, right: false })

  function measure(measured: Partial<typeof place.current>) {
    Object.assign(place.current, measured)
    const { x, width, length } = place.current
    const left = x > EDGE
    const right = x + width < length - EDGE
    setMore((before) => (before.left === left && before.right === right ? before : { left, right }))
  }

  const move = (pages: number) => {
    const { x, width } = place.current
    scroller.current?.scrollTo({ x: x + (pages * width) / 2 })
  }
  const hasButtons = marksMore || hasMouse()

  return (
    <View style={style}>
      <ScrollView
        {...rest}
        ref={scroller}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => measure({ x: nativeEvent.contentOffset.x })}
        onLayout={({ nativeEvent }) => measure({ width: nativeEvent.layout.width })}
        onContentSizeChange={(length) => {
          measure({ length })
          if (startsAtEnd) scroller.current?.scrollToEnd({ animated: false })
        }}
      >
        {children}
      </ScrollView>
      {hasButtons && (
        <View pointerEvents="box-none" style={[styles.edges, edges]}>
          {(['left', 'right'] as const).map(
            (side) =>
              more[side] && (
                <MoreAside
                  key={side}
                  side={side}
                  color={color}
                  isForMouse={!marksMore}
                  onPress={() => move(side === 'left' ? -1 : 1)}
                />
              ),
          )}
        </View>
      )}
    </View>
  )
}

/** Less than that hides nothing. */
const EDGE = normalize(4)

const styles = StyleSheet.create({
  edges: { position: 'absolute', top: 0, right: 0, left: 0, height: '100%' },
})
