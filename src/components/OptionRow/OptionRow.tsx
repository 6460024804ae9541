import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { normalize, SPACING } from '@/core/constants/deviceScale'

interface OptionRowProps {
  label: string
  lines?: number
  isChecked: boolean
  onPress: () => void
  /** Use "checkbox" if users can select several rows. */
  accessibilityRole?: 'radio' | 'checkbox'
  children?: ReactNode
}

/** Rows are lower on tablets, so that the list of periods fits without scrolling. */
export const OPTION_ROW_HEIGHT = normalize(DeviceScale.isTablet() ? 40 : 44)

/** A list row that users can select. A selected row is highlighted and has a check mark. */
export function OptionRow({
  label,
  lines = 1,
  isChecked,
  onPress,
  accessibilityRole = 'radio',
  children,
}: OptionRowProps) {
  return (
    <Touchable
      accessibilityRole={accessibilityRole}
      accessibilityLabel={label}
      accessibilityState={{ checked: isChecked }}
      onPress={onPress}
      style={[styles.row, isChecked && styles.checked]}
    >
      {children}
      <Text type="body1" numberOfLines={lines} style={styles.label}>
        {label}
      </Text>
      {isChecked && <Icon name="check" size={SPACING.SPACING_18} color={COLORS.SUCCESS50} />}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    minHeight: OPTION_ROW_HEIGHT,
    paddingVertical: SPACING.SPACING_4,
    paddingHorizontal: SPACING.SPACING_20,
    // The list cuts off an outer outline.
    outlineOffset: -2,
  },
  checked: { backgroundColor: COLORS.PRIMARY10 },
  label: { flex: 1 },
})
