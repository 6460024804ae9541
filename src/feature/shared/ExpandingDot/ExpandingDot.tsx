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
  /** How far the pages have moved. */
  scrollX: SharedValue<number>
  pageWidth: number
  /** One dot for each entry. */
  data: readonly { key: string; label: string }[]
  /** Small ones stay round: only the colour tells which page is in sight. */
  isSmall?: boolean
  /** For who has nothing to swipe with. */
  onPress: (index: number) => void
  style?: StyleProp<ViewStyle>
}

/** Tells which of several pages is in sight; its dot is stretched. */
export const ExpandingDot = ({
  data,
  isSmall = false,
  onPress,
  style,
  ...place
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
        <Dot index={index} look={isSmall ? SMALL : STRETCHED} {...place} />
      </Touchable>
    ))}
  </View>
)

interface DotLook {
  size: number
  /** Of the page in sight. */
  length: number
  /** Of the others. */
  opacity: number
  color: string
}

const STRETCHED: DotLook = { size: 10, length: 32, opacity: 0.5, color: COLORS.NEUTRAL30 }
const SMALL_SIZE = SPACING.SPACING_8
const SMALL: DotLook = {
  size: SMALL_SIZE,
  length: SMALL_SIZE,
  opacity: 1,
  color: COLORS.NEUTRAL20,
}

interface DotProps extends Pick<ExpandingDotProps, 'scrollX' | 'pageWidth'> {
  index: number
  look: DotLook
}

function Dot({ scrollX, pageWidth, index, look }: DotProps) {
  const { size, length, opacity, color } = look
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
