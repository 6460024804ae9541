/*
 * Draws a round toolbar icon button with a number badge over its top right corner. The selection
 * flag and the badge number together decide the highlight, and the shared style helper turns that
 * into a fill and a border. The same number is added to the spoken label, so that a count visible
 * on the badge is also read out.
 */
import { View } from 'react-native'
import { Badge } from '@/components/Badge/Badge'
import { useIconButtonLabel } from '@/components/Icon/useIconButtonLabel'
import { Iconography } from '@/components/Iconography/Iconography'
import { COLORS, SPACING } from '@/core/constants'
import type { IconName } from '@/core/constants/iconNames'
import { getToolbarButtonStyle, TOOLBAR_BUTTON_SIZE, TOOLBAR_ICON_SIZE } from './toolbarButtonStyle'

interface IconButtonToolbarProps {
  name: IconName
  /** Whether to highlight the button. Buttons with a badge are always highlighted. */
  isSelected?: boolean
  /** The number in the badge, such as the number of active filters. */
  badge?: number
  disabled?: boolean
  backgroundColor?: string
  /**
   * Replaces the whole default label, including the badge count. A caller that sets it must add
   * the number itself if it should be read out.
   */
  accessibilityLabel?: string
  onPress?: () => void
}

/** A round icon button in a toolbar. */
export function IconButtonToolbar({
  name,
  isSelected = false,
  badge = 0,
  disabled = false,
  backgroundColor,
  accessibilityLabel,
  onPress,
}: IconButtonToolbarProps) {
  const label = useIconButtonLabel(name)
  // The fill is taken out of the helper's result because Iconography receives it as its own prop,
  // while the border width and colour go in through style. With a badge of 2 and no selection, the
  // condition is true and the highlight fill replaces the backgroundColor passed in.
  const { backgroundColor: color, ...border } = getToolbarButtonStyle(
    isSelected || badge > 0,
    backgroundColor,
  )

  return (
    <View>
      <Iconography
        name={name}
        size={TOOLBAR_BUTTON_SIZE}
        iconSize={TOOLBAR_ICON_SIZE}
        borderRadius={TOOLBAR_BUTTON_SIZE / 2}
        iconColor={disabled ? COLORS.NEUTRAL30 : COLORS.NEUTRAL60}
        backgroundColor={color}
        disabled={disabled}
        accessibilityLabel={accessibilityLabel ?? (badge > 0 ? `${label}: ${badge}` : label)}
        onPress={onPress}
        style={border}
      />
      <Badge number={badge} size={SPACING.SPACING_18} style={BADGE_POSITION} />
    </View>
  )
}

/**
 * The negative offsets move the badge slightly outside the button, so it covers less of the icon.
 */
const BADGE_POSITION = { top: -SPACING.SPACING_4, right: -SPACING.SPACING_4 }
