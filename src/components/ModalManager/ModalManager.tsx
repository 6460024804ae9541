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
import {
  createBackHandlers,
  ModalBackHandlersContext,
  modalBackHandlers,
} from '@/core/platform/backHandlers'
import { KeyboardAvoider } from './KeyboardAvoider'
import { ModalLayer } from './ModalLayer'
import {
  ENTER_DURATION,
  EXIT_DURATION,
  HIDDEN_STATES,
  type ModalAnimation,
} from './modalAnimations'
import { restoreModalFocus } from './restoreModalFocus'
import { useDelayedUnmount } from './useDelayedUnmount'
import { useOutsidePress } from './useOutsidePress'

interface ModalManagerProps {
  isVisible: boolean
  /** Screen readers announce this name when the modal opens. */
  label: string
  children?: ReactNode
  /** A new key resets the content, for example when a second dialog replaces the first. */
  contentKey?: Key
  /** Called when the user presses outside the content. The caller must then hide the modal. */
  onBackdropPress?: () => void
  /**
   * Called when the user presses Escape or the device's back button. Defaults to `onBackdropPress`. The
   * content can override it with `useBackPress`.
   */
  onRequestClose?: () => void
  animationIn?: ModalAnimation
  animationOut?: ModalAnimation
  backdropColor?: string
  avoidKeyboard?: boolean
  onModalHide?: () => void
  /** The style of the window around the content. */
  style?: StyleProp<ViewStyle>
}

/** Shows its content above the app. All dialogs, popovers and sheets use this component. */
export function ModalManager({ onModalHide, ...frame }: ModalManagerProps) {
  const isMounted = useDelayedUnmount(frame.isVisible, onModalHide)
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
  const [backPresses] = useState(createBackHandlers)
  // Keeps the colour while the modal closes, because the parent may already pass the colour of the next one.
  const [backdrop, setBackdrop] = useState(backdropColor)
  if (isVisible && backdrop !== backdropColor) setBackdrop(backdropColor)
  const visibility = useSharedValue(0)
  const hiddenState = HIDDEN_STATES[isVisible ? animationIn : animationOut]
  const handleOutsidePress = useOutsidePress(isVisible, onBackdropPress)

  useEffect(() => {
    const enter = { duration: ENTER_DURATION, easing: Easing.out(Easing.cubic) }
    // Starts slowly, because users would not notice content that slides out too fast.
    const leave = { duration: EXIT_DURATION, easing: Easing.in(Easing.quad) }
    visibility.set(isVisible ? withTiming(1, enter) : withTiming(0, leave))
  }, [isVisible, visibility])

  const backdropStyle = useAnimatedStyle(() => ({ opacity: visibility.get() }))
  const contentStyle = useAnimatedStyle(() => {
    const distance = 1 - visibility.get()
    // Removes the transform at the end of the animation, because some browsers draw a thin line around
    // transformed elements.
    if (distance === 0) return { opacity: 1, transform: [] }
    return {
      opacity: 1 - distance * (1 - hiddenState.opacity),
      transform: [
        { translateY: distance * hiddenState.translateY },
        { scale: 1 - distance * (1 - hiddenState.scale) },
      ],
    }
  })

  const goBack = () => {
    if (isVisible && !backPresses.press()) onRequestClose?.()
  }

  const handleBackPress = useEffectEvent(() => {
    goBack()
    return true
  })

  // Removes the handler as soon as the modal starts to close. From then on, the back button applies to the
  // screen below.
  useEffect(
    () => (isVisible ? modalBackHandlers.add(() => handleBackPress()) : undefined),
    [isVisible],
  )

  return (
    <ModalLayer label={label} onRequestClose={goBack}>
      {/* This is not a button, because keyboard and screen reader users would reach it before the content. */}
      <Animated.View
        onStartShouldSetResponder={() => true}
        onResponderRelease={handleOutsidePress}
        style={[StyleSheet.absoluteFill, { backgroundColor: backdrop }, backdropStyle]}
      />
      <KeyboardAvoider enabled={avoidKeyboard} pointerEvents="box-none">
        <Animated.View
          pointerEvents={isVisible ? 'box-none' : 'none'}
          style={[styles.frame, style, contentStyle]}
        >
          <ModalBackHandlersContext value={backPresses}>
            <LastVisibleContent key={contentKey} isVisible={isVisible}>
              {children}
            </LastVisibleContent>
          </ModalBackHandlersContext>
        </Animated.View>
      </KeyboardAvoider>
      {isVisible && <ToastMessage />}
    </ModalLayer>
  )
}

interface LastVisibleContentProps {
  isVisible: boolean
  children: ReactNode
}

/** Renders the last content until the modal has disappeared, because the parent may already have cleared it. */
const LastVisibleContent = memo(
  ({ children }: LastVisibleContentProps) => {
    useEffect(restoreModalFocus, [])
    return children
  },
  (_, next) => !next.isVisible,
)

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'center', margin: SPACING.SPACING_20 },
})
