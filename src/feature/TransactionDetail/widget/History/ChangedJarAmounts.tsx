/*
 * Renders one pressable line per jar in the change, with the new amount above the old one. The
 * jar's type drives the whole line: it selects the icon and name, serves as the key, and tells the
 * explanation which jar was pressed.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { EditDetail, EditedInfo } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { CategoryIcon } from '@/feature/shared/CategoryIcon/CategoryIcon'
import { showJarExplanation } from '@/feature/shared/JarInfo/showJarExplanation'
import { ReplacedValue } from './ReplacedValue'

/** Shows how much of an income each jar gets, and how much it got before. */
export function ChangedJarAmounts({
  changes,
}: {
  changes: NonNullable<EditDetail['jarBudgeting']>
}) {
  const { tText } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  // Accepts a missing side and formats its amount as 0, so a jar that had no share before still
  // shows an old value. Each side brings its own currency.
  const formatShare = (share?: Partial<EditedInfo> | null) =>
    formatCurrencyIncludeUnitAndSymbol({
      value: share?.amount ?? 0,
      currencyCode: share?.currency ?? '',
    })

  // The lines are returned without a wrapper, so the parent's layout sets the space between them.
  // Types must be unique within `changes`, because they are the keys.
  return changes.map(({ type, before, after }) => (
    <Touchable key={type} onPress={() => showJarExplanation(type)} style={styles.line}>
      <CategoryIcon code={type} size={normalize(16)} />
      <Text type="body3" style={styles.name}>
        {tText(category(type).category)}
      </Text>
      <Icon name="info" size={normalize(14)} color={COLORS.NEUTRAL40} />
      <View style={styles.amounts}>
        <Text type="h6">{formatShare(after)}</Text>
        <ReplacedValue>{formatShare(before)}</ReplacedValue>
      </View>
    </Touchable>
  ))
}

/**
 * The name may shrink, which keeps the info icon next to it, and the amounts take the remaining
 * width.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_6 },
  name: { flexShrink: 1 },
  amounts: { flex: 1, alignItems: 'flex-end' },
})
