import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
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
  scrollX: SharedValue<number>
  pageWidth: number
  /** The pages, each with a label that screen readers announce for its dot. */
  data: readonly { key: string; label: string }[]
  /** Whether to show small dots. They all have the same width, and only their colour changes. */
  isSmall?: boolean
  /**
   * Called with the index of the pressed dot, so that users who cannot swipe can change the page.
   */
  onPress: (index: number) => void
  style?: StyleProp<ViewStyle>
}

/** A row of dots, one for each page. The dot of the current page is wider than the others. */
export const ExpandingDot = ({
  data,
  isSmall = false,
  onPress,
  style,
  ...scrollPosition
}: ExpandingDotProps) => (
  <View pointerEvents="box-none" style={[styles.row, style]}>
    {data.map(({ key, label }, index) => (
      <Touchable
        key={key}
        accessibilityLabel={label}
        debounceTime={0}
        onPress={() => onPress(index)}
        style={[styles.target, isSmall && styles.smallTarget]}
      >
        <Dot index={index} dotStyle={isSmall ? SMALL_DOT : LARGE_DOT} {...scrollPosition} />
      </Touchable>
    ))}
  </View>
)

interface DotStyle {
  size: number
  /** The width of the current page's dot. */
  length: number
  /** The opacity of the other dots. */
  opacity: number
  color: string
}

const LARGE_DOT: DotStyle = { size: 10, length: 32, opacity: 0.5, color: COLORS.NEUTRAL30 }
const SMALL_SIZE = SPACING.SPACING_8
const SMALL_DOT: DotStyle = {
  size: SMALL_SIZE,
  length: SMALL_SIZE,
  opacity: 1,
  color: COLORS.NEUTRAL20,
}

interface DotProps extends Pick<ExpandingDotProps, 'scrollX' | 'pageWidth'> {
  index: number
  dotStyle: DotStyle
}

function Dot({ scrollX, pageWidth, index, dotStyle }: DotProps) {
  const { size, length, opacity, color } = dotStyle
  const style = useAnimatedStyle(() => {
    const distance = Math.min(Math.abs(scrollX.get() / pageWidth - index), 1)
    return {
      width: interpolate(distance, [0, 1], [length, size], Extrapolation.CLAMP),
      opacity: interpolate(distance, [0, 1], [1, opacity], Extrapolation.CLAMP),
      backgroundColor: interpolateColor(distance, [0, 1], [COLORS.PRIMARY70, color]),
    }
  })
  return <Animated.View style={[{ height: size, borderRadius: size / 2 }, style]} />
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  target: {
    justifyContent: 'center',
    paddingVertical: SPACING.SPACING_10,
    paddingHorizontal: SPACING.SPACING_10 / 2,
  },
  smallTarget: { paddingHorizontal: SPACING.SPACING_8 },
})
