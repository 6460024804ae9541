/*
 * Turns one report row into a small pill with a mark and two texts. Whether the row has a
 * `category` decides its form: a category gets an icon, its share and its translated name, a
 * member gets a coloured dot, a name and a formatted amount. Both forms use `Texts`, so they look
 * alike.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { useNamesakes } from '@/core/utils/useNamesakes'
import type { StoryRow } from '@/feature/Dashboard/moneyStoryRows'
import { RoundCategoryIcon } from '@/feature/shared/Chart/RoundCategoryIcon'

/** Shows a category, such as "59%  Necessities", or a group member with an amount. */
export function MoneyStoryChip({ row }: { row: StoryRow }) {
  const { tText } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const { addEmailsToNamesakes } = useNamesakes()

  // The `in` check also narrows the type, so `amount`, `color` and `userProfile` can be read only
  // after this branch has returned.
  if ('category' in row) {
    return (
      <View style={styles.chip}>
        <RoundCategoryIcon code={row.category} size={ICON_SIZE} />
        <Texts first={`${row.percentAmount}%`} second={tText(category(row.category).category)} />
      </View>
    )
  }
  const amount = formatCurrencyIncludeUnitAndSymbol({
    value: row.amount,
    formatQuery: '0,0[.]00',
  })
  return (
    <View style={styles.chip}>
      <View style={[styles.mark, { backgroundColor: row.color }]} />
      <Texts first={addEmailsToNamesakes(row.userProfile).name} second={amount} />
    </View>
  )
}

/**
 * The second text is nested in the first, so both wrap as one paragraph. The two spaces sit in a
 * template string, because JSX drops whitespace around line breaks.
 */
const Texts = ({ first, second }: { first: string; second: string }) => (
  <Text type="subhead" style={styles.texts}>
    {first}
    <Text type="caption" color={COLORS.NEUTRAL60}>
      {`  ${second}`}
    </Text>
  </Text>
)

const ICON_SIZE = normalize(18)

/**
 * `maxWidth` and the shrinking text work together: a long name wraps inside the chip instead of
 * running past the card.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_6,
    maxWidth: '100%',
    padding: normalize(3),
    paddingRight: SPACING.SPACING_10,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL10,
  },
  mark: {
    width: SPACING.SPACING_10,
    height: SPACING.SPACING_10,
    margin: SPACING.SPACING_4,
    borderRadius: SPACING.SPACING_10 / 2,
  },
  texts: { flexShrink: 1 },
})
