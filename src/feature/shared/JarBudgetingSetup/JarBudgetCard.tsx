/*
 * Lays out one jar of a split income as a card with three amounts: the balance before, the added
 * part and the balance after. All three come from the same `part`, so the card holds no amounts of
 * its own and follows the props. The added part is left to `JarPartAmounts`, and the active card
 * is handed to a hook that scrolls it into view.
 */
import { StyleSheet, View } from 'react-native'
import { useScrollIntoView } from '@/components/KeypadPage/useScrollIntoView'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { getBalanceAfterSplit } from '@/core/money/jarSplit'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { useIsWindowLow } from '@/core/utils/useIsWindowLow'
import { CategoryIcon } from '@/feature/shared/CategoryIcon/CategoryIcon'
import { JarInfoButton } from '@/feature/shared/JarInfo/JarInfoButton'
import { JarPartAmounts } from './JarPartAmounts'
import type { JarProps } from './jarLayoutProps'
import { useJarAmountFormat } from './useJarAmountFormat'

/**
 * Shows the balance of a jar (budget) before and after an income, and the amount that the income
 * adds.
 */
export function JarBudgetCard({ currencyCode, ...field }: JarProps) {
  // Both values are read from `field` instead of being split off in the parameters, because
  // `JarPartAmounts` needs them too. Only `currencyCode` is held back, since that component gets
  // an amount that is already formatted.
  const { part, isActive } = field
  const { t, tText } = useTranslate()
  const { formatForCard } = useJarAmountFormat(currencyCode)
  // The ref needs a native view to point at. `collapsable={false}` on the card below keeps React
  // Native from removing that view as a mere layout wrapper.
  const cardRef = useScrollIntoView(isActive)
  const isLow = useIsWindowLow()

  // `lowCard` comes after `card` in the style list, so in a low window its basis, gap and vertical
  // padding replace the normal ones.
  return (
    <View ref={cardRef} collapsable={false} style={[styles.card, isLow && styles.lowCard]}>
      <View style={[styles.line, styles.heading]}>
        <CategoryIcon code={part.type} size={ICON_SIZE} />
        <Text type="h6" numberOfLines={2} style={styles.name}>
          {tText(category(part.type, true).category)}
        </Text>
        <JarInfoButton code={part.type} />
      </View>
      <View style={styles.line}>
        <Text type="caption" color={COLORS.NEUTRAL60} style={styles.name}>
          {t('before')}
        </Text>
        <Text type="body3">{formatForCard(part.before)}</Text>
      </View>
      <View style={styles.line}>
        <Text type="h6" color={COLORS.SUCCESS60}>
          +
        </Text>
        <View style={[styles.line, styles.added]}>
          <JarPartAmounts {...field} amount={formatForCard(part.add)} />
        </View>
      </View>
      <View style={[styles.line, styles.after]}>
        <Text type="caption" color={COLORS.NEUTRAL60} style={styles.name}>
          {t('after')}
        </Text>
        <Text type="h6">{formatForCard(getBalanceAfterSplit(part))}</Text>
      </View>
    </View>
  )
}

const ICON_SIZE = normalize(16)

/**
 * In a wrapping row, two cards of 40% take up 80% and a third would need 120%, so it moves to the
 * next line. With the 30% of `lowCard`, three cards take up 90% and a fourth wraps. `flexGrow`
 * then spreads the cards over the space that is left.
 */
const styles = StyleSheet.create({
  card: {
    // Two cards fit in a row, unless the window is narrower than any phone.
    flexBasis: '40%',
    minWidth: normalize(120),
    flexGrow: 1,
    gap: SPACING.SPACING_6,
    paddingVertical: SPACING.SPACING_10,
    paddingHorizontal: SPACING.SPACING_8,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  /** Three cards fit in a row, so that most jars are visible without scrolling in a low window. */
  lowCard: { flexBasis: '30%', gap: SPACING.SPACING_4, paddingVertical: SPACING.SPACING_6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_6 },
  heading: { gap: SPACING.SPACING_4 },
  name: { flex: 1 },
  added: { flex: 1, flexWrap: 'wrap' },
  after: {
    paddingTop: SPACING.SPACING_6,
    borderTopWidth: 1,
    borderColor: COLORS.NEUTRAL20,
  },
})
