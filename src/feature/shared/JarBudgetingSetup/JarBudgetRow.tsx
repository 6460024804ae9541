/*
 * Lays out one jar of a split income as a table row: the jar, its balance before, the added part
 * and its balance after. The column widths come from the shared `tableStyles`, while this file
 * adds only what the row itself needs. The row keeps no amounts in state, so a changed `part`
 * updates every cell together.
 */
import { StyleSheet, View } from 'react-native'
import { useScrollIntoView } from '@/components/KeypadPage/useScrollIntoView'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { getBalanceAfterSplit } from '@/core/money/jarSplit'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { CategoryIcon } from '@/feature/shared/CategoryIcon/CategoryIcon'
import { JarPartAmounts } from './JarPartAmounts'
import type { JarProps } from './jarLayoutProps'
import { tableStyles } from './tableStyles'
import { useJarAmountFormat } from './useJarAmountFormat'

export function JarBudgetRow({ currencyCode, ...field }: JarProps) {
  // `field` keeps `part` and `isActive`, because the whole rest of the props is passed on to
  // `JarPartAmounts`.
  const { part, isActive } = field
  const { tText } = useTranslate()
  const { formatForTable } = useJarAmountFormat(currencyCode)
  // Becoming active is what asks for the scroll. The row sets `collapsable={false}` so that the
  // ref has a native view to measure.
  const rowRef = useScrollIntoView(isActive)

  return (
    <View ref={rowRef} collapsable={false} style={[tableStyles.row, styles.row]}>
      <View style={[tableStyles.jar, styles.jar]}>
        <CategoryIcon code={part.type} size={ICON_SIZE} />
        <Text type="small" centered style={styles.name}>
          {tText(category(part.type, true).category)}
        </Text>
      </View>
      <Text type="caption" centered style={tableStyles.half}>
        {formatForTable(part.before)}
      </Text>
      <View style={[tableStyles.whole, styles.add]}>
        <JarPartAmounts {...field} amount={formatForTable(part.add)} isInTable />
      </View>
      <Text type="caption" bold centered style={tableStyles.half}>
        {formatForTable(getBalanceAfterSplit(part))}
      </Text>
    </View>
  )
}

const ICON_SIZE = normalize(16)

/**
 * The height is a minimum, so the row grows when the contents of the `add` cell wrap onto a second
 * line. The line between rows is drawn at the top of each row.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: normalize(58),
    paddingVertical: SPACING.SPACING_6,
    borderTopWidth: 1,
    borderColor: COLORS.NEUTRAL20,
  },
  jar: { gap: SPACING.SPACING_2 },
  /**
   * In a narrow window, the longest word does not fit between the margins of the column, so it
   * extends over them.
   */
  name: { marginHorizontal: -SPACING.SPACING_6 },
  add: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.SPACING_4 },
})
