/*
 * Draws one tile of the help page: a coloured square with an icon, above a label of at most two
 * lines. The caller supplies the colour and the action.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SCALEWIDTH, SPACING } from '@/core/constants'
import type { IconName } from '@/core/constants/iconNames'

export interface NavigatorButtonProps {
  icon: IconName
  /** Colour of the square behind the icon. */
  color: string
  label: string
  onPress: () => void
  /** Hides the button. */
  isDisabled?: boolean
}

export function NavigatorButton({
  icon,
  color,
  label,
  onPress,
  isDisabled = false,
}: NavigatorButtonProps) {
  // Returns nothing instead of a greyed tile, so a hidden button takes no room and the tiles after
  // it move up.
  if (isDisabled) return null

  return (
    <Touchable onPress={onPress} style={styles.tile}>
      <View style={[styles.square, { backgroundColor: color }]}>
        <Icon name={icon} size={SPACING.SPACING_24} color={COLORS.NEUTRAL0} />
      </View>
      <Text type="body2" centered numberOfLines={2}>
        {label}
      </Text>
    </Touchable>
  )
}

/**
 * Used for both width and height, so the shape stays square at whatever size `normalize` gives.
 */
const SQUARE = normalize(48)

/**
 * Two tiles of 47.5% take up 95% of a row, and the page's `space-between` turns the other 5% into
 * the gap. A third tile no longer fits and wraps.
 */
const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_8,
    width: '47.5%',
    minHeight: SCALEWIDTH(32.5),
    paddingVertical: SPACING.SPACING_12,
    paddingHorizontal: SPACING.SPACING_4,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
  },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SQUARE,
    height: SQUARE,
    borderRadius: SPACING.SPACING_12,
  },
})
