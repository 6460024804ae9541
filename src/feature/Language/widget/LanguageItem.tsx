/*
 * Draws a language as a radio button. The role, the label and the checked state belong to the row,
 * so the whole row acts as one control. It keeps no state: the parent decides what is checked.
 */
import { StyleSheet } from 'react-native'
import { Radio } from '@/components/Radio/Radio'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'

interface LanguageItemProps {
  label: string
  isChecked: boolean
  isFirst: boolean
  onPress: () => void
}

export function LanguageItem({ label, isChecked, isFirst, onPress }: LanguageItemProps) {
  // The line is a top border that the first row leaves out, so two rows have one line between
  // them.
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={label}
      accessibilityState={{ checked: isChecked }}
      onPress={onPress}
      style={[styles.row, !isFirst && styles.line]}
    >
      <Radio checked={isChecked} />
      <Text type="body1">{label}</Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    minHeight: SPACING.SPACING_56,
    paddingHorizontal: SPACING.SPACING_16,
  },
  line: { borderTopWidth: 1, borderColor: COLORS.NEUTRAL20 },
})
