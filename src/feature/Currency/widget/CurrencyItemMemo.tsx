/*
 * Draws one selectable currency with its radio button, flag, code and name. The row keeps no
 * state: the parent says whether it is checked, and a press reports the currency's id back to the
 * parent.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { IconImage } from '@/components/IconImage/IconImage'
import { Radio } from '@/components/Radio/Radio'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, type Currency, normalize, SPACING } from '@/core/constants'

interface CurrencyItemProps {
  item: Currency
  /**
   * Rounds the top corners. A row that is both first and last has all four corners rounded.
   */
  isFirst: boolean
  isLast: boolean
  /**
   * Changes for two rows per selection: the one that loses the mark and the one that gets it.
   */
  isChecked: boolean
  /**
   * The memo compares props by identity, so passing a new function redraws the row even if nothing
   * else has changed.
   */
  onPressCurrencyItem: (id: string) => void
}

/** Memoised, so that a press draws two rows anew and not the whole list. */
export const CurrencyItemMemo = memo(function CurrencyItem({
  item,
  isFirst,
  isLast,
  isChecked,
  onPressCurrencyItem,
}: CurrencyItemProps) {
  // The label joins code and name, so that a screen reader announces the row as one radio button.
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={`${item.code} ${item.name}`}
      accessibilityState={{ checked: isChecked }}
      activeOpacity={0.6}
      onPress={() => onPressCurrencyItem(item.id)}
      style={[styles.row, isFirst && styles.first, isLast && styles.last]}
    >
      <Radio checked={isChecked} />
      <IconImage source={item.flag} size={FLAG_SIZE} />
      <Text type="h5" style={styles.code}>
        {item.code}
      </Text>
      <Text type="body1" numberOfLines={2} style={styles.name}>
        {item.name}
      </Text>
    </Touchable>
  )
})

const FLAG_SIZE = normalize(28)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    minHeight: SPACING.SPACING_56,
    paddingVertical: SPACING.SPACING_4,
    paddingHorizontal: SPACING.SPACING_16,
    borderBottomWidth: 1,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
    // The list cuts off what lies outside a row.
    outlineOffset: -2,
  },
  first: {
    borderTopLeftRadius: SPACING.SPACING_12,
    borderTopRightRadius: SPACING.SPACING_12,
  },
  last: {
    marginBottom: SPACING.SPACING_16,
    borderBottomWidth: 0,
    borderBottomLeftRadius: SPACING.SPACING_12,
    borderBottomRightRadius: SPACING.SPACING_12,
  },
  code: { minWidth: normalize(36) },
  name: { flex: 1 },
})
