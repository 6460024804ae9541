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
import { hiddenContentProps } from '@/components/StepPager/hiddenContentProps'
import { COLORS, CONTAINER_SIZE, normalize, pxScale, SPACING } from '@/core/constants'
import { useEscapeKey } from '@/core/platform/useEscapeKey'

interface TabletPanelProps {
  isOpen: boolean
  /** The edge of the window next to the panel. */
  side: 'left' | 'right'
  /**
   * The distance from the edge in `side` to the centre of the button that opens the panel. The
   * panel's arrow points to the button.
   */
  buttonOffset: number
  arrowColor: string
  /**
   * The content is mounted when the panel opens for the first time. It keeps its state while the
   * panel is closed.
   */
  children: ReactNode
}

/** On a tablet, a panel below the header of the home screen. It has its own stack of screens. */
export function TabletPanel({
  isOpen,
  side,
  buttonOffset,
  arrowColor,
  children,
}: TabletPanelProps) {
  const { top } = useSafeAreaInsets()
  const tabBarHeight = useBottomTabBarHeight()
  const [hasBeenOpen, setHasBeenOpen] = useState(isOpen)
  if (isOpen && !hasBeenOpen) setHasBeenOpen(true)
  const visibility = useSharedValue(0)
  useEscapeKey(isOpen)

  useEffect(() => {
    visibility.set(withSpring(isOpen ? 1 : 0, SPRING))
  }, [isOpen, visibility])

  const animatedStyle = useAnimatedStyle(() => {
    const visible = visibility.get()
    return {
      display: visible === 0 ? 'none' : 'flex',
      opacity: visible,
      transform: [{ translateY: (visible - 1) * SPACING.SPACING_16 }],
    }
  })

  return (
    <Animated.View
      pointerEvents="box-none"
      // The closing panel is visible until the animation ends, but the user must not be able to use
      // it.
      {...(!isOpen && hiddenContentProps)}
      style={[
        styles.frame,
        { [side]: EDGE_MARGIN, top: top + CONTAINER_SIZE.HEADER_HEIGHT, bottom: tabBarHeight },
        animatedStyle,
      ]}
    >
      <View
        style={[
          styles.arrow,
          side === 'right' && styles.fromRight,
          { [side]: buttonOffset - EDGE_MARGIN - ARROW_SIZE, borderBottomColor: arrowColor },
        ]}
      />
      <View style={styles.card}>
        <SafeAreaInsetsContext value={NO_INSETS}>
          <SafeAreaFrameContext value={SCREEN_FRAME}>
            {hasBeenOpen && children}
          </SafeAreaFrameContext>
        </SafeAreaInsetsContext>
      </View>
    </Animated.View>
  )
}

const SPRING = { damping: 500, stiffness: 1000, mass: 3, overshootClamping: true }

const WIDTH = normalize(STACK_PROVIDER_WIDTH)
const HEIGHT = pxScale.hp(633)
const EDGE_MARGIN = normalize(32)
const ARROW_SIZE = normalize(16)

/** The screens in the panel use the panel's size as the size of the window. */
const SCREEN_FRAME = { x: 0, y: 0, width: WIDTH, height: HEIGHT }
const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 }

const styles = StyleSheet.create({
  frame: { position: 'absolute', width: WIDTH },
  arrow: {
    width: 0,
    borderWidth: ARROW_SIZE,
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
