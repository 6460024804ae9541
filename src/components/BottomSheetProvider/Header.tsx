/*
 * Lays out a row of button, title and button, where the title takes the width that the sides
 * leave. A side without an icon is filled by a placeholder of the same size as a button, so both
 * sides weigh the same. The caller's `style` is applied last and can override the bar's own look.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Iconography } from '@/components/Iconography/Iconography'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import type { IconName } from '@/core/constants/iconNames'

export interface HeaderProps {
  /** A title, or an element to render instead. */
  label?: ReactNode
  /**
   * The icon decides whether there is a button. Without it, `onPressLeftButton` is never called,
   * and the right side works the same way.
   */
  leftButton?: IconName
  onPressLeftButton?: () => void
  rightButton?: IconName
  onPressRightButton?: () => void
  isTransparent?: boolean
  style?: StyleProp<ViewStyle>
}

/** The title bar of a bottom sheet, with an optional button on each side. */
export function Header({
  label,
  leftButton,
  onPressLeftButton,
  rightButton,
  onPressRightButton,
  isTransparent = false,
  style,
}: HeaderProps) {
  // Only a string becomes a one-line heading of level 2 for screen readers. An element is rendered
  // unchanged and has to bring its own heading role. Without a label, the title box still takes up
  // its space, so the buttons stay at the edges.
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

/** A button without an icon is an empty space, which keeps the title centred. */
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

/**
 * `HeaderButton` above may use this constant because it reads it only when rendering, after the
 * module has loaded. `styles` reads it while loading, so the constant must stay above `styles`.
 */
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
