import { StyleSheet } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'

interface FieldLabelProps {
  label?: string
  /** Adds an asterisk. */
  isRequire?: boolean
}

/** A label above a form field. Required fields have a red asterisk. */
export const FieldLabel = ({ label, isRequire = false }: FieldLabelProps) => (
  <Text type="label" color={COLORS.NEUTRAL50} style={styles.label}>
    {label}
    {isRequire && (
      <Text type="label" danger>
        {' *'}
      </Text>
    )}
  </Text>
)

const styles = StyleSheet.create({
  label: { marginTop: SPACING.SPACING_6, marginBottom: SPACING.SPACING_2 },
})
