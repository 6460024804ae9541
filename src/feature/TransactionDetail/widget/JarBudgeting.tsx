import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Sum } from '@/components/Sum/Sum'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { JarShare } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { CategoryMark } from '@/feature/shared/CategoryMark/CategoryMark'
import { explainJar } from '@/feature/shared/JarInfo/explainJar'
import { Card } from './Card'

interface JarBudgetingProps {
  budgets: readonly JarShare[]
  currency: string
  isAllowEdit: boolean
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
    <Card
      title={t('transactionDetail.jarBudgeting')}
      onPressEdit={isAllowEdit ? onPressEditJar : undefined}
    >
      <View style={styles.grid}>
        {budgets.map(({ type, amount }) => (
          <Touchable
            key={type}
            activeOpacity={1}
            onPress={() => explainJar(type)}
            style={styles.jar}
          >
            <CategoryMark code={type} size={normalize(20)} />
            <View style={styles.texts}>
              <View style={styles.name}>
                <Text type="body3" style={styles.shrinking}>
                  {tText(category(type).category)}
                </Text>
                <Icon name="info" size={normalize(14)} color={COLORS.NEUTRAL40} />
              </View>
              <Sum
                type="h6"
                text={formatCurrencyIncludeUnitAndSymbol({ value: amount, currencyCode: currency })}
              />
            </View>
          </Touchable>
        ))}
      </View>
    </Card>
  )
}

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
