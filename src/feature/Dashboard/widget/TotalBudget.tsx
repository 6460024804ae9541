/*
 * Shows the total budget below a small pressable label with an info icon. The amount comes from
 * the caller, and only an undefined total selects the skeleton: 0 is a real value and goes to the
 * counter.
 */
import { StyleSheet, View } from 'react-native'
import { AnimatedCounter } from '@/components/AnimatedCounter/AnimatedCounter'
import { Icon } from '@/components/Icon/Icon'
import { AmountSkeleton } from '@/components/Skeleton/AmountSkeleton'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, FONTS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

interface TotalBudgetProps {
  /** Undefined while loading. */
  total: number | undefined
  /** Opens an explanation of the total budget. */
  onPress: () => void
}

/**
 * The total is rounded up to a whole number before it is shown, so 1200.2 appears as 1201 and -3.7
 * as -3.
 */
export function TotalBudget({ total, onPress }: TotalBudgetProps) {
  const { t } = useTranslate()

  return (
    <View style={styles.budget}>
      <Touchable hitSlop={SPACING.SPACING_10} onPress={onPress} style={styles.label}>
        <Text type="body2" color={COLORS.NEUTRAL60}>
          {t('dashboard.totalBudget')}
        </Text>
        <Icon name="info" size={normalize(16)} color={COLORS.NEUTRAL40} />
      </Touchable>
      {total === undefined ? (
        <AmountSkeleton height={styles.amount.lineHeight} />
      ) : (
        <AnimatedCounter
          number={Math.ceil(total)}
          color={COLORS.PRIMARY80}
          style={styles.amount}
          styleSymbol={styles.symbol}
        />
      )}
    </View>
  )
}

/**
 * The skeleton reads its height from the line height of `amount`, so a change there resizes the
 * placeholder too.
 */
const styles = StyleSheet.create({
  budget: { alignItems: 'flex-start' },
  label: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_6 },
  amount: { fontSize: FONTS.SIZE.h1, lineHeight: normalize(40) },
  symbol: { fontSize: FONTS.SIZE.h3 },
})
