/*
 * Renders one jar as a row of four columns: its mark and name, the balance before, the part being
 * added, and the balance after. The column widths come from `tableStyles`, which the header of the
 * table also uses, so the two line up. The row keeps no split data of its own. What it shows comes
 * from `part`, and the editing props go on to `AddedPart`.
 */
import { StyleSheet, View } from 'react-native'
import { useKeptInSight } from '@/components/KeypadPage/useKeptInSight'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { amountAfter } from '@/core/money/jarSplit'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { CategoryMark } from '@/feature/shared/CategoryMark/CategoryMark'
import { AddedPart } from './AddedPart'
import type { JarProps } from './jarLayout'
import { tableStyles } from './tableStyles'
import { useJarAmounts } from './useJarAmounts'

/**
 * `currencyCode` is taken out because just the formatting here needs it. The rest goes to
 * `AddedPart` unchanged.
 */
export function JarBudgetRowItem({ currencyCode, ...field }: JarProps) {
  const { part, isActive } = field
  const { tText } = useTranslate()
  const { formatForTable } = useJarAmounts(currencyCode)
  // The ref needs a real native view, so the row sets `collapsable={false}`. Otherwise, Android
  // may flatten the view away.
  const rowRef = useKeptInSight(isActive)

  return (
    <View ref={rowRef} collapsable={false} style={[tableStyles.row, styles.row]}>
      <View style={[tableStyles.jar, styles.jar]}>
        <CategoryMark code={part.type} size={ICON_SIZE} />
        <Text type="small" centered style={styles.name}>
          {tText(category(part.type, true).category)}
        </Text>
      </View>
      <Text type="caption" centered style={tableStyles.half}>
        {formatForTable(part.before)}
      </Text>
      <View style={[tableStyles.whole, styles.add]}>
        <AddedPart {...field} amount={formatForTable(part.add)} isInTable />
      </View>
      <Text type="caption" bold centered style={tableStyles.half}>
        {formatForTable(amountAfter(part))}
      </Text>
    </View>
  )
}

const ICON_SIZE = normalize(16)

const styles = StyleSheet.create({
  row: {
    minHeight: normalize(58),
    paddingVertical: SPACING.SPACING_6,
    borderTopWidth: 1,
    borderColor: COLORS.NEUTRAL20,
  },
  jar: { gap: SPACING.SPACING_2 },
  /** The longest word is wider than the column in a narrow window. */
  name: { marginHorizontal: -SPACING.SPACING_6 },
  add: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.SPACING_4 },
})
