/*
 * Shows one picture in a full-screen modal and lets gestures zoom and move it. The gestures write
 * to shared values for scale and position, and an animated style turns these into a transform
 * without rendering the component again. The close button lies outside the gesture area, so it
 * keeps its place and size while the picture moves.
 */
import { Image } from 'expo-image'
import { StyleSheet } from 'react-native'
import {
  GestureDetector,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Iconography } from '@/components/Iconography/Iconography'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'

interface ImageViewerProps {
  isVisible: boolean
  uri: string
  close: () => void
}

/** Shows a picture in full screen. */
export function ImageViewer({ isVisible, uri, close }: ImageViewerProps) {
  const { t } = useTranslate()

  return (
    <ModalManager
      isVisible={isVisible}
      label={t('imagePicker.viewAvatar')}
      animationIn="fadeIn"
      animationOut="fadeOut"
      backdropColor={COLORS.DARK_BLACK}
      onBackdropPress={close}
      style={styles.frame}
    >
      <ZoomableImage uri={uri} close={close} />
    </ModalManager>
  )
}

/**
 * The scale that a double tap zooms to.
 */
const ZOOM = 2.5

/** Users can zoom the picture by a double tap or a pinch, and then drag it. */
function ZoomableImage({ uri, close }: Omit<ImageViewerProps, 'isVisible'>) {
  const insets = useSafeAreaInsets()
  const scale = useSharedValue(1)
  // The scale at the start of the current pinch.
  const startScale = useSharedValue(1)
  const x = useSharedValue(0)
  const y = useSharedValue(0)

  // Animates to a scale. At 1 or below, it also moves the picture back to the centre, because it
  // cannot be dragged at that size.
  const zoomTo = (value: number) => {
    'worklet'
    scale.set(withTiming(value))
    if (value > 1) return
    x.set(withTiming(0))
    y.set(withTiming(0))
  }
  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    // Any enlarged picture returns to its normal size, so after a pinch to 1.8 a double tap goes
    // to 1 and not to 2.5.
    onActivate: () => zoomTo(scale.get() > 1 ? 1 : ZOOM),
  })
  const pinch = usePinchGesture({
    onActivate: () => startScale.set(scale.get()),
    // The event reports the scale relative to the start of the pinch. A pinch by 1.5 on a picture
    // at 2 gives 3.
    onUpdate: (event) => scale.set(startScale.get() * event.scale),
    onDeactivate: () => {
      // The picture may shrink below its normal size during the pinch and returns to it when the
      // fingers lift.
      if (scale.get() < 1) zoomTo(1)
    },
  })
  const pan = usePanGesture({
    onUpdate: (event) => {
      if (scale.get() <= 1) return
      // The event gives the distance since the last update, so it is added to the current
      // position.
      x.set(x.get() + event.changeX)
      y.set(y.get() + event.changeY)
    },
  })
  const gestures = useSimultaneousGestures(doubleTap, pinch, pan)
  // Moving comes before scaling in the list, so a drag of 10 moves the picture by 10 at any zoom.
  // In the reverse order, it would move by 25 at a scale of 2.5.
  const zoomed = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }))

  return (
    <>
      <GestureDetector gesture={gestures}>
        <Animated.View style={[styles.frame, zoomed]}>
          <Image accessibilityLabel="" source={uri} contentFit="contain" style={styles.frame} />
        </Animated.View>
      </GestureDetector>
      <Iconography
        name="close"
        onPress={close}
        style={[styles.close, { top: insets.top + SPACING.SPACING_16 }]}
      />
    </>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1, margin: 0 },
  close: { position: 'absolute', right: SPACING.SPACING_16 },
})
