import { View } from 'react-native'
import { Badge } from '@/components/Badge/Badge'
import { useControlLabel } from '@/components/Icon/useControlLabel'
import { Iconography } from '@/components/Iconography/Iconography'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import type { IconName } from '@/core/constants/iconNames'

export interface IconButtonToolbarProps {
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
  backgroundColor = COLORS.NEUTRAL0,
  accessibilityLabel,
  onPress,
}: IconButtonToolbarProps) {
  const label = useControlLabel(name)
  const isHighlighted = isSelected || badge > 0

  return (
    <View>
      <Iconography
        name={name}
        size={TOOLBAR_BUTTON}
        iconSize={normalize(20)}
        borderRadius={TOOLBAR_BUTTON / 2}
        iconColor={disabled ? COLORS.NEUTRAL30 : COLORS.NEUTRAL60}
        backgroundColor={isHighlighted ? COLORS.PRIMARY10 : backgroundColor}
        disabled={disabled}
        accessibilityLabel={accessibilityLabel ?? (badge > 0 ? `${label}: ${badge}` : label)}
        onPress={onPress}
        style={{
          borderWidth: 1,
          borderColor: isHighlighted ? COLORS.PRIMARY50 : COLORS.NEUTRAL10,
        }}
      />
      <Badge number={badge} size={SPACING.SPACING_18} style={BADGE_PLACE} />
    </View>
  )
}

export const TOOLBAR_BUTTON = normalize(35)

const BADGE_PLACE = { top: -SPACING.SPACING_4, right: -SPACING.SPACING_4 }
