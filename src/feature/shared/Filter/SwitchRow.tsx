/*
 * Draws a switch with a line above it that separates it from the previous section. The label is a
 * child of the switch, so that pressing the text toggles it too, and the parent holds the value.
 */
import { StyleSheet, View } from 'react-native'
import { Switch } from '@/components/Switch/Switch'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'

interface SwitchRowProps {
  label: string
  value: boolean
  onChange: (value: boolean) => void
}

export const SwitchRow = ({ label, value, onChange }: SwitchRowProps) => (
  <View style={styles.section}>
    <Switch value={value} onChange={onChange}>
      <Text type="subhead">{label}</Text>
    </Switch>
  </View>
)

const styles = StyleSheet.create({
  section: {
    paddingTop: SPACING.SPACING_16,
    borderTopWidth: 1,
    borderTopColor: COLORS.NEUTRAL20,
  },
})
