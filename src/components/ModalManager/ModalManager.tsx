import { type Key, memo, type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { ToastMessage } from '@/components/ToastMessage/ToastMessage'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { BackPressesOfModal, createBackPresses, openModals } from '@/core/platform/backPresses'
import { KeyboardAvoider } from './KeyboardAvoider'
import { ModalLayer } from './ModalLayer'
import { AWAY, ENTER_DURATION, EXIT_DURATION, type ModalAnimation } from './modalAnimations'
import { regainFocus } from './regainFocus'
import { useBesidePress } from './useBesidePress'
import { useMountedUntilGone } from './useMountedUntilGone'

interface ModalManagerProps {
  isVisible: boolean
  /** The name of what opens, for who hears the screen. */
  label: string
  children?: ReactNode
  /** Another one starts the content anew, as for a dialog that follows another one. */
  contentKey?: Key
  /** The modal never closes by itself. */
  onBackdropPress?: () => void
  /**
   * The back button and Escape, unless the content takes them with `useBackPress`; without it they do
   * what a press beside the content does.
   */
  onRequestClose?: () => void
  animationIn?: ModalAnimation
  animationOut?: ModalAnimation
  backdropColor?: string
  avoidKeyboard?: boolean
  /** Called once the modal has finished hiding. */
  onModalHide?: () => void
  /** Places the content in the window. */
  style?: StyleProp<ViewStyle>
}

/** The container of every dialog, popover and panel that lies over the app. */
export function ModalManager({ onModalHide, ...frame }: ModalManagerProps) {
  const isMounted = useMountedUntilGone(frame.isVisible, onModalHide)
  return isMounted ? <ModalFrame {...frame} /> : null
}

function ModalFrame({
  isVisible,
  label,
  children,
  contentKey,
  onBackdropPress,
  onRequestClose = onBackdropPress,
  animationIn = 'fadeInUp',
  animationOut = 'fadeOutDown',
  backdropColor = COLORS.BACK_DROP,
  avoidKeyboard = true,
  style,
}: Omit<ModalManagerProps, 'onModalHide'>) {
  const [backPresses] = useState(createBackPresses)
  // Its owner may be set back to another one before it has left.
  const [backdrop, setBackdrop] = useState(backdropColor)
  if (isVisible && backdrop !== backdropColor) setBackdrop(backdropColor)
  const presence = useSharedValue(0)
  const away = AWAY[isVisible ? animationIn : animationOut]
  const pressBeside = useBesidePress(isVisible, onBackdropPress)

  useEffect(() => {
    const enter = { duration: ENTER_DURATION, easing: Easing.out(Easing.cubic) }
    // Slow at first: what slides out of the window would be gone before it is seen to leave.
    const leave = { duration: EXIT_DURATION, easing: Easing.in(Easing.quad) }
    presence.set(isVisible ? withTiming(1, enter) : withTiming(0, leave))
  }, [isVisible, presence])

  const backdropStyle = useAnimatedStyle(() => ({ opacity: presence.get() }))
  const contentStyle = useAnimatedStyle(() => {
    const absence = 1 - presence.get()
    // At rest the content is no layer of its own, which some browsers draw with a seam.
    if (absence === 0) return { opacity: 1, transform: [] }
    return {
      opacity: 1 - absence * (1 - away.opacity),
      transform: [
        { translateY: absence * away.translateY },
        { scale: 1 - absence * (1 - away.scale) },
      ],
    }
  })

  const goBack = () => {
    if (isVisible && !backPresses.press()) onRequestClose?.()
  }

  const takePress = useEffectEvent(() => {
    goBack()
    return true
  })

  // While it leaves, the press is already for what lies beneath.
  useEffect(() => (isVisible ? openModals.add(() => takePress()) : undefined), [isVisible])

  return (
    <ModalLayer label={label} onRequestClose={goBack}>
      {/* No button: it would be the first thing that the keyboard and a screen reader come to. */}
      <Animated.View
        onStartShouldSetResponder={() => true}
        onResponderRelease={pressBeside}
        style={[StyleSheet.absoluteFill, { backgroundColor: backdrop }, backdropStyle]}
      />
      <KeyboardAvoider enabled={avoidKeyboard} pointerEvents="box-none">
        <Animated.View
          pointerEvents={isVisible ? 'box-none' : 'none'}
          style={[styles.frame, style, contentStyle]}
        >
          <BackPressesOfModal value={backPresses}>
            <LastShown key={contentKey} isVisible={isVisible}>
              {children}
            </LastShown>
          </BackPressesOfModal>
        </Animated.View>
      </KeyboardAvoider>
      {isVisible && <ToastMessage />}
    </ModalLayer>
  )
}

interface LastShownProps {
  isVisible: boolean
  children: ReactNode
}

/** A modal leaves with the content it had: its owner may clear that in the meantime. */
const LastShown = memo(
  ({ children }: LastShownProps) => {
    useEffect(regainFocus, [])
    return children
  },
  (_, next) => !next.isVisible,
)

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'center', margin: SPACING.SPACING_20 },
})
