import { StyleSheet, View } from 'react-native'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { IconButtonToolbar } from './IconButtonToolbar'

interface PinStatus {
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
  backgroundColor,
  onPressPin,
  onPressChangePin,
  onUnPin,
}: PinControlProps) {
  const { t } = useTranslate()
  if (!hasPin) return null
  const look = { backgroundColor }

  if (isChanging) {
    return (
      <View>
        <IconButtonToolbar
          {...look}
          name="pin"
          accessibilityLabel={t('pinPage.editPinedPage')}
          onPress={onPressChangePin}
        />
        <View style={styles.dot} />
      </View>
    )
  }
  if (available) return <IconButtonToolbar {...look} name="pin" onPress={onPressPin} />
  return hasPinned ? <IconButtonToolbar {...look} name="unpin" onPress={onUnPin} /> : null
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
