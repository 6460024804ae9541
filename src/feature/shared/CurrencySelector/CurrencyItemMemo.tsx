import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { IconImage } from '@/components/IconImage/IconImage'
import { Radio } from '@/components/Radio/Radio'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { getCurrencyByCode } from '@/core/utils/getCurrencyByCode'

export interface CurrencyItemProps {
  code: string
  /** Use "radio" if the user can select only one currency. */
  accessibilityRole?: 'radio' | 'checkbox'
  /** The heading above the first row of a group. */
  label?: string
  isFirst: boolean
  isLast: boolean
  isChecked: boolean
  /** Whether this is the profile's main currency. The row then says so. */
  isDefault?: boolean
  onPressCurrencyItem: (code: string) => void
}

/**
 * A row in a list of currencies. Memoised, so that selecting a currency does not render all rows
 * again.
 */
export const CurrencyItemMemo = memo(function CurrencyItem({
  code,
  accessibilityRole = 'checkbox',
  label,
  isFirst,
  isLast,
  isChecked,
  isDefault = false,
  onPressCurrencyItem,
}: CurrencyItemProps) {
  const { t } = useTranslate()
  const isRadio = accessibilityRole === 'radio'
  const currency = getCurrencyByCode(code)
  const name = isDefault ? `${currency.name} (${t('currency.default')})` : currency.name

  return (
    <>
      {isFirst && label && (
        <Text
          type="label"
          accessibilityRole="header"
          aria-level={2}
          color={COLORS.NEUTRAL60}
          style={styles.label}
        >
          {label}
        </Text>
      )}
      <Touchable
        accessibilityRole={accessibilityRole}
        accessibilityLabel={`${currency.code} ${name}`}
        accessibilityState={{ checked: isChecked }}
        activeOpacity={0.6}
        onPress={() => onPressCurrencyItem(code)}
        style={[styles.row, isFirst && styles.first, isLast && styles.last]}
      >
        {isRadio && <Radio checked={isChecked} />}
        <IconImage source={currency.flag} size={FLAG_SIZE} />
        <Text type="h5" style={styles.code}>
          {currency.code}
        </Text>
        <Text type="body1" numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        {isChecked && !isRadio && (
          <Icon name="check" size={SPACING.SPACING_20} color={COLORS.SUCCESS50} />
        )}
      </Touchable>
    </>
  )
})

const FLAG_SIZE = normalize(28)

const styles = StyleSheet.create({
  label: { marginBottom: SPACING.SPACING_8 },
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
    // Draw the focus outline inside the row, because the list clips its content.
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
