/*
 * Draws a small label with the shortened amount over a pressed bar, and an arrow that points down
 * at it. The box around the label is centred on the bar and then pushed back inside the given
 * width, while the arrow keeps to the middle of the bar. Touches pass through, so the label does
 * not block the bars below it.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated'
import type { Bar } from '@/components/BarChart/barLayout'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { formatNumber, numberLocale } from '@/core/money/numberFormat'
import { useTranslate } from '@/core/translation/useTranslate'

interface BarBubbleProps {
  bar: Bar
  amount: number
  /** Of the place that the bubble has to stay in. */
  width: number
}

/** The amount of a pressed bar, above it. */
export function BarBubble({ bar, amount, width }: BarBubbleProps) {
  const { i18n } = useTranslate()
  const middle = bar.x + bar.width / 2
  const wanted = middle - ROOM / 2
  // With `ROOM` at 64 and a width of 300, a bar with its middle at 10 wants -22 and gets 0.
  // `Math.max` is applied last, so the left edge wins where the width is smaller than `ROOM`.
  const left = Math.max(Math.min(wanted, width - ROOM), 0)
  // A shifted box no longer has the bar at its middle, so the text moves to the side of the bar: 0
  // > -22 gives 'flex-start'.
  const alignItems = left === wanted ? 'center' : left > wanted ? 'flex-start' : 'flex-end'

  return (
    <Animated.View
      pointerEvents="none"
      style={[styles.room, appear, { left, top: bar.y - HEIGHT - ARROW, alignItems }]}
    >
      <View style={[styles.arrow, { left: middle - left - ARROW / 2 }]} />
      <View style={styles.bubble}>
        <Text type="caption" light>
          {formatNumber(amount, '0,0[.]0a', numberLocale(i18n.language))}
        </Text>
      </View>
    </Animated.View>
  )
}

/** For the longest text, such as "123.4M". */
const ROOM = normalize(64)
const HEIGHT = normalize(22)
const ARROW = normalize(8)

/**
 * Without a `to`, the animation ends at the view's own style. It plays on mount.
 */
const appear: CSSAnimationProperties = {
  animationName: { from: { opacity: 0, transform: [{ translateY: 4 }] } },
  animationDuration: 150,
  animationTimingFunction: 'ease-out',
}

const styles = StyleSheet.create({
  room: { position: 'absolute', width: ROOM, height: HEIGHT },
  bubble: {
    height: HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: SPACING.SPACING_8,
    borderRadius: SPACING.SPACING_6,
    backgroundColor: COLORS.NEUTRAL100,
  },
  arrow: {
    position: 'absolute',
    top: HEIGHT - ARROW / 2 - 1,
    width: ARROW,
    height: ARROW,
    backgroundColor: COLORS.NEUTRAL100,
    transform: [{ rotate: '45deg' }],
  },
})
