/*
 * Wraps a scroll view and lays a gradient with an arrow over its lower edge. Scrolling, layout and
 * content changes each update one measurement, and together these decide whether the fade is
 * visible.
 */
import { useRef, useState } from 'react'
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'

interface FadingScrollViewProps extends Omit<ScrollViewProps, 'horizontal'> {
  /**
   * Must be a six-digit hex colour, because the gradient appends "00" to make it transparent:
   * "#FFFFFF" becomes "#FFFFFF00".
   */
  color?: string
}

/**
 * A scroll view whose lower edge fades out while there is more content below. Without the fade, users may not
 * notice that they can scroll.
 */
export function FadingScrollView({
  color = COLORS.NEUTRAL0,
  style,
  ...rest
}: FadingScrollViewProps) {
  // A ref, so that scrolling renders again only when `hasMore` changes.
  const metrics = useRef({ y: 0, height: 0, length: 0 })
  const [hasMore, setHasMore] = useState(false)

  function updateMetrics(changes: Partial<typeof metrics.current>) {
    Object.assign(metrics.current, changes)
    const { y, height, length } = metrics.current
    // With a minimum of 8, a height of 400 and a length of 600, the fade disappears once y reaches
    // 192.
    setHasMore(y + height < length - MIN_HIDDEN_HEIGHT)
  }

  // The fade ignores touches, so users can still scroll and press what lies below it.
  return (
    <View style={[styles.place, style]}>
      <ScrollView
        {...rest}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => updateMetrics({ y: nativeEvent.contentOffset.y })}
        onLayout={({ nativeEvent }) => updateMetrics({ height: nativeEvent.layout.height })}
        onContentSizeChange={(_, length) => updateMetrics({ length })}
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

/** The fade appears only if more than this height is hidden. */
const MIN_HIDDEN_HEIGHT = normalize(8)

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
