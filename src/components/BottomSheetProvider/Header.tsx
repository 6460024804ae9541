import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Iconography } from '@/components/Iconography/Iconography'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import type { IconName } from '@/core/constants/iconNames'

export interface HeaderProps {
  /** A string is rendered as the title. Any other node is rendered as it is. */
  label?: ReactNode
  leftButton?: IconName
  onPressLeftButton?: () => void
  rightButton?: IconName
  onPressRightButton?: () => void
  /** Removes the background and the line below the header. */
  isTransparent?: boolean
  style?: StyleProp<ViewStyle>
}

/** The title bar of a sheet or a similar panel. */
export function Header({
  label,
  leftButton,
  onPressLeftButton,
  rightButton,
  onPressRightButton,
  isTransparent = false,
  style,
}: HeaderProps) {
  return (
    <View style={[styles.bar, !isTransparent && styles.opaque, style]}>
      <HeaderButton name={leftButton} onPress={onPressLeftButton} />
      <View style={styles.title}>
        {typeof label === 'string' ? (
          <Text type="h4" centered numberOfLines={1} accessibilityRole="header" aria-level={2}>
            {label}
          </Text>
        ) : (
          label
        )}
      </View>
      <HeaderButton name={rightButton} onPress={onPressRightButton} />
    </View>
  )
}

interface HeaderButtonProps {
  name?: IconName
  onPress?: () => void
}

/** Renders an empty space if there is no icon, so that the title stays centred. */
function HeaderButton({ name, onPress }: HeaderButtonProps) {
  if (!name) return <View style={styles.place} />
  return (
    <Iconography
      name={name}
      size={BUTTON_SIZE}
      iconColor={COLORS.NEUTRAL60}
      backgroundColor={COLORS.NEUTRAL10}
      onPress={onPress}
    />
  )
}

const BUTTON_SIZE = SPACING.SPACING_40

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    paddingVertical: SPACING.SPACING_12,
    paddingHorizontal: SPACING.SPACING_16,
  },
  opaque: {
    borderBottomWidth: 1,
    borderBottomColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  title: { flex: 1 },
  place: { width: BUTTON_SIZE, height: BUTTON_SIZE },
})
