import { useBottomTabBarHeight } from '@react-navigation/bottom-tabs'
import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import {
  SafeAreaFrameContext,
  SafeAreaInsetsContext,
  useSafeAreaInsets,
} from 'react-native-safe-area-context'
import { STACK_PROVIDER_WIDTH } from '@/components/StackHeader/panelSize'
import { outOfReach } from '@/components/StepPager/outOfReach'
import { COLORS, CONTAINER_SIZE, normalize, pxScale, SPACING } from '@/core/constants'
import { useEscape } from '@/core/platform/useEscape'

interface StackPanelProps {
  isOpen: boolean
  /** The edge of the window that it stands at. */
  side: 'left' | 'right'
  /** Where the button stands that it belongs to, from that edge to the button's middle. */
  button: number
  arrowColor: string
  /** Drawn from the first opening on; what it has come to is there again at the next one. */
  children: ReactNode
}

/** A card under the app bar of a tablet's home, which holds a stack of screens. */
export function StackPanel({ isOpen, side, button, arrowColor, children }: StackPanelProps) {
  const { top } = useSafeAreaInsets()
  const tabBarHeight = useBottomTabBarHeight()
  const [hasBeenOpen, setHasBeenOpen] = useState(isOpen)
  if (isOpen && !hasBeenOpen) setHasBeenOpen(true)
  const presence = useSharedValue(0)
  useEscape(isOpen)

  useEffect(() => {
    presence.set(withSpring(isOpen ? 1 : 0, SPRING))
  }, [isOpen, presence])

  const motion = useAnimatedStyle(() => {
    const present = presence.get()
    return {
      display: present === 0 ? 'none' : 'flex',
      opacity: present,
      transform: [{ translateY: (present - 1) * SPACING.SPACING_16 }],
    }
  })

  return (
    <Animated.View
      pointerEvents="box-none"
      // On its way out it may still be seen.
      {...(!isOpen && outOfReach)}
      style={[
        styles.frame,
        { [side]: EDGE, top: top + CONTAINER_SIZE.HEADER_HEIGHT, bottom: tabBarHeight },
        motion,
      ]}
    >
      <View
        style={[
          styles.arrow,
          side === 'right' && styles.fromRight,
          { [side]: button - EDGE - ARROW, borderBottomColor: arrowColor },
        ]}
      />
      <View style={styles.card}>
        <SafeAreaInsetsContext value={NO_INSETS}>
          <SafeAreaFrameContext value={FRAME}>{hasBeenOpen && children}</SafeAreaFrameContext>
        </SafeAreaInsetsContext>
      </View>
    </Animated.View>
  )
}

const SPRING = { damping: 500, stiffness: 1000, mass: 3, overshootClamping: true }

const WIDTH = normalize(STACK_PROVIDER_WIDTH)
const HEIGHT = pxScale.hp(633)
const EDGE = normalize(32)
const ARROW = normalize(16)

/** To the screens inside, the card is the window. */
const FRAME = { x: 0, y: 0, width: WIDTH, height: HEIGHT }
const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 }

const styles = StyleSheet.create({
  frame: { position: 'absolute', width: WIDTH },
  arrow: {
    width: 0,
    borderWidth: ARROW,
    borderTopWidth: 0,
    borderColor: COLORS.TRANSPARENT,
  },
  fromRight: { alignSelf: 'flex-end' },
  card: {
    flex: 1,
    overflow: 'hidden',
    maxHeight: HEIGHT,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL10,
    boxShadow: '0 8px 32px rgba(31, 41, 51, 0.24)',
  },
})
