/*
 * Draws one row of the exchange rate list: flag and code, then the amount above its rate, then a
 * delete button. It calculates nothing: both amounts arrive as finished text, so rounding, decimal
 * marks and missing rates are settled before they get here.
 */
import type { ImageSourcePropType } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { FittedText } from '@/components/FittedText/FittedText'
import { IconImage } from '@/components/IconImage/IconImage'
import { Iconography } from '@/components/Iconography/Iconography'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

interface ExchangeRateItemProps {
  flag: ImageSourcePropType
  /**
   * Also goes into the label of the delete button, such as "Remove VND", so that the buttons of
   * different rows can be told apart.
   */
  code: string
  /**
   * Placed before the amount with a space for all currencies, as in "₫ 312500".
   */
  targetCurrencySymbol: string
  /**
   * Text rather than a number, because it can be "–" and already has the decimal mark of the
   * language.
   */
  exchangeMoney: string
  /** Such as "1 EUR = 25000 VND". */
  exchangeOneUnit: string
  /**
   * Takes no argument, as the caller has already bound it to the currency of this row.
   */
  removeExchangeRateItem: () => void
}

/** Row with the converted amount in a target currency. */
export function ExchangeRateItemMemo({
  flag,
  code,
  targetCurrencySymbol,
  exchangeMoney,
  exchangeOneUnit,
  removeExchangeRateItem,
}: ExchangeRateItemProps) {
  const { t } = useTranslate()

  return (
    <View style={styles.row}>
      <IconImage source={flag} size={normalize(28)} />
      <Text type="h5">{code}</Text>
      <View style={styles.amounts}>
        <FittedText
          type="h5"
          text={`${targetCurrencySymbol} ${exchangeMoney}`}
          style={styles.amount}
        />
        <Text type="caption" color={COLORS.NEUTRAL60} style={styles.amount}>
          {exchangeOneUnit}
        </Text>
      </View>
      <Iconography
        name="delete"
        accessibilityLabel={t('control.remove', { name: code })}
        size={normalize(36)}
        iconSize={normalize(18)}
        iconColor={COLORS.DANGER50}
        onPress={removeExchangeRateItem}
      />
    </View>
  )
}

/**
 * `amounts` grows into the free width, which pushes the delete button to the end of the row. The
 * height is a minimum, so the row can become taller when its content wraps.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    minHeight: normalize(64),
    paddingVertical: SPACING.SPACING_8,
    paddingLeft: SPACING.SPACING_16,
    paddingRight: SPACING.SPACING_8,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
  },
  // Very large amounts wrap below the currency code.
  amounts: { flexGrow: 1, flexShrink: 1, flexBasis: normalize(120) },
  amount: { textAlign: 'right' },
})
