/*
 * Lays out the jars of an income as a wrapping grid of tiles, each with an icon, a translated name
 * and a formatted amount. A tile can be pressed for an explanation of its jar, whereas editing is
 * offered for the card as a whole. All amounts share the single currency passed in.
 */
import { StyleSheet, View } from 'react-native'
import { FittedText } from '@/components/FittedText/FittedText'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { JarShare } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { CategoryIcon } from '@/feature/shared/CategoryIcon/CategoryIcon'
import { showJarExplanation } from '@/feature/shared/JarInfo/showJarExplanation'
import { DetailCard } from './DetailCard'

interface JarBudgetingProps {
  /**
   * Each type may occur only once, because it is the key of its tile. An empty list leaves the
   * card with its title and an empty grid.
   */
  budgets: readonly JarShare[]
  currency: string
  isAllowEdit: boolean
  /**
   * Reaches the card only if `isAllowEdit` is true; otherwise the card gets no handler at all.
   */
  onPressEditJar: () => void
}

/** Shows how much of an income went into each jar. */
export function JarBudgeting({
  budgets,
  currency,
  isAllowEdit,
  onPressEditJar,
}: JarBudgetingProps) {
  const { t, tText } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()

  return (
    <DetailCard
      title={t('transactionDetail.jarBudgeting')}
      onPressEdit={isAllowEdit ? onPressEditJar : undefined}
    >
      <View style={styles.grid}>
        {budgets.map(({ type, amount }) => (
          <Touchable
            key={type}
            activeOpacity={1}
            onPress={() => showJarExplanation(type)}
            style={styles.jar}
          >
            <CategoryIcon code={type} size={normalize(20)} />
            <View style={styles.texts}>
              <View style={styles.name}>
                <Text type="body3" style={styles.shrinking}>
                  {tText(category(type).category)}
                </Text>
                <Icon name="info" size={normalize(14)} color={COLORS.NEUTRAL40} />
              </View>
              <FittedText
                type="h6"
                text={formatCurrencyIncludeUnitAndSymbol({ value: amount, currencyCode: currency })}
              />
            </View>
          </Touchable>
        ))}
      </View>
    </DetailCard>
  )
}

/**
 * The grid sets only a row gap, since a column gap would push two tiles of 50% past the full width
 * and wrap the second; the padding on the right separates them instead. With three jars, the third
 * grows to fill its row. If half the grid is narrower than the minimum width, say 100 against 110,
 * each jar gets its own row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SPACING.SPACING_16 },
  jar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_6,
    // Two jars share a row, unless their names would overlap.
    flexGrow: 1,
    width: '50%',
    minWidth: normalize(110),
    paddingRight: SPACING.SPACING_8,
  },
  texts: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_4 },
  shrinking: { flexShrink: 1 },
})
