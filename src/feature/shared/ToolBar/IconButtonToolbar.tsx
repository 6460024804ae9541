import { View } from 'react-native'
import { Badge } from '@/components/Badge/Badge'
import { useControlLabel } from '@/components/Icon/useControlLabel'
import { Iconography } from '@/components/Iconography/Iconography'
import { COLORS, SPACING } from '@/core/constants'
import type { IconName } from '@/core/constants/iconNames'
import { BUTTON_SIZE, buttonLook, ICON_SIZE } from './toolbarButton'

interface IconButtonToolbarProps {
  name: IconName
  /** Stands out, as it does with a `badge`. */
  isSelected?: boolean
  /** How much of what it opens is in use. */
  badge?: number
  disabled?: boolean
  backgroundColor?: string
  accessibilityLabel?: string
  onPress?: () => void
}

/** A round button at the right of a bar. */
export function IconButtonToolbar({
  name,
  isSelected = false,
  badge = 0,
  disabled = false,
  backgroundColor,
  accessibilityLabel,
  onPress,
}: IconButtonToolbarProps) {
  const label = useControlLabel(name)
  const { backgroundColor: color, ...border } = buttonLook(isSelected || badge > 0, backgroundColor)

  return (
    <View>
      <Iconography
        name={name}
        size={BUTTON_SIZE}
        iconSize={ICON_SIZE}
        borderRadius={BUTTON_SIZE / 2}
        iconColor={disabled ? COLORS.NEUTRAL30 : COLORS.NEUTRAL60}
        backgroundColor={color}
        disabled={disabled}
        accessibilityLabel={accessibilityLabel ?? (badge > 0 ? `${label}: ${badge}` : label)}
        onPress={onPress}
        style={border}
      />
      <Badge number={badge} size={SPACING.SPACING_18} style={BADGE_PLACE} />
    </View>
  )
}

const BADGE_PLACE = { top: -SPACING.SPACING_4, right: -SPACING.SPACING_4 }
