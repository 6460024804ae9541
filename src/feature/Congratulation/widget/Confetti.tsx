/*
 * Lets 28 coloured pieces fall once over the area of the parent. Each piece joins the shared fall
 * animation with its own colour, column, delay and duration, all computed once when the module
 * loads.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated'
import { COLORS, normalize, SCREEN_HEIGHT } from '@/core/constants'
import { isMotionReduced } from '@/core/platform/reducedMotion'

/**
 * The piece index picks from this list in a cycle, so piece 7 has the colour of piece 0 again.
 */
const { ACCENT1, ACCENT2, ACCENT3, ACCENT4, INFO50, PRIMARY60, WARNING50 } = COLORS
const PIECE_COLORS = [ACCENT2, WARNING50, ACCENT3, ACCENT1, INFO50, PRIMARY60, ACCENT4]

/** Spreads positions and start times evenly. With random values, pieces could overlap. */
const PIECES = Array.from({ length: 28 }, (_, index) => ({
  backgroundColor: PIECE_COLORS[index % PIECE_COLORS.length],
  left: `${(index * 37) % 100}%` as const,
  animationDelay: (index * 530) % 1500,
  animationDuration: 2200 + ((index * 310) % 1200),
}))

/** Drops confetti once. Renders nothing if the user prefers reduced motion. */
export function Confetti() {
  if (isMotionReduced) return null

  return (
    <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill}>
      {PIECES.map((piece) => (
        <Animated.View key={piece.left} style={[styles.piece, falling, piece]} />
      ))}
    </View>
  )
}

/**
 * Filling in both directions keeps a piece above the top edge during its delay and below the
 * bottom after its fall.
 */
const falling: CSSAnimationProperties = {
  animationName: {
    from: { transform: [{ translateY: 0 }, { rotate: '0deg' }] },
    to: { transform: [{ translateY: SCREEN_HEIGHT + normalize(40) }, { rotate: '500deg' }] },
  },
  animationTimingFunction: 'ease-in',
  animationFillMode: 'both',
}

/**
 * A piece starts at -20 and travels the screen height plus 40, so it ends 20 below the screen.
 */
const styles = StyleSheet.create({
  piece: {
    position: 'absolute',
    top: normalize(-20),
    width: normalize(18),
    height: normalize(8),
    borderRadius: normalize(4),
  },
})
