import { useRef, useState } from 'react'
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'

interface PageScrollProps extends Omit<ScrollViewProps, 'horizontal'> {
  /** What lies behind the content, into which that fades. */
  color?: string
}

/**
 * A page that may be higher than its place. Where it is cut, it may look whole: as long as there is more
 * below, it fades there.
 */
export function PageScroll({ color = COLORS.NEUTRAL0, style, ...rest }: PageScrollProps) {
  const place = useRef({ y: 0, height: 0, length: 0 })
  const [hasMore, setHasMore] = useState(false)

  function measure(measured: Partial<typeof place.current>) {
    Object.assign(place.current, measured)
    const { y, height, length } = place.current
    setHasMore(y + height < length - EDGE)
  }

  return (
    <View style={[styles.place, style]}>
      <ScrollView
        {...rest}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => measure({ y: nativeEvent.contentOffset.y })}
        onLayout={({ nativeEvent }) => measure({ height: nativeEvent.layout.height })}
        onContentSizeChange={(_, length) => measure({ length })}
      />
      {hasMore && (
        <View
          aria-hidden
          pointerEvents="none"
          style={[
            styles.fade,
            { backgroundImage: `linear-gradient(to bottom, ${color}00, ${color} 80%)` },
          ]}
        >
          <Icon name="chevron_down" size={normalize(16)} color={COLORS.NEUTRAL60} />
        </View>
      )}
    </View>
  )
}

/** Less than that hides nothing. */
const EDGE = normalize(8)

const styles = StyleSheet.create({
  place: { flexShrink: 1 },
  fade: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: SPACING.SPACING_40,
  },
})
