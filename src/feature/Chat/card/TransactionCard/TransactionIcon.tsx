import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { COLORS, DeviceScale, normalize, SPACING } from '@/core/constants'
import { category } from '@/core/utils/category'

interface TransactionIconProps {
  /**
   * The code of the category. In a group, the user's role in the transaction, such as "self-paid".
   */
  code: string
  isDeleted: boolean
  /** The number of members who share a bill. */
  splitBetween?: number
}

/**
 * Shows the icon of a transaction's category. On a tablet, the icon is white on a square with the
 * category's colour. On a phone, the icon itself has this colour.
 */
export function TransactionIcon({ code, isDeleted, splitBetween }: TransactionIconProps) {
  const { icon, color } = category(code)
  const iconColor = isDeleted ? COLORS.NEUTRAL40 : color

  return (
    <View style={styles.column}>
      <View
        style={[styles.tile, IS_TABLET && { borderColor: iconColor, backgroundColor: iconColor }]}
      >
        {icon && (
          <Icon name={icon} size={normalize(24)} color={IS_TABLET ? COLORS.NEUTRAL0 : iconColor} />
        )}
      </View>
      {splitBetween !== undefined && (
        <View style={styles.count}>
          <Icon name="account" size={SPACING.SPACING_10} color={COLORS.NEUTRAL100} />
          <Text type="caption">{splitBetween}</Text>
        </View>
      )}
    </View>
  )
}

const IS_TABLET = DeviceScale.isTablet()

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACING.SPACING_2 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 2 * SPACING.SPACING_16,
    height: 2 * SPACING.SPACING_16,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_8,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  count: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_2 },
})
