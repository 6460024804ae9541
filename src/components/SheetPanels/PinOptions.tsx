/*
 * Renders the given options as a scrolling column of rows, each with an icon and a text. It has no
 * state and doesn't close anything itself: a tap goes straight to the option's own onPress.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import type { IconName } from '@/core/constants/iconNames'
import { panelStyles } from './panelStyles'

export interface PinOption {
  /**
   * Serves as the React key, so it must be unique within the list.
   */
  id: string | number
  /**
   * Is both the visible text and what screen readers announce. Without it, the row shows only its
   * icon.
   */
  label?: string
  icon: IconName
  /** Runs the action of the option. It must also close the sheet. */
  onPress?: () => void
}

export interface PinOptionsProps {
  /**
   * When omitted, the list is empty and renders no rows.
   */
  pinOptions?: readonly PinOption[]
}

/** A list of actions with icons. */
export function PinOptions({ pinOptions = [] }: PinOptionsProps) {
  return (
    <ScrollView style={panelStyles.list}>
      {pinOptions.map(({ id, label, icon, onPress }, index) => (
        <Touchable
          key={id}
          accessibilityLabel={label}
          onPress={onPress}
          style={[styles.row, index > 0 && styles.divided]}
        >
          <Icon name={icon} size={SPACING.SPACING_20} />
          <Text type="body1" style={styles.label}>
            {label}
          </Text>
        </Touchable>
      ))}
    </ScrollView>
  )
}

/**
 * The divider is a top border that every row but the first gets, so no line appears above the list
 * or below it. The horizontal margin of a row shortens its divider as well.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_16,
    marginHorizontal: SPACING.SPACING_20,
    paddingVertical: SPACING.SPACING_16,
  },
  divided: { borderTopWidth: 1, borderTopColor: COLORS.NEUTRAL20 },
  label: { flex: 1 },
})
