/*
 * Lays out a payment card: the amount on top, the caller's content below it in the same box, and
 * an optional cancel chip under the box. It keeps no state of its own, so the caller decides what
 * can be selected and whether cancelling is possible.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FittedText } from '@/components/FittedText/FittedText'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { formatPlainAmount } from '@/core/money/typedAmount'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { CardChip } from '@/feature/Chat/card/CardChip'
import { MESSAGE } from '@/feature/Chat/list/messageSizes'

interface PaymentCardLayoutProps {
  /**
   * Pass the plain number, because the layout does the formatting.
   */
  amount: number
  currency: string
  children: ReactNode
  /** Undefined if the payment can no longer be cancelled. */
  onCancel?: () => void
}

/** The layout of a card that asks which members a payment involves. */
export function PaymentCardLayout({
  amount,
  currency,
  children,
  onCancel,
}: PaymentCardLayoutProps) {
  const { t } = useTranslate()
  // The symbol is appended without a space, so a formatted amount of 100 and the symbol $ give
  // 100$.
  const { formatAmountCalculator, getCurrencySymbol } = useMoneyFormat()

  // The chip is a sibling of the box, so it lies outside the box's background and padding.
  return (
    <View style={styles.column}>
      <View style={styles.card}>
        <View>
          <Text type="label" color={COLORS.NEUTRAL60}>
            {t('transactionCRUD.amount')}
          </Text>
          <FittedText
            type="h3"
            text={`${formatAmountCalculator(formatPlainAmount(amount))}${getCurrencySymbol(currency)}`}
          />
        </View>
        {children}
      </View>
      {onCancel && <CardChip label="button.cancel" onPress={onCancel} />}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: SPACING.SPACING_8, width: '95%', marginTop: SPACING.SPACING_8 },
  card: {
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_12,
    borderRadius: MESSAGE.BORDER_RADIUS_TRANSACTION,
    backgroundColor: COLORS.NEUTRAL0,
  },
})
