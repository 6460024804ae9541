import { StyleSheet, View } from 'react-native'
import { Switch } from '@/components/Switch/Switch'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'

interface SwitchRowProps {
  label: string
  value: boolean
  onChange: (value: boolean) => void
}

export const SwitchRow = ({ label, value, onChange }: SwitchRowProps) => (
  <View style={styles.row}>
    <Text type="subhead" style={styles.label}>
      {label}
    </Text>
    <Switch accessibilityLabel={label} value={value} onChange={onChange} />
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_16,
    paddingTop: SPACING.SPACING_16,
    borderTopWidth: 1,
    borderTopColor: COLORS.NEUTRAL20,
  },
  label: { flex: 1 },
})
