import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'

interface ChangeRowProps {
  label: string
  /** The new value, followed by the old one. */
  children: ReactNode
}

/** Row with the label and the values of a change. */
export const ChangeRow = ({ label, children }: ChangeRowProps) => (
  <View style={styles.line}>
    <Text type="body3" color={COLORS.NEUTRAL60}>
      {label}
    </Text>
    <View style={styles.values}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: SPACING.SPACING_16 },
  values: { flex: 1, alignItems: 'flex-end' },
})
