import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { presets, type TextType } from '@/components/Text/textStyles'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import type { IconName } from '@/core/constants/iconNames'
import { useTranslate } from '@/core/translation/useTranslate'
import { moveFocusAfterRemoval } from './moveFocusAfterRemoval'

interface ChipProps {
  label: string
  icon?: IconName
  /** Defaults to the colour of the text. */
  iconColor?: string
  /** Replaces the icon, for example with a member's picture. */
  children?: ReactNode
  /** "added", "removed" and "dark" show which tags an edit has added, removed and kept. */
  look?: keyof typeof looks
  /** Makes the chip a check box. */
  isSelected?: boolean
  /** Adds a cross icon. The caller removes the chip when it is pressed. */
  isRemovable?: boolean
  lineThrough?: boolean
  textType?: TextType
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** A short text with a rounded background, such as a tag, a filter or a suggested reply. */
export function Chip({
  label,
  icon,
  iconColor,
  children,
  look = 'plain',
  isSelected,
  isRemovable = false,
  lineThrough,
  textType = 'body3',
  onPress,
  style,
}: ChipProps) {
  const { t } = useTranslate()
  const { color, ...frame } = looks[isSelected ? 'primary' : look]
  const iconSize = presets[textType].fontSize + SPACING.SPACING_2

  const content = (
    <>
      {children}
      {icon && <Icon name={icon} size={iconSize} color={iconColor ?? color} />}
      <Text
        type={textType}
        numberOfLines={1}
        color={color}
        lineThrough={lineThrough}
        style={styles.label}
      >
        {label}
      </Text>
      {isRemovable && <Icon name="close" size={iconSize} color={color} />}
    </>
  )
  if (!onPress) return <View style={[styles.pill, frame, style]}>{content}</View>

  // Pressing a chip often removes it. Without this call, the keyboard focus would be lost.
  const handlePress = () => {
    moveFocusAfterRemoval()
    onPress()
  }

  return (
    <Touchable
      accessibilityLabel={isRemovable ? t('control.remove', { name: label }) : label}
      accessibilityRole={isSelected === undefined ? 'button' : 'checkbox'}
      accessibilityState={{ checked: isSelected }}
      hitSlop={{ top: 4, bottom: 4 }}
      onPress={handlePress}
      style={[styles.pill, frame, style]}
    >
      {content}
    </Touchable>
  )
}

const looks = {
  plain: {
    color: COLORS.NEUTRAL100,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  primary: {
    color: COLORS.NEUTRAL100,
    borderColor: COLORS.PRIMARY50,
    backgroundColor: COLORS.PRIMARY10,
  },
  dark: {
    color: COLORS.NEUTRAL90,
    borderColor: COLORS.NEUTRAL90,
    backgroundColor: COLORS.NEUTRAL0,
  },
  added: {
    color: COLORS.SUCCESS50,
    borderColor: COLORS.SUCCESS50,
    backgroundColor: COLORS.SUCCESS10,
  },
  removed: {
    color: COLORS.DANGER50,
    borderColor: COLORS.DANGER50,
    backgroundColor: COLORS.DANGER10,
  },
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: SPACING.SPACING_6,
    maxWidth: '100%',
    minHeight: normalize(34),
    paddingVertical: SPACING.SPACING_4,
    paddingHorizontal: SPACING.SPACING_12,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_20,
  },
  label: { flexShrink: 1 },
})
