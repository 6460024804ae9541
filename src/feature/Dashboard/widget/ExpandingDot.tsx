/*
 * Draws a row of pressable dots whose width, opacity and colour follow a shared scroll offset. The
 * parent owns the offset and the page width, and each dot compares them with its own index in an
 * animated style, so a swipe restyles the dots without a React render. A press only reports the
 * index; the parent has to do the scrolling.
 */
import { StyleSheet, View } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'

interface ExpandingDotProps {
  /** How far the pages have moved. */
  scrollX: SharedValue<number>
  pageWidth: number
  /** One dot for each entry. */
  data: readonly { key: string; label: string }[]
  /** For who has nothing to swipe with. */
  onPress: (index: number) => void
}

/** Tells which of several pages is in sight; its dot is stretched. */
export const ExpandingDot = ({ data, onPress, ...place }: ExpandingDotProps) => (
  <View style={styles.row}>
    {data.map(({ key, label }, index) => (
      <Touchable
        key={key}
        accessibilityLabel={label}
        debounceTime={0}
        onPress={() => onPress(index)}
        style={styles.target}
      >
        <Dot index={index} {...place} />
      </Touchable>
    ))}
  </View>
)

interface DotProps extends Pick<ExpandingDotProps, 'scrollX' | 'pageWidth'> {
  index: number
}

function Dot({ scrollX, pageWidth, index }: DotProps) {
  const style = useAnimatedStyle(() => {
    // Distance to this dot's page, counted in pages and capped at 1. With pages 400 wide and an
    // offset of 100, dot 0 gets 0.25 and a width of 32 - 0.25 * 22 = 26.5, while dot 1 gets 0.75
    // and 15.5. The two widths always add up to 42 between neighbours, so the row keeps its
    // length.
    const distance = Math.min(Math.abs(scrollX.get() / pageWidth - index), 1)
    return {
      width: interpolate(distance, [0, 1], [STRETCHED, SIZE], Extrapolation.CLAMP),
      opacity: interpolate(distance, [0, 1], [1, 0.5], Extrapolation.CLAMP),
      backgroundColor: interpolateColor(distance, [0, 1], [COLORS.PRIMARY70, COLORS.NEUTRAL30]),
    }
  })
  return <Animated.View style={[styles.dot, style]} />
}

const SIZE = 10
const STRETCHED = 32

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  target: { paddingVertical: SPACING.SPACING_10, paddingHorizontal: SPACING.SPACING_10 / 2 },
  dot: { height: SIZE, borderRadius: SIZE / 2 },
})
