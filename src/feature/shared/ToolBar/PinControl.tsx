import { StyleSheet, View } from 'react-native'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { IconButtonToolbar } from './IconButtonToolbar'

interface PinStatus {
  /** Whether the screen can be pinned. */
  available: boolean
  /** Whether the screen shows a pinned page. */
  hasPinned: boolean
  /** Whether the filters or the order differ from the pinned page. */
  isChanging?: boolean
  hasPin: boolean
}

export interface PinControlProps {
  pinStatus: PinStatus
  backgroundColor?: string
  onPressPin?: () => void
  onPressChangePin?: () => void
  onUnPin?: () => void
}

/** A button that pins the current screen, or updates or removes its pin. */
export function PinControl({
  pinStatus: { available, hasPinned, isChanging, hasPin },
  backgroundColor,
  onPressPin,
  onPressChangePin,
  onUnPin,
}: PinControlProps) {
  const { t } = useTranslate()
  if (!hasPin) return null
  const buttonProps = { backgroundColor }

  if (isChanging) {
    return (
      <View>
        <IconButtonToolbar
          {...buttonProps}
          name="pin"
          accessibilityLabel={t('pinPage.editPinedPage')}
          onPress={onPressChangePin}
        />
        <View style={styles.dot} />
      </View>
    )
  }
  if (available) return <IconButtonToolbar {...buttonProps} name="pin" onPress={onPressPin} />
  return hasPinned ? <IconButtonToolbar {...buttonProps} name="unpin" onPress={onUnPin} /> : null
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
