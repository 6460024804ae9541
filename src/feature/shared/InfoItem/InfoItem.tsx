/*
 * Renders a label above its value as one row of a card, with an edit button if the parent passes a
 * handler. The row keeps no state, so an edited value appears only when the parent passes it in
 * again.
 */
import { StyleSheet, View } from 'react-native'
import { ButtonIcon } from '@/components/ButtonIcon/ButtonIcon'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'

interface InfoItemProps {
  label: string
  value: string
  /** Set these for the first and the last row of a card, which have rounded corners. */
  isBorderTopRadius?: boolean
  /**
   * Also removes the line below the row, which otherwise separates it from the next one.
   */
  isBorderBottomRadius?: boolean
  /** Lets the user edit the value. Without this function, the row has no button. */
  onPress?: () => void
}

export function InfoItem({
  label,
  value,
  isBorderTopRadius,
  isBorderBottomRadius,
  onPress,
}: InfoItemProps) {
  // A card with a single row sets both flags and gets four rounded corners. The optional styles
  // come after `styles.row` because later styles win: `bottom` has to replace the border width of
  // 1 with 0.
  return (
    <View
      style={[styles.row, isBorderTopRadius && styles.top, isBorderBottomRadius && styles.bottom]}
    >
      <View style={styles.texts}>
        <Text type="label" color={COLORS.NEUTRAL60}>
          {label}
        </Text>
        <Text type="body1">{value}</Text>
      </View>
      {onPress && (
        <ButtonIcon
          name="edit"
          size={SPACING.SPACING_20}
          color={COLORS.NEUTRAL60}
          onPress={onPress}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_12,
    borderBottomWidth: 1,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  top: { borderTopLeftRadius: SPACING.SPACING_12, borderTopRightRadius: SPACING.SPACING_12 },
  bottom: {
    borderBottomWidth: 0,
    borderBottomLeftRadius: SPACING.SPACING_12,
    borderBottomRightRadius: SPACING.SPACING_12,
  },
  texts: { flex: 1, gap: SPACING.SPACING_4 },
})
