/*
 * Draws a row of dots that can be pressed, one for each step, over the bottom of its parent. `Dot`
 * divides the shared scroll position by the page width to get a fractional page number, and blends
 * its colour from that. A press only reports the index, so the colours change when the caller
 * moves `progressValue`.
 */
import { StyleSheet, View } from 'react-native'
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { TutorialStep } from '@/core/types/tutorial'
import { DOTS_HEIGHT } from './dotsHeight'

interface PaginationDotProps {
  steps: readonly TutorialStep[]
  /** How far the pages have moved. */
  progressValue: SharedValue<number>
  /**
   * In the same unit as `progressValue`, and above zero, because it is the divisor.
   */
  pageWidth: number
  /** For who has nothing to swipe with. */
  onPress: (index: number) => void
}

/** A dot for each page; the one in sight has its colour. */
export function PaginationDotMemo({ steps, onPress, ...place }: PaginationDotProps) {
  const { t } = useTranslate()

  // With `box-none`, touches beside the dots reach the page under the row.
  return (
    <View pointerEvents="box-none" style={styles.row}>
      {steps.map(({ title }, index) => (
        <Touchable
          // biome-ignore lint/suspicious/noArrayIndexKey: the pages never change places
          key={index}
          accessibilityLabel={t('control.step', {
            number: index + 1,
            total: steps.length,
            title: title ?? '',
          })}
          debounceTime={0}
          onPress={() => onPress(index)}
          style={styles.target}
        >
          <Dot index={index} {...place} />
        </Touchable>
      ))}
    </View>
  )
}

interface DotProps extends Pick<PaginationDotProps, 'progressValue' | 'pageWidth'> {
  index: number
}

function Dot({ progressValue, pageWidth, index }: DotProps) {
  // With a width of 400 and a position of 600, the page number is 1.5, so dots 1 and 2 are both
  // halfway between the two colours. A dot that is a whole page or more away stays neutral.
  const colour = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      progressValue.get() / pageWidth,
      [index - 1, index, index + 1],
      [COLORS.NEUTRAL20, COLORS.PRIMARY70, COLORS.NEUTRAL20],
    ),
  }))
  return <Animated.View style={[styles.dot, colour]} />
}

const SIZE = SPACING.SPACING_8

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    height: DOTS_HEIGHT,
  },
  target: { justifyContent: 'center', paddingHorizontal: SPACING.SPACING_8 },
  dot: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
})
