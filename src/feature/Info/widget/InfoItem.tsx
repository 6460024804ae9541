/*
 * Draws one row of a card, with a label at one end and a value that the user can select and copy
 * at the other. The row paints its own background and does not know its position, so the caller
 * has to mark the first and the last row.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'

interface InfoItemProps {
  label: string
  value: string
  /** Set for the first row of a card. */
  isBorderTopRadius?: boolean
  /** Set for the last row of a card. */
  isBorderBottomRadius?: boolean
}

/**
 * The two flags style different corners, so a card with a single row can set both.
 */
export const InfoItem = ({
  label,
  value,
  isBorderTopRadius,
  isBorderBottomRadius,
}: InfoItemProps) => (
  <View
    style={[styles.row, isBorderTopRadius && styles.top, isBorderBottomRadius && styles.bottom]}
  >
    <Text type="body1">{label}</Text>
    <Text type="body1" selectable color={COLORS.NEUTRAL50}>
      {value}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: SPACING.SPACING_56,
    paddingHorizontal: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
  },
  top: { borderTopLeftRadius: SPACING.SPACING_12, borderTopRightRadius: SPACING.SPACING_12 },
  bottom: {
    borderBottomLeftRadius: SPACING.SPACING_12,
    borderBottomRightRadius: SPACING.SPACING_12,
  },
})
