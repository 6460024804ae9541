/*
 * Wraps the shared `Switch` in a bordered row with a translated label. It keeps no state: `value`
 * comes from the caller, and `onChange` goes straight to the switch.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Switch } from '@/components/Switch/Switch'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'

interface RemindToggleProps {
  value: boolean
  onChange: (value: boolean) => void
  style?: StyleProp<ViewStyle>
}

/** A row with the switch "Remind me". */
export function RemindToggle({ value, onChange, style }: RemindToggleProps) {
  const { t } = useTranslate()
  // The label is a child of `Switch`, not a sibling. The caller's `style` follows `styles.row`, so
  // it can replace the row's padding, border or background.
  return (
    <Switch value={value} onChange={onChange} style={[styles.row, style]}>
      <Text type="h5">{t('notification.remindMe')}</Text>
    </Switch>
  )
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: SPACING.SPACING_16,
    paddingVertical: SPACING.SPACING_12,
    borderWidth: 1,
    borderColor: COLORS.NEUTRAL20,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
  },
})
