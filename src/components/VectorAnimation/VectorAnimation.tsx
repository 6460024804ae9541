/*
 * Draws each layer of a vector source as its own SVG and lets Reanimated's CSS animations move the
 * layers. All layers fill the same box and share one duration, so they stay in step while each has
 * its own keyframes, origin, timing and phase.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import type {
  AnimatedLayer,
  VectorAnimationSource,
} from '@/core/assets/animations/vectorAnimationSource'

interface VectorAnimationProps {
  source: VectorAnimationSource
  speed?: number
  style?: StyleProp<ViewStyle>
}

/** Plays a vector animation in a loop. The animation is scaled to the size in `style`. */
export function VectorAnimation({ source, speed = 1, style }: VectorAnimationProps) {
  const { width, height, layers } = source
  // A speed of 2 halves the duration of a loop. A speed of 0 would give no finite duration.
  const duration = source.duration / speed

  // The origin is given in the units of the drawing and becomes a percentage, so it holds at any
  // rendered size: x = 30 in a width of 120 gives 25%. The negative delay starts a layer partway
  // through its loop: a phase of 0.25 with a duration of 2000 gives -500, so the first quarter is
  // skipped.
  const getLayerAnimation = ({
    keyframes,
    origin = [width / 2, height / 2],
    timing,
    phase = 0,
  }: AnimatedLayer) => ({
    transformOrigin: `${(origin[0] / width) * 100}% ${(origin[1] / height) * 100}%`,
    animationName: keyframes,
    animationDuration: duration,
    animationDelay: -phase * duration,
    animationTimingFunction: timing ?? 'linear',
    animationIterationCount: 'infinite' as const,
  })

  return (
    <View style={[styles.box, style]} aria-hidden>
      <View style={[styles.drawing, { aspectRatio: width / height }]}>
        {layers.map((layer, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the order of the layers never changes
          <Animated.View key={index} style={[StyleSheet.absoluteFill, getLayerAnimation(layer)]}>
            <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
              {layer.paths.map((path) => (
                <Path key={path.d} {...path} />
              ))}
            </Svg>
          </Animated.View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  drawing: { maxWidth: '100%', height: '100%' },
})
