/*
 * Places a small amount label above a chart bar, with an arrow pointing at the bar. An invisible
 * box of fixed width is positioned first and kept within the chart; the bubble is then aligned
 * inside it, and the arrow is offset to stay over the bar's centre.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated'
import type { Bar } from '@/components/BarChart/barLayout'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { formatNumber, getNumberLocale } from '@/core/money/numberFormat'
import { useTranslate } from '@/core/translation/useTranslate'

interface BarAmountBubbleProps {
  bar: Bar
  amount: number
  /** The width of the chart. The bubble stays inside it. */
  width: number
}

/** A bubble with the amount of the selected bar. */
export function BarAmountBubble({ bar, amount, width }: BarAmountBubbleProps) {
  const { i18n } = useTranslate()
  const barCenter = bar.x + bar.width / 2
  const centeredLeft = barCenter - MAX_WIDTH / 2
  // Zero is applied last, so it wins if the chart is narrower than the box. With a box of 64, a
  // chart of 300 and a bar centre of 290, the centred position 258 is reduced to 236.
  const left = Math.max(Math.min(centeredLeft, width - MAX_WIDTH), 0)
  // A box that was moved aligns the bubble to the edge it was moved from: 236 is less than 258, so
  // the bubble sits at the right end, nearest to its bar.
  const alignItems =
    left === centeredLeft ? 'center' : left > centeredLeft ? 'flex-start' : 'flex-end'

  // The arrow is positioned relative to the box, so left is subtracted from the bar's centre.
  // Ignoring pointer events lets touches reach the chart below.
  return (
    <Animated.View
      pointerEvents="none"
      style={[styles.room, appear, { left, top: bar.y - BUBBLE_HEIGHT - ARROW_SIZE, alignItems }]}
    >
      <View style={[styles.arrow, { left: barCenter - left - ARROW_SIZE / 2 }]} />
      <View style={styles.bubble}>
        <Text type="caption" light>
          {formatNumber(amount, '0,0[.]0a', getNumberLocale(i18n.language))}
        </Text>
      </View>
    </Animated.View>
  )
}

/** Wide enough for the longest text, such as "123.4M". */
const MAX_WIDTH = normalize(64)
const BUBBLE_HEIGHT = normalize(22)
const ARROW_SIZE = normalize(8)

/**
 * Only the start is given, so the animation ends at the element's normal style.
 */
const appear: CSSAnimationProperties = {
  animationName: { from: { opacity: 0, transform: [{ translateY: 4 }] } },
  animationDuration: 150,
  animationTimingFunction: 'ease-out',
}

const styles = StyleSheet.create({
  room: { position: 'absolute', width: MAX_WIDTH, height: BUBBLE_HEIGHT },
  bubble: {
    height: BUBBLE_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: SPACING.SPACING_8,
    borderRadius: SPACING.SPACING_6,
    backgroundColor: COLORS.NEUTRAL100,
  },
  arrow: {
    position: 'absolute',
    top: BUBBLE_HEIGHT - ARROW_SIZE / 2 - 1,
    width: ARROW_SIZE,
    height: ARROW_SIZE,
    backgroundColor: COLORS.NEUTRAL100,
    transform: [{ rotate: '45deg' }],
  },
})
