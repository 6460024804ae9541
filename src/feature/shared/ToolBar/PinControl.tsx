import { StyleSheet, View } from 'react-native'
import { Iconography } from '@/components/Iconography/Iconography'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'

export interface PinStatus {
  /** The screen shows no pin, and can be pinned. */
  available: boolean
  /** The screen shows a pin. */
  hasPinned: boolean
  /** What the screen shows is no longer what was pinned. */
  isChanging?: boolean
  /** Whether there is anything to pin. */
  hasPin: boolean
}

export interface PinControlProps {
  pinStatus: PinStatus
  backgroundColor?: string
  onPressPin?: () => void
  onPressChangePin?: () => void
  onUnPin?: () => void
}

/** Pins what a screen shows, brings its pin up to date or gives it up. */
export function PinControl({
  pinStatus: { available, hasPinned, isChanging, hasPin },
  backgroundColor = COLORS.NEUTRAL0,
  onPressPin,
  onPressChangePin,
  onUnPin,
}: PinControlProps) {
  if (!hasPin) return null
  const button = { ...BUTTON, backgroundColor }

  if (isChanging) {
    return (
      <View>
        <Iconography {...button} name="pin" onPress={onPressChangePin} />
        <View style={styles.dot} />
      </View>
    )
  }
  if (available) return <Iconography {...button} name="pin" onPress={onPressPin} />
  return hasPinned ? <Iconography {...button} name="unpin" onPress={onUnPin} /> : null
}

const SIZE = normalize(35)
const BUTTON = {
  size: SIZE,
  iconSize: normalize(20),
  borderRadius: SIZE / 2,
  iconColor: COLORS.NEUTRAL60,
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: SPACING.SPACING_8,
    height: SPACING.SPACING_8,
    borderRadius: SPACING.SPACING_4,
    backgroundColor: COLORS.DANGER50,
    pointerEvents: 'none',
  },
})
